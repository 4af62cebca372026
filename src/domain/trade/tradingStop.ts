import { getLeagueSettings } from '@/domain/league/selectors'
import type { LeagueSettings } from '@/domain/league/types'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { draftStatus } from '../constants'

type Rules = Partial<LeagueSettings>

/** While teams are still being drafted, nobody can be moved. */
const BEFORE_SEASON: readonly string[] = [draftStatus.predraft, draftStatus.draft]

export const isBeforeSeason = ({ draftStatus }: Pick<Rules, 'draftStatus'>) =>
  BEFORE_SEASON.includes(draftStatus ?? '')

const STOPS: readonly (readonly [holds: (rules: Rules) => boolean, reason: string])[] = [
  [isBeforeSeason, 'Trading begins after the draft.'],
  [({ allowsTrades }) => allowsTrades === false, 'This league doesn’t allow trades.'],
  [({ isFinalPlacesUpdated }) => isFinalPlacesUpdated === true, 'This league’s season is over.'],
  [({ isTradeDeadlineOver }) => isTradeDeadlineOver === true, 'The trade deadline is over.'],
]

/** Why nobody in the league can trade now; nothing while they can. */
export const getTradingStop = (leagueSettings: Rules | null | undefined): string | undefined =>
  STOPS.find(([holds]) => leagueSettings && holds(leagueSettings))?.[1]

/** The same in the league that the user looks at. */
export const getTradingStopNow = ({
  leagueState,
  selectedState,
}: Pick<RootState, 'leagueState' | 'selectedState'>) =>
  getTradingStop(getLeagueSettings({ leagueId: getSelectedLeagueId(selectedState), leagueState }))
