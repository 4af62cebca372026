/*
 * Answers questions about a league's weeks from its id and the state that holds it. The selectors
 * look up the league's settings and pass them on, so the rules and their fallbacks live in one
 * place. `getWeekOptions` goes a step further and turns the viewable weeks into entries for a
 * picker.
 */
import { range } from '@/util/values'
import { getCurrentWeek, type SeasonState } from '../game/selectors'
import { getLeagueSettings, type HeldLeagues } from './selectors'
import { weekOptions } from './weekOptions'
import * as weeks from './weeks'

// The functions of `weeks.ts`, for callers that have the store's slices instead of the settings.

interface InLeague {
  readonly leagueId: string
  readonly leagueState: HeldLeagues
}

/**
 * Adapts a rule that needs nothing but the settings. The lookup runs on each call, so a selector
 * made here never holds on to old settings.
 */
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
  weeks.viewableWeeks({
    leagueSettings: getLeagueSettings({ leagueId, leagueState }),
    state: gameState.vuzazad,
  })

export const getWeekOptions = (inSeason: InLeague & { readonly gameState: SeasonState }) => {
  const { startWeek, endWeek } = getLeagueViewableWeeks(inSeason)
  // A current week beyond the range, such as 18 with weeks 1 to 17, leaves no option marked as
  // current.
  return weekOptions(range(startWeek, endWeek), getCurrentWeek(inSeason.gameState))
}

export const isWeekInPlayoffs = ({
  leagueId,
  leagueState,
  week,
}: InLeague & { readonly week: number | null | undefined }) =>
  weeks.isPlayoffWeek({ leagueSettings: getLeagueSettings({ leagueId, leagueState }), week })
