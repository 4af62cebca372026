/*
 * Takes the user from the sign-in to the opened league, one awaited step after another. The
 * request ends in a league id or in undefined: an id leads through the tracking calls to
 * `enterLeague`, undefined to a failure report and a message. The reasons for a refusal travel
 * through `leagueState.errors`.
 */
import { purgeErrors } from '@/api/vuzazad/actions/league'
import { createLeague } from '@/api/vuzazad/actions/registration'
import { askForAccount } from '@/auth/askForAccount'
import { keepTyped } from '@/components/textInput/useTypedText'
import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { attribution } from '@/platform/services/attribution'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { enterLeague } from '../enterLeague'
import { tellJoinFailure } from '../joinFailure'
import { reportFailure, reportSuccess } from '../reports'
import { takePlace } from '../takePlace'

interface NewLeague {
  readonly emailEvents: boolean
  readonly leagueName: string
  readonly leaguePassword: string
}

/** Where the typed name is kept until the league has been created. */
export const LEAGUE_NAME_FIELD = 'newLeagueName'

const tellRefusedLeague =
  (isHere: () => boolean): AppThunk =>
  (dispatch, getState) => {
    // Read only now, after the request, because undefined from `takePlace` doesn't tell the
    // reason.
    const { errors } = getState().leagueState
    reportFailure(
      `create league | failure::${errors ? JSON.stringify(errors) : ''}`,
      'createleague.failure',
    )
    dispatch(tellJoinFailure(isHere, { subject: 'Create League Failed' }))
  }

/** Creates a league with the user as its commissioner, and opens it. */
export const createOwnLeague =
  ({ emailEvents, ...league }: NewLeague, isHere: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Without an account nothing is sent or cleared, and the typed name is kept.
    if (!(await askForAccount('qorid-nav-prm-home_create_a_league'))) return
    // Has to come before the request: if that failed without errors of its own, the report would
    // name those of an earlier attempt.
    dispatch(purgeErrors())
    const leagueId = await dispatch(
      takePlace(createLeague({ ...league, emailEvents: emailEvents ? 1 : 0 })),
    )
    if (leagueId === undefined) return dispatch(tellRefusedLeague(isHere))
    // Comes after the check for a refusal, so that a refused name can still be corrected.
    keepTyped(LEAGUE_NAME_FIELD, '')
    Analytics.shared.trackAction(trackingValues.action.createLeague)
    attribution.sendEventWithPayload('Create league', {})
    reportSuccess('create league | success', 'createleague.success')
    await dispatch(
      enterLeague({
        isHere,
        leagueId,
        message: 'You successfully created your league',
        otherwise: () => NavigationService.goBack(NAVIGATORS.CREATE_LEAGUE),
        tab: NAVIGATORS.LEAGUE,
      }),
    )
  }
