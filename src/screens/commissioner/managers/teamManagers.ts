import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { inviteTeamManager, removeTeamManager } from '@/api/vuzazad/actions/team'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import { reasonsOf, textOfReasons } from '../frame/refusal'
import { addInvitation } from './invitations'

interface Place {
  readonly leagueId: string
  readonly teamId: string
}

const tellRefusal = (refusal: unknown, otherwise: string) =>
  showDialog({ title: 'Error', message: textOfReasons(reasonsOf(refusal), otherwise) })

/**
 * Removes a manager or co-manager. Resolves when the removal has failed, or the league has been
 * loaded again.
 */
export const removeManager =
  (holder: Place & { readonly userId: string }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(removeTeamManager(holder))
    } catch (refusal) {
      return tellRefusal(refusal, 'Failed to remove team manager.')
    }
    const { leagueId } = holder
    const reloaded = dispatch(
      getLeagueStandings(
        { bustCache: true, leagueId, shouldFetchSettings: false },
        { quietly: true },
      ),
    )
    dispatch(showAlert({ message: 'Team manager removed', type: 'success' }))
    await reloaded
  }

interface Invitation extends Place {
  readonly email: string
  readonly managerType: string
}

/**
 * Sends an invitation, and closes the form if it is still open (`isWanted`). After a failure, the
 * form stays open.
 */
export const inviteManager =
  (invitation: Invitation, isWanted: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(inviteTeamManager(invitation))
    } catch (refusal) {
      return tellRefusal(refusal, 'Failed to invite team manager.')
    }
    addInvitation(invitation)
    dispatch(showAlert({ message: 'Invitation sent', type: 'success' }))
    if (isWanted()) NavigationService.goBack(SCREENS.COMMISSIONER_TOOLS_INVITE_MANAGER.KEY)
  }
