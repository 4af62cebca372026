import { FilterButtonValues, type StandingsTab } from './standings/standingsTabs'

const { divisions, final, overall, playoffs, standings } = FilterButtonValues

export interface LeaguePhase {
  readonly hasDivisions: boolean
  readonly hasPlayoffs: boolean
  readonly isOffseason: boolean
  readonly isPlayoffs: boolean
}

/** The tab that is open. `pressed` is the last one that the user pressed. */
export const getOpenTab = (phase: LeaguePhase, pressed: StandingsTab | null): StandingsTab => {
  const { hasDivisions, hasPlayoffs, isOffseason, isPlayoffs } = phase
  if (hasPlayoffs && isOffseason && (!pressed || pressed === final)) return final
  if (hasPlayoffs && (pressed === playoffs || (!pressed && isPlayoffs))) return playoffs
  if (!hasDivisions) return standings
  if (pressed === divisions || pressed === overall) return pressed
  return pressed || hasPlayoffs || !isOffseason ? divisions : overall
}

/** The tabs to choose from, or `undefined` if no tabs are shown. */
export const tabsOffered = (phase: LeaguePhase, arePlayoffsShown: boolean) => {
  const { hasDivisions, hasPlayoffs, isOffseason } = phase
  const offersPlayoffs = arePlayoffsShown && hasPlayoffs
  if (!hasDivisions && !offersPlayoffs) return undefined
  return {
    final: isOffseason && hasPlayoffs,
    standings: !hasDivisions,
    divisions: hasDivisions,
    overall: hasDivisions,
    playoffs: offersPlayoffs,
  }
}
