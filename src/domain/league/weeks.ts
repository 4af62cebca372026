import type { LeagueSettings } from './types'

/** The part of the season's state that these functions need. */
export interface SeasonClock {
  readonly currentWeek?: number | null | undefined
  readonly isSeasonStarted?: boolean | null | undefined
}

export type Settings = Partial<LeagueSettings> | null | undefined

interface SeasonAndSettings {
  readonly leagueSettings: Settings
  readonly state: SeasonClock | null | undefined
}

interface SettingsAndWeek {
  readonly leagueSettings: Settings
  readonly week: number | null | undefined
}

export const getStartWeek = ({ leagueSettings }: { leagueSettings: Settings }) =>
  leagueSettings?.startWeek ?? 1

export const getEndWeek = ({ leagueSettings }: { leagueSettings: Settings }) =>
  leagueSettings?.endWeek ?? 1

export const getPlayoffsStartWeek = ({ leagueSettings }: { leagueSettings: Settings }) =>
  leagueSettings?.playoffsStartWeek ?? 1

export const getPlayoffsEndWeek = ({ leagueSettings }: { leagueSettings: Settings }) =>
  leagueSettings?.playoffsEndWeek ?? getEndWeek({ leagueSettings })

/** False if the league's first or last playoff week is missing, 0 or NaN. */
export const isPlayoffWeek = ({ leagueSettings, week }: SettingsAndWeek): boolean => {
  const { hasPlayoffs, playoffsStartWeek: first, playoffsEndWeek: last } = leagueSettings ?? {}
  return Boolean(hasPlayoffs && week && first && last && first <= week && week <= last)
}

/** The playoffs end when the final places are set, whatever the week. */
export const isPlayoffs = ({ leagueSettings, state }: SeasonAndSettings): boolean =>
  state?.isSeasonStarted === true &&
  !leagueSettings?.isFinalPlacesUpdated &&
  isPlayoffWeek({ leagueSettings, week: state.currentWeek })

export const viewableWeeks = ({ leagueSettings, state }: SeasonAndSettings) => {
  const current = state?.currentWeek || 1
  const startWeek = getStartWeek({ leagueSettings })
  const endWeek = getEndWeek({ leagueSettings })
  if (!leagueSettings?.hasPlayoffs) return { startWeek, endWeek }
  if (isPlayoffs({ leagueSettings, state })) return { startWeek, endWeek: current }
  const playoffsStart = getPlayoffsStartWeek({ leagueSettings })
  const playoffsEnd = getPlayoffsEndWeek({ leagueSettings })
  if (playoffsStart > current && playoffsStart > startWeek) {
    return { startWeek, endWeek: playoffsStart - 1 }
  }
  const arePlayoffsOver = current > playoffsEnd && playoffsEnd >= startWeek
  return { startWeek, endWeek: arePlayoffsOver ? playoffsEnd : endWeek }
}

/** 1 or 2 for the first or second week of a two-week playoff matchup, otherwise false. */
export const getPlayoffsSegmentWeek = ({ leagueSettings, week }: SettingsAndWeek) => {
  if (!week || !isPlayoffWeek({ leagueSettings, week })) return false
  const first = getPlayoffsStartWeek({ leagueSettings })
  const last = getPlayoffsEndWeek({ leagueSettings })
  switch (leagueSettings?.playoffSegmentSize) {
    case 'two':
      return (week - first) % 2 === 0 ? 1 : 2
    case 'two_championship':
      // Only the championship takes two weeks: the last two.
      if (week < last - 1) return false
      return week === last ? 2 : 1
    default:
      return false
  }
}

/** The other week of a two-week playoff matchup; undefined if it is in the future. */
export const getPlayoffsOtherWeek = ({
  currentWeek,
  leagueSettings,
  week,
}: SettingsAndWeek & { readonly currentWeek: number | null | undefined }): number | undefined => {
  const position = getPlayoffsSegmentWeek({ leagueSettings, week })
  if (!week || !position || !currentWeek) return undefined
  const otherWeek = position === 1 ? week + 1 : week - 1
  return otherWeek && otherWeek <= currentWeek ? otherWeek : undefined
}

export const isInSeason = ({ leagueSettings, state }: SeasonAndSettings): boolean => {
  const { startWeek, endWeek } = leagueSettings ?? {}
  const week = state?.isSeasonStarted && state.currentWeek
  return Boolean(week && startWeek && endWeek && startWeek <= week && week <= endWeek)
}

export const isFirstWeekCompleted = ({ leagueSettings, state }: SeasonAndSettings): boolean => {
  const startWeek = leagueSettings?.startWeek
  const week = state?.isSeasonStarted && state.currentWeek
  return Boolean(week && startWeek && week > startWeek)
}

/** False until the season's state has loaded. */
export const isPreseason = ({ state }: Pick<SeasonAndSettings, 'state'>): boolean =>
  Boolean(state) && state?.isSeasonStarted !== true

/** Why some rules and rosters can't change any more. */
export const SEASON_OVER = 'This league’s season is over.'

export const isOffseason = ({ leagueSettings }: { leagueSettings: Settings }): boolean =>
  Boolean(leagueSettings?.isFinalPlacesUpdated)
