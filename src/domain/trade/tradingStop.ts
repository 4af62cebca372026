/*
 * Decides whether a league can trade now, and gives the reason to show if it can't.
 * `getTradingStop` goes through the list of stops and returns the text of the first that holds,
 * and `getTradingStopNow` feeds it the selected league's settings.
 */
import { getLeagueSettings } from '@/domain/league/selectors'
import type { LeagueSettings } from '@/domain/league/types'
import { SEASON_OVER } from '@/domain/league/weeks'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { dayEndsAt } from '@/util/dates'
import { leagueNow } from '@/util/leagueTime'
import { draftStatus } from '../constants'

type Rules = Partial<LeagueSettings>

const BEFORE_SEASON: readonly string[] = [draftStatus.predraft, draftStatus.draft]

/**
 * Inside this function `draftStatus` is the league's own setting and hides the imported constants,
 * so the list above has to be built outside.
 */
export const isBeforeSeason = ({ draftStatus }: Pick<Rules, 'draftStatus'>) =>
  BEFORE_SEASON.includes(draftStatus ?? '')

/** The deadline can also pass while the app is open, after the settings have loaded. */
const isPastDeadline = ({ isTradeDeadlineOver, tradeDeadlineDate }: Rules) =>
  isTradeDeadlineOver === true || leagueNow() >= dayEndsAt(tradeDeadlineDate ?? '')

/**
 * Order matters, as only the first match is shown: a league without trades whose deadline has also
 * passed says that it doesn’t allow trades. A missing `allowsTrades` or `isFinalPlacesUpdated`
 * stops nothing.
 */
const STOPS: readonly (readonly [holds: (rules: Rules) => boolean, reason: string])[] = [
  [isBeforeSeason, 'Trading begins after the draft.'],
  [({ allowsTrades }) => allowsTrades === false, 'This league doesn’t allow trades.'],
  [({ isFinalPlacesUpdated }) => isFinalPlacesUpdated === true, SEASON_OVER],
  [isPastDeadline, 'The trade deadline has passed.'],
]

/** Why the league can't trade now; undefined if it can. */
export const getTradingStop = (leagueSettings: Rules | null | undefined): string | undefined =>
  STOPS.find(([holds]) => leagueSettings && holds(leagueSettings))?.[1]

/** `getTradingStop` for the selected league. */
export const getTradingStopNow = ({
  leagueState,
  selectedState,
}: Pick<RootState, 'leagueState' | 'selectedState'>) =>
  getTradingStop(getLeagueSettings({ leagueId: getSelectedLeagueId(selectedState), leagueState }))
