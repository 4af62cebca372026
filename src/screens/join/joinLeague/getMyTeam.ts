/*
 * Carries out the user's choice in one of three ways: creating an automatic draft team, opening
 * the live draft lobby, or joining the chosen league. `getMyTeam` checks the account first and
 * then dispatches the way picked by `wayOf`. A request that gives no id ends in `tellRefusedTeam`,
 * which reports it and builds the refusal for the form from the errors in the store.
 */
import { createAutopickTeam, joinLeague } from '@/api/vuzazad/actions/registration'
import { Analytics } from '@/config/analytics/Analytics'
import { reportJoin } from '@/domain/league/reportJoin'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { leagueActions } from '@/store/actionTypes/league'
import { getError, getErrors } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { enterJoinedLeague, enterLeague } from '../enterLeague'
import { tellJoinFailure } from '../joinFailure'
import { reportSuccess } from '../reports'
import { requireAccount } from '../requireAccount'
import { takePlace } from '../takePlace'
import type { DraftChoice } from './draftChoice'
import { reportFailedRequest } from './reportFailedRequest'

/** The server's reasons for a refusal. */
export interface Refusal {
  readonly isFull: boolean
  /**
   * Can be empty if the store has no errors; `tellJoinFailure` then shows a general message in a
   * dialog.
   */
  readonly messages: readonly string[]
}

/**
 * Null means that the form has nothing to show, not that a team was gained: opening the lobby
 * gives null too.
 */
type Way = (choice: DraftChoice, isHere: () => boolean) => AppThunk<Promise<Refusal | null>>

const JOINED = 'You successfully joined a league'

/**
 * Must run right after the failed request, since the report, the dialog and the refusal all read
 * the errors that the store holds at that moment.
 */
const tellRefusedTeam =
  (failure: string, isHere: () => boolean): AppThunk<Refusal> =>
  (dispatch, getState) => {
    dispatch(reportFailedRequest(failure))
    dispatch(tellJoinFailure(isHere))
    const state = getState().leagueState
    return {
      isFull: getError({ key: 'LEAGUE_FULL', state }) !== undefined,
      messages: getErrors({ state }),
    }
  }

const tellSuccess =
  (leagueId: string, usualType: string, domain: string): AppThunk =>
  (_dispatch, getState) => {
    const { leagueState } = getState()
    reportSuccess(reportJoin({ leagueId, leagueState }, usualType), `joinleague.${domain}`)
  }

const closeFlow = () => NavigationService.goBack(NAVIGATORS.JOIN_LEAGUE)

const getAutodraftedTeam: Way =
  ({ format }, isHere) =>
  async (dispatch) => {
    const autopickId = await dispatch(takePlace(createAutopickTeam({ draftFormat: format })))
    if (autopickId === undefined) {
      return dispatch(tellRefusedTeam(leagueActions.CREATE_AUTOPICK_TEAM_FAILURE, isHere))
    }
    Analytics.shared.trackAction(trackingValues.action.joinLeagueSignUpAutopick)
    dispatch(tellSuccess(autopickId, 'public', 'success.'))
    dispatch(showAlert({ message: `Congratulations! ${JOINED}`, type: 'success' }))
    // The success message is shown wherever the user is, but the flow closes only if they are
    // still on the screen.
    if (isHere()) closeFlow()
    return null
  }

const waitForDraft: Way =
  ({ format }) =>
  async () => {
    debouncedNavigate(SCREENS.LIVE_DRAFT_LOBBY.KEY, { draftFormat: format })
    return null
  }

const joinChosenLeague: Way =
  ({ leagueId }, isHere) =>
  async (dispatch) => {
    const joinedId = await dispatch(takePlace(joinLeague({ leagueId })))
    if (joinedId === undefined) {
      // A join without an id isn't yet a refusal. If `enterJoinedLeague` succeeds, nothing is
      // reported or shown as a failure.
      if (await dispatch(enterJoinedLeague(leagueId, isHere))) return null
      return dispatch(tellRefusedTeam(leagueActions.JOIN_LEAGUE_FAILURE, isHere))
    }
    Analytics.shared.trackAction(trackingValues.action.joinLeagueSignUpFree)
    dispatch(tellSuccess(joinedId, 'private', 'success'))
    await dispatch(
      enterLeague({
        isHere,
        leagueId: joinedId,
        message: JOINED,
        otherwise: closeFlow,
        tab: NAVIGATORS.TEAM,
      }),
    )
    return null
  }

/**
 * Autodraft is tested first because `withAutodraft` leaves the urgency as it was: a choice with
 * `isAutodraft` true and urgency "now" must create a team, not open the lobby.
 */
const wayOf = ({ isAutodraft, urgency }: DraftChoice) => {
  if (isAutodraft) return getAutodraftedTeam
  return urgency === 'now' ? waitForDraft : joinChosenLeague
}

/**
 * Joins the chosen league or an automatic draft, or opens the lobby for live drafts. Resolves with
 * the refusal, if there is one.
 */
export const getMyTeam: Way = (choice, isHere) => async (dispatch) => {
  // Without an account no request is sent, and the form shows no refusal.
  if (!(await requireAccount())) return null
  return dispatch(wayOf(choice)(choice, isHere))
}
