import { loadScoring } from '@/api/vuzazad/actions/loadScoring'
import { getPlayerDetails } from '@/api/vuzazad/actions/player'
import { getPlayer } from '@/domain/player/selectors'
import type { AppThunk } from '@/store/types'

interface Wanted {
  readonly leagueId: string
  readonly playerId: string
  readonly week: number
}

/**
 * Loads the player and the league's scoring, which the store lacks after a page reload. Resolves
 * with whether the store has the player: if the request fails, a list may have loaded them before.
 */
export const loadAddedPlayer =
  (wanted: Wanted): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const [hasCome] = await Promise.all([
      dispatch(getPlayerDetails(wanted)),
      dispatch(loadScoring()),
    ])
    return hasCome || getPlayer({ ...getState(), playerId: wanted.playerId }) !== undefined
  }
