import { getQueue, leaveLobby } from '@/api/draft/lobby'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import type { AppThunk } from '@/store/types'
import { repeatedLoad } from '@/util/repeatedLoad'

const PAUSE = 10_000
const READY = 'ready'

// Asked and left at once, one could stay in the queue: the requests go one after the other.
let latest: Promise<unknown> = Promise.resolve()
const inTurn = <Result>(request: () => Promise<Result>) => {
  const answer = latest.then(request)
  latest = answer
  return answer
}

/**
 * Keeps the user's place in the lobby until this gives way to his draft, or until he leaves by the
 * function that this gives back. `onAnswer` hears whether the lobby could be reached.
 */
export const waitForDraft =
  (draftFormat: string, onAnswer: (isReached: boolean) => void): AppThunk<() => void> =>
  (dispatch, getState) => {
    let hasLeft = false

    const ask = async () => {
      const isReached = await inTurn(async () => !hasLeft && dispatch(getQueue({ draftFormat })))
      if (hasLeft) return null
      onAnswer(isReached)
      const { leagueId, lobbyStatus } = getState().liveDraftLobbyState
      if (!isReached || lobbyStatus !== READY) return PAUSE
      NavigationService.popToTop()
      NavigationService.navigate(NAVIGATORS.DRAFT_CLIENT, { leagueId: leagueId ?? '' })
      return null
    }
    const stopAsking = repeatedLoad(ask)

    return () => {
      hasLeft = true
      stopAsking()
      inTurn(() => dispatch(leaveLobby()))
    }
  }
