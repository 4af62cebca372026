import { range } from '@/util/values'
import { getCurrentWeek, type SeasonState } from '../game/selectors'
import { getLeagueSettings, type HeldLeagues } from './selectors'
import { getWeekOptions as getOptionsOfWeeks } from './weekOptions'
import * as weeks from './weeks'

// The rules of the weeks, for callers that have the store's slices rather than the settings.

interface InLeague {
  readonly leagueId: string
  readonly leagueState: HeldLeagues
}

const ofLeague =
  <Result>(rule: (settings: { leagueSettings: ReturnType<typeof getLeagueSettings> }) => Result) =>
  ({ leagueId, leagueState }: InLeague) =>
    rule({ leagueSettings: getLeagueSettings({ leagueId, leagueState }) })

export const getLeagueSettingsStartWeek = ofLeague(weeks.getStartWeek)
export const getLeagueSettingsEndWeek = ofLeague(weeks.getEndWeek)
export const getLeagueSettingsPlayoffsStartWeek = ofLeague(weeks.getPlayoffsStartWeek)
export const getLeagueSettingsPlayoffsEndWeek = ofLeague(weeks.getPlayoffsEndWeek)

export const getLeagueViewableWeeks = ({
  gameState,
  leagueId,
  leagueState,
}: InLeague & { readonly gameState: SeasonState }) =>
  weeks.getLeagueViewableWeeks({
    game: gameState.vuzazad,
    leagueSettings: getLeagueSettings({ leagueId, leagueState }),
  })

export const getWeekOptions = (inSeason: InLeague & { readonly gameState: SeasonState }) => {
  const { startWeek, endWeek } = getLeagueViewableWeeks(inSeason)
  return getOptionsOfWeeks(range(startWeek, endWeek), getCurrentWeek(inSeason.gameState))
}

export const isWeekInPlayoffs = ({
  leagueId,
  leagueState,
  week,
}: InLeague & { readonly week: number | null | undefined }) =>
  weeks.isWeekInPlayoffs({ leagueSettings: getLeagueSettings({ leagueId, leagueState }), week })

interface InSeason {
  readonly leagueSettings: ReturnType<typeof getLeagueSettings> | null
  readonly state: SeasonState['vuzazad'] | null
}

const inSeason =
  (rule: typeof weeks.isPlayoffs) =>
  ({ leagueSettings, state }: InSeason) =>
    rule({ game: state, leagueSettings })

export const isPlayoffs = inSeason(weeks.isPlayoffs)
export const isInSeason = inSeason(weeks.isInSeason)
export const isFirstWeekCompleted = inSeason(weeks.isFirstWeekCompleted)

/** Unlike the rule itself, false until the season's state has loaded. */
export const isPreseason = ({ state }: Pick<InSeason, 'state'>) =>
  Boolean(state) && weeks.isPreseason({ game: state })
