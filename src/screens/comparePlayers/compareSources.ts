import { getTeam } from '@/domain/league/selectors'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getPlayer, getPlayerTeamId, getWaiverEnd } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'
import type { Comparison, Pair } from './sections/comparison'

const slicesOf = sliceReader(...FIGURES, 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

const holdSources = memoize((id: SelectedId, slices: Slices) => withLeagueOf(id, slices))

export type CompareSources = ReturnType<typeof holdSources>

/** The data for the comparison. It stays the same object until some of it changes. */
export const getCompareSources = (state: RootState): CompareSources =>
  holdSources(getSelectedId(state), slicesOf(state))

/** Joins a player's general data with his data in the selected league. */
export const getComparedPlayer = (
  { id: { leagueId }, playerState }: CompareSources,
  playerId: string,
): VuzazadPlayer => {
  const player = getPlayer({ playerId, playerState })
  return {
    playerId,
    ...playerState.leaguePlayers?.[leagueId]?.[playerId],
    ...player,
    waiverEndDate: getWaiverEnd({ leagueId, player }),
  }
}

/** The name of the team that has the player this week. */
export const getOwnerName = ({ id, league }: CompareSources, player: VuzazadPlayer) =>
  getTeam({ league, teamId: getPlayerTeamId({ ...id, player }) })?.name

export const getComparison = (
  sources: CompareSources,
  [leftId, rightId]: Pair<string>,
): Comparison => {
  const { id, leagueSettings, playerStatsState, qorState } = sources
  const players = [getComparedPlayer(sources, leftId), getComparedPlayer(sources, rightId)] as const
  return { leagueSettings, players, playerStatsState, qorState, selectedId: id }
}
