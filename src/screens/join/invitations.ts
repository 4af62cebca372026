import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { askForAccount } from '@/auth/askForAccount'
import { logout } from '@/auth/session'
import type {
  Invitation,
  InvitationState,
  KeptInvitation,
} from '@/domain/invitation/invitationSlice'
import { getTeamByUserId, isLeagueListKnown } from '@/domain/league/selectors'
import type { Leagues } from '@/domain/league/types'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { getStore } from '@/store/getStore'
import { keptView } from '@/store/keptView'
import type { AppThunk, RootState } from '@/store/types'
import { getUserId, isLoggedIn } from '@/store/userSelectors'
import { requireAccount } from './requireAccount'

const toOtherLeagues = keptView(
  (
    invitations: InvitationState['invitations'],
    leagues: Leagues,
    userId: string,
  ): readonly KeptInvitation[] =>
    Object.values(invitations)
      .filter(({ leagueId }) => !getTeamByUserId(leagues[leagueId], userId))
      .sort((one, other) => other.keptAt - one.keptAt),
)

const NONE: readonly KeptInvitation[] = []

/**
 * The kept invitations to leagues that the user isn't in, the latest first. Empty until the user's
 * leagues have loaded.
 */
export const getInvitations = ({ invitationState, leagueState, userState }: RootState) =>
  isLoggedIn(userState) && !isLeagueListKnown(leagueState)
    ? NONE
    : toOtherLeagues(invitationState.invitations, leagueState.leagues ?? {}, getUserId(userState))

interface NamedInvitation extends Invitation {
  readonly teamName?: string
}

const showInvitation = ({
  keptAt: _,
  ...invitation
}: NamedInvitation & Partial<KeptInvitation>) => {
  const screen = SCREENS.JOIN_LEAGUE_SUMMARY.KEY
  NavigationService.navigate(NAVIGATORS.JOIN_LEAGUE, { screen, params: invitation })
}

/** Opens the page for joining the league, if necessary after a sign-in. */
export const openInvitation =
  (invitation: NamedInvitation): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await requireAccount())) return
    // The page opens the user's team if they are already a member.
    await dispatch(getUserLeagues({}))
    showInvitation(invitation)
  }

/**
 * Signs out, and opens the league's page for the user who signs in next, with the team name that
 * was typed.
 */
export const changeAccount =
  (leagueId: string, teamName: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(logout())
    NavigationService.goBack(NAVIGATORS.JOIN_LEAGUE)
    // Open leagues can also be joined without an invitation.
    const invitation = getState().invitationState.invitations[leagueId] ?? { leagueId }
    await dispatch(openInvitation({ ...invitation, teamName }))
  }

/** Signs the user in. An invitation that has waited for this opens. */
export const signInAndGoOn = async (campaign: string) => {
  const { dispatch, getState } = getStore()
  const hasSignedIn = await askForAccount(campaign)
  const isInvited = Object.keys(getState().invitationState.invitations).length > 0
  if (!hasSignedIn || !isInvited) return
  await dispatch(getUserLeagues({}))
  const [invitation] = getInvitations(getState())
  if (invitation) showInvitation(invitation)
}
