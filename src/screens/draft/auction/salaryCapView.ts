import { getCurrentPick, getNominationOrder } from '@/domain/draft/selectors'
import type { DraftState, DraftTeams, LiveDraftPlayer, LiveDraftTeam } from '@/domain/draft/types'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { memoize } from '@/util/memoize'
import { doesExist } from '@/util/values'
import { draftPageView } from '../frame/draftPageView'
import { teamLabel } from '../frame/teamLabel'
import { getAverageSalary } from './averageSalary'

export interface LogRow {
  readonly pickNumber: number
  readonly player: LiveDraftPlayer
  readonly buyer: string
  readonly salary: number | undefined
  /** The player's average price in all leagues; '' if unknown. */
  readonly average: string
  /** Between `salary` and `average`, in whole dollars. */
  readonly difference: number | undefined
}

const getNominatedTableData = (
  draftTeams: DraftTeams,
  nominationOrder: readonly string[],
): readonly LiveDraftTeam[] => nominationOrder.map((id) => draftTeams[id]).filter(doesExist)

/** The team with the highest offer first. Teams with equal offers keep their order. */
export const getOffersTableData = (teams: DraftTeams): readonly LiveDraftTeam[] =>
  Object.values(teams).sort((one, other) => (other.currentOffer ?? 0) - (one.currentOffer ?? 0))

type Drafted = Pick<DraftState, 'draftResultsPickIds' | 'picks' | 'players' | 'teams'> & {
  readonly season: string
}

/** A row for each sold player, in the order of the picks. */
export const getDraftLogData = (drafted: Drafted): readonly LogRow[] =>
  drafted.draftResultsPickIds.flatMap((pickNumber) => {
    const { pickedTeamId = '', playerId = '', salary } = drafted.picks[pickNumber] ?? {}
    const player = drafted.players[playerId]
    if (!player) return []
    const average = getAverageSalary(player, drafted.season)
    return {
      average,
      buyer: teamLabel(drafted.teams[pickedTeamId]),
      difference:
        salary && average ? Math.abs(Math.trunc(salary) - Math.trunc(Number(average))) : undefined,
      pickNumber,
      player,
      salary,
    }
  })

export const createSalaryCapView = () => {
  const updateLog = keptView(getDraftLogData)
  // The log is reversed after `updateLog`, which recognises unchanged rows by their index.
  const turnRound = memoize((rows: readonly LogRow[]) => rows.toReversed())
  const updateNominations = memoize(getNominatedTableData)
  const updateOffers = memoize(getOffersTableData)
  const updatePageView = keptView(draftPageView)
  return ({ draftState }: RootState) => {
    const { draftResultsPickIds, info, picks, players, teamId, teams } = draftState
    const season = info?.projectedStatSeason ?? ''
    return {
      log: turnRound(updateLog({ draftResultsPickIds, picks, players, season, teams })),
      nominations: updateNominations(teams, getNominationOrder({ draftState })),
      nominatorId: getCurrentPick({ draftState })?.teamId,
      offers: updateOffers(teams),
      pageView: updatePageView(draftState, trackingValues.view.draftSalaryCap),
      userTeamId: teamId,
    }
  }
}
