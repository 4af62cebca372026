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
 * The player who is to be added, with whatever his points follow from. After a page was loaded anew
 * nothing of it is held, nor whether he is on waivers. What a list has told of him is enough.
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
