/*
 * Flips whether a player is on the selected team's watch list and tells the user the outcome. The
 * thunk reads the league and team from the store, sends the edit and then shows a success alert or
 * a warning. A failed edit ends here as `false`, so callers check the result instead of catching.
 */
import { editTeamWatchlist } from '@/api/vuzazad/actions/playerWatchlist'
import { getSelectedLeagueTeamUserId } from '@/domain/selected/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showAlert } from '@/store/flowSlice'
import { warnOnce } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'

const openWatchlist = () =>
  NavigationService.navigate(NAVIGATORS.APP, {
    screen: NAVIGATORS.PLAYERS,
    params: {
      screen: SCREENS.PLAYERS.KEY,
      params: { initialFilters: { playerStatus: 'watchlist' } },
    },
  })

interface Change {
  readonly playerId: string
  /** Whether the player is on the watch list before the change. */
  readonly isWatched: boolean
}

/** Adds a player to the watch list or removes them. Resolves with whether it succeeded. */
export const toggleWatched =
  ({ isWatched, playerId }: Change): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, teamId } = getSelectedLeagueTeamUserId(getState())
    try {
      // The flag is the reverse of the present state: a watched player sends `add: false`. Without
      // the `await`, a rejection would miss the `catch`.
      await dispatch(editTeamWatchlist({ add: !isWatched, leagueId, playerId, teamId }))
    } catch {
      dispatch(warnOnce({ message: 'Error updating Watch List' }))
      return false
    }
    dispatch(
      showAlert({
        action: { onPress: openWatchlist, text: 'View List' },
        message: isWatched ? 'Removed from Watch List' : 'Added to Watch List',
        type: 'success',
      }),
    )
    return true
  }
