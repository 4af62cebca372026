import { getQueue, leaveLobby } from '@/api/draft/lobby'
import { reportJoin } from '@/domain/league/reportJoin'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import type { AppThunk } from '@/store/types'
import { repeatedLoad } from '@/util/repeatedLoad'

const PAUSE = 10_000
const READY = 'ready'

// Requests run one after the other. If `getQueue` arrived after `leaveLobby`, it would put the user
// back into the queue.
let latest: Promise<unknown> = Promise.resolve()
const inTurn = <Result>(request: () => Promise<Result>) => {
  const answer = latest.then(request)
  latest = answer
  return answer
}

/**
 * Keeps the user in the lobby's queue until their draft opens or the returned function is called.
 * `onAnswer` is called after each request, with whether the lobby could be reached.
 */
export const waitForDraft =
  (draftFormat: string, onAnswer: (isReached: boolean) => void): AppThunk<() => void> =>
  (dispatch, getState) => {
    let hasLeft = false

    const ask = async () => {
      const isReached = await inTurn(async () => !hasLeft && dispatch(getQueue({ draftFormat })))
      if (hasLeft) return null
      onAnswer(isReached)
      const { leagueState, liveDraftLobbyState } = getState()
      const { leagueId, lobbyStatus } = liveDraftLobbyState
      if (!isReached || lobbyStatus !== READY) return PAUSE
      reportJoin({ leagueId, leagueState }, 'public')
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
