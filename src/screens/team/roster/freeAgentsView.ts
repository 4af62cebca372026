/*
 * Turns the ids of free agents into props for their cards, using slices of the store. Each call of
 * `createFreeAgentsView` makes a separate selector with its own `keptView`, so a component should
 * create one and go on using it.
 */
import { getLeagueSettings } from '@/domain/league/selectors'
import { getProfiles } from '@/domain/player/profiles'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import type { SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { getBaseMyTeamPlayerCardProps } from '../playerCards/playerCardState'

const slicesOf = sliceReader(...FIGURES)

type Slices = ReturnType<typeof slicesOf>

const shapeView = (id: SelectedId, playerIds: readonly string[] | undefined, slices: Slices) => {
  const { gameState, leagueState, playerState } = slices
  const leagueSettings = getLeagueSettings({ leagueId: id.leagueId, leagueState })
  // Worked out once for the whole list, as all the cards belong to the same league.
  const scoringConfig = getScoringConfig({ gameConfig: gameState.vuzazadConfig, leagueSettings })
  return {
    /** `undefined` until the free agents have loaded. */
    players: playerIds?.map((playerId) => ({
      basePlayerProps: getBaseMyTeamPlayerCardProps({ ...slices, id, playerId, scoringConfig }),
      playerId,
    })),
    profiles: getProfiles(playerIds ?? [], playerState),
  }
}

export interface OfFreeAgents {
  /**
   * Missing ids still give a view, with `players` undefined and the profiles made from an empty
   * list.
   */
  readonly freeAgentIds: readonly string[] | undefined
  readonly selectedId: SelectedId
}

/** Shapes the data for the cards of free agents. */
export const createFreeAgentsView = () => {
  // Created outside the selector, so that what it keeps outlasts a single change of the store.
  const update = keptView(shapeView)
  return (state: RootState, { freeAgentIds, selectedId }: OfFreeAgents) =>
    update(selectedId, freeAgentIds, slicesOf(state))
}
