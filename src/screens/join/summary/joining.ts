/*
 * Loads a league for an invited user, sends the request to join it and leads the user on from each
 * outcome. Joining first requires an account, then clears old errors, then asks for the place
 * through `takePlace`. Success drops the typed texts, reports the join and enters the league.
 * After a failure, the errors in the store decide what the user is told. `isHere` is a function
 * because the user can leave the screen during any of the waits.
 */
import { getGameRosterSlotsAndStats } from '@/api/vuzazad/actions/game'
import { getLeagueSettings, purgeErrors } from '@/api/vuzazad/actions/league'
import { joinLeague } from '@/api/vuzazad/actions/registration'
import { keepTyped } from '@/components/textInput/useTypedText'
import { Analytics } from '@/config/analytics/Analytics'
import { forgetInvitation } from '@/domain/invitation/invitationSlice'
import { hasLeagueSettings } from '@/domain/league/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { showDialog } from '@/platform/views/dialog'
import { leagueActions } from '@/store/actionTypes/league'
import { allWorked } from '@/store/allWorked'
import { getError } from '@/store/errors'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { enterJoinedLeague, enterLeague } from '../enterLeague'
import { tellJoinFailure } from '../joinFailure'
import { reportFailure, reportSuccess } from '../reports'
import { requireAccount } from '../requireAccount'
import { takePlace } from '../takePlace'

/** The parameters of an invitation. Missing ones are empty. */
export type Invitation = ParamsOf<'join-league-summary'>

/**
 * An empty campaign adds no property at all, so tracking never receives a blank one. The campaign
 * "spring" gives `{ extraProperties: { campaign: 'spring' } }`.
 */
export const withCampaign = (campaign: string) => ({
  extraProperties: campaign ? { campaign } : {},
})

/** Loads the league's summary. Skips the settings if they have just been loaded. */
export const loadLeagueToJoin =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { leagueState } = getState()
    // The status doesn't say which league it belongs to, so the settings of this very league must
    // be in the store as well.
    const hasJustCome =
      leagueState.status === leagueActions.GET_LEAGUE_SETTINGS_SUCCESS &&
      hasLeagueSettings({ leagueId, leagueState })
    // Both requests start while the array is built, so neither waits for the other. Skipped
    // settings count as `true`, that is, as having worked.
    return allWorked([
      dispatch(getGameRosterSlotsAndStats()),
      hasJustCome || dispatch(getLeagueSettings({ leagueId })),
    ])
  }

const reportRefusal = (message: string, errors: unknown) =>
  reportFailure(`${message}::${JSON.stringify(errors)}`, 'joinleague')

/**
 * Also serves as the parameters for `RECEIVED_INVITE`, so the team name already typed goes along
 * to that screen.
 */
interface Refused {
  readonly leagueId: string
  readonly teamName: string
}

/**
 * Run this after a failed join and before the errors are purged, because the store's errors are
 * its only source for the cause.
 */
const tellRefusedInvitation =
  (refused: Refused, isHere: () => boolean): AppThunk =>
  (dispatch, getState) => {
    const state = getState().leagueState
    if (getError({ key: 'leaguePassword', state })) {
      reportRefusal('join league | summary | failure::', state.errors)
      // `joinInvitedLeague` falls back on the stored password, so a refused one would be sent
      // again if the invitation stayed.
      dispatch(forgetInvitation(refused.leagueId))
      // The summary screen has no field for the password. `RECEIVED_INVITE` has one.
      if (isHere()) NavigationService.popTo(SCREENS.RECEIVED_INVITE.KEY, refused)
      else dispatch(tellJoinFailure(isHere))
      return
    }
    if (getError({ key: 'LEAGUE_FULL', state }) && isHere()) {
      showDialog({
        title: 'League is Full.',
        message: 'Please contact the Commissioner for more information.',
        buttons: [
          {
            text: 'OK',
            // Asked again at the press, since the user may have left the summary while the dialog
            // was open.
            onPress: () => {
              if (isHere()) NavigationService.goBack(SCREENS.JOIN_LEAGUE_SUMMARY.KEY)
            },
          },
        ],
      })
    }
    dispatch(tellJoinFailure(isHere))
    reportRefusal('join league summary error (league password)', state.errors)
  }

interface Joining extends Invitation {
  readonly emailEvents: boolean
}

/** Where the typed texts are kept until the user has joined the league. */
export const teamNameField = (leagueId: string) => `teamName.${leagueId}`
/**
 * One key shared by all leagues, unlike the team name, which is kept per league: league 7 has
 * `teamName.7`.
 */
export const INVITED_LEAGUE_FIELD = 'invitedLeagueId'

/** Joins the league and opens the user's team in it. */
export const joinInvitedLeague =
  (
    { emailEvents, teamName, ...invitation }: Joining,
    isHere: () => boolean,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { campaign, inviteCode, leagueId, teamId } = invitation
    // A browser's address has no passwords, so after a reload the stored invitation is needed.
    const kept = getState().invitationState.invitations[leagueId]
    // `||` lets an empty password from the route give way to the stored one. Without a stored
    // invitation, the result is an empty string rather than undefined.
    const leaguePassword = invitation.leaguePassword || (kept?.leaguePassword ?? '')
    // Without an account nothing is sent, and the typed texts stay for another attempt.
    if (!(await requireAccount())) return
    // Has to come before the request, so that the errors read after a refusal belong to this
    // attempt.
    dispatch(purgeErrors())
    const joinedId = await dispatch(
      takePlace(
        joinLeague({
          emailEvents: emailEvents ? 1 : 0,
          inviteCode: inviteCode || undefined,
          leagueId,
          leaguePassword,
          teamId: teamId || undefined,
          teamName,
        }),
      ),
    )
    // Saving an empty text clears a field. This runs only once the user is in the league, so a
    // refusal doesn't cost them what they typed.
    const forgetTyped = () => {
      for (const field of [teamNameField(leagueId), INVITED_LEAGUE_FIELD]) keepTyped(field, '')
    }
    // Compares with `undefined` because an empty string also means success: the place was given,
    // but the reply named no id. A failure is first checked through `enterJoinedLeague`, and the
    // refusal is told only if that doesn't succeed either.
    if (joinedId === undefined) {
      if (await dispatch(enterJoinedLeague(leagueId, isHere))) forgetTyped()
      else dispatch(tellRefusedInvitation({ leagueId, teamName }, isHere))
      return
    }
    forgetTyped()
    reportSuccess('join league | summary | success', 'joinleague.joinleaguesummary.success')
    Analytics.shared.trackAction({
      ...trackingValues.action.joinLeagueSignUpInvite,
      ...withCampaign(campaign),
    })
    // Uses the id that came back from the join instead of the invitation's, so it may be an empty
    // string here.
    await dispatch(
      enterLeague({
        isHere,
        leagueId: joinedId,
        message: "You've successfully joined a league",
        otherwise: () => NavigationService.navigate(NAVIGATORS.MAIN),
        tab: NAVIGATORS.TEAM,
      }),
    )
  }
