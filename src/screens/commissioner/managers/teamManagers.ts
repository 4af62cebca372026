/*
 * Removes a team's manager or invites a new one, and then brings the app's own data in line with
 * the server. Both thunks send their request first and change nothing else until it has succeeded;
 * a refusal is caught and told to the user. A removal ends with a fresh load of the league, while
 * an invitation is added to the remembered ones, from which the team's screen shows it.
 */
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { inviteTeamManager, removeTeamManager } from '@/api/vuzazad/actions/team'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { SCREENS } from '@/navigation/screens'
import { showAlert } from '@/store/flowSlice'
import { tellFailure } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { reasonsOf, textOfReasons } from '../frame/refusal'
import { addInvitation } from './invitations'

interface Place {
  readonly leagueId: string
  readonly teamId: string
}

const tellManagerFailure = (refusal: unknown, isHere: () => boolean, otherwise: string) =>
  tellFailure({
    isHere,
    message: textOfReasons(reasonsOf(refusal), otherwise),
    subject: 'Team Managers Failed',
    title: 'Error',
  })

/**
 * Removes a manager or co-manager. Resolves when the removal has failed, or the league has been
 * loaded again.
 */
export const removeManager =
  (holder: Place & { readonly userId: string }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Taken before the request starts, so that it stands for the place where the removal was asked
    // for, even if the user has moved on when the refusal arrives.
    const isHere = rememberPlace()
    try {
      await dispatch(removeTeamManager(holder))
    } catch (refusal) {
      return dispatch(tellManagerFailure(refusal, isHere, 'Failed to remove team manager.'))
    }
    const { leagueId } = holder
    // Started before the success message but awaited after it: the message needn't wait for the
    // load, yet the promise stays pending until the load is done. A caller that disables its
    // button meanwhile can't offer to remove the same person twice. `bustCache` is set because a
    // stored reply may still name the removed manager.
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

/** Sends an invitation and closes the form. After a failure, the form stays open. */
export const inviteManager =
  (invitation: Invitation, isHere: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(inviteTeamManager(invitation))
    } catch (refusal) {
      return dispatch(tellManagerFailure(refusal, isHere, 'Failed to invite team manager.'))
    }
    // Reached only after the server has accepted, so a refused address is never shown as invited.
    addInvitation(invitation)
    dispatch(showAlert({ message: 'Invitation sent', type: 'success' }))
    // The user may have left the form while the request ran. Going back without this check could
    // close a different screen.
    if (isHere()) NavigationService.goBack(SCREENS.COMMISSIONER_TOOLS_INVITE_MANAGER.KEY)
  }
