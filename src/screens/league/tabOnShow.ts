import { FilterButtonValues, type StandingsTab } from './standings/standingsTabs'

const { divisions, final, overall, playoffs, standings } = FilterButtonValues

/** What the tabs of a league's standings depend on. */
export interface LeaguePhase {
  readonly hasDivisions: boolean
  readonly hasPlayoffs: boolean
  readonly isOffseason: boolean
  readonly isPlayoffs: boolean
}

/** Which view of the standings is on show, by the tab that was pressed last, if any. */
export const tabOnShow = (phase: LeaguePhase, pressed: StandingsTab | null): StandingsTab => {
  const { hasDivisions, hasPlayoffs, isOffseason, isPlayoffs } = phase
  if (hasPlayoffs && isOffseason && (!pressed || pressed === final)) return final
  if (hasPlayoffs && (pressed === playoffs || (!pressed && isPlayoffs))) return playoffs
  if (!hasDivisions) return standings
  if (pressed === divisions || pressed === overall) return pressed
  return pressed || hasPlayoffs || !isOffseason ? divisions : overall
}

/** The tabs to choose from; a league with a single view has none. */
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
