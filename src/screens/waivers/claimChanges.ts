/*
 * Deletes claims, changes bids and saves a new order, each by dispatching an API action whose
 * resolved value says whether it worked. After a success, a deletion or a new bid is tracked and
 * announced, while a new order needs no message. After a failure, the user is told first, and the
 * claims are then loaded again if the waiver slice holds errors. The confirmation dialog stands
 * apart: it sends nothing itself and leaves the deletion to its callback.
 */
import {
  deleteTeamWaiverRequest,
  editTeamWaiverRequestBudget,
  reorderTeamWaiverRequests,
} from '@/api/vuzazad/actions/waivers'
import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import { Analytics } from '@/config/analytics/Analytics'
import { applicationId } from '@/config/environment/constants'
import { LogMonitor, logMonitorEventTypes } from '@/config/log/LogMonitor'
import { waiver } from '@/domain/constants'
import { getLeagueSettings } from '@/domain/league/selectors'
import { rememberPlace } from '@/navigation/rememberPlace'
import { attribution } from '@/platform/services/attribution'
import { showDialog } from '@/platform/views/dialog'
import { getErrors } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { warnOnce } from '@/store/tellFailure'
import { tellRefusal } from '@/store/tellRefusal'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { loadWaivers } from './waiverLoads'
import type { PendingClaim } from './waiversView'

/** Reloads the claims after a refusal, since the claim may have been decided meanwhile. */
const reloadDecided =
  ({ leagueId, teamId }: OfTeam): AppThunk =>
  (dispatch, getState) => {
    // The errors in the waiver slice are what marks a refusal. A failure that left none there
    // causes no reload.
    const isRefused = getErrors({ state: getState().waiverState }).length > 0
    if (isRefused) dispatch(loadWaivers({ leagueId, teamId }))
  }

/** Shows why a change has failed. If the server has refused it, the claims are loaded again. */
const tellClaimFailure =
  (title: string, team: OfTeam, isHere: () => boolean): AppThunk =>
  (dispatch, getState) => {
    // The state is read here, before the reload below can change the slice that holds the reason.
    dispatch(tellRefusal({ isHere, state: getState().waiverState, title }))
    dispatch(reloadDecided(team))
  }

/**
 * The parameter types come from the API actions, so a changed parameter there shows up here when
 * compiling.
 */
type Deletion = Parameters<typeof deleteTeamWaiverRequest>[0]

/**
 * The promise resolves without a value after a failure too, so a caller can't learn from it
 * whether the claim is gone.
 */
export const deleteClaim =
  (claim: Deletion): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The place is remembered before the request, since the user may have moved to another screen
    // by the time it fails.
    const isHere = rememberPlace()
    if (!(await dispatch(deleteTeamWaiverRequest(claim)))) {
      dispatch(tellClaimFailure('Waiver Request Delete Failed', claim, isHere))
      return
    }
    const settings = getLeagueSettings({ ...getState(), leagueId: claim.leagueId })
    const { deleteWaiver, deleteWaiverBid } = trackingValues.action
    // Leagues with a season budget count a deleted bid, and the others a deleted claim. If the
    // settings aren't known, the `?.` gives undefined, which counts as a league without a budget.
    const hasBudget = settings?.waiverType === waiver.seasonbudget
    Analytics.shared.trackAction(hasBudget ? deleteWaiverBid : deleteWaiver)
    dispatch(showAlert({ message: 'Waiver Request Deleted', type: 'success' }))
  }

/**
 * Asks for a confirmation. It names both players, because a team can have several claims for one
 * player.
 */
export const askToDelete = ({ addPlayer, dropPlayer }: PendingClaim, onConfirm: () => void) =>
  showDialog({
    title: 'Delete Waiver',
    message: [
      'Are you sure you want to delete this waiver request?',
      ...(addPlayer ? [`Add ${addPlayer.name}`] : []),
      ...(dropPlayer ? [`Drop ${dropPlayer.name}`] : []),
    ].join('\n'),
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Yes', onPress: onConfirm },
    ],
  })

type Offer = Parameters<typeof editTeamWaiverRequestBudget>[0]

/** Changes a bid. Resolves with whether it was saved. */
export const changeOffer =
  (offer: Offer): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isHere = rememberPlace()
    if (!(await dispatch(editTeamWaiverRequestBudget(offer)))) {
      // The failure goes to the log as well as to the user, as a non-fatal error.
      LogMonitor.report({
        message: 'submit waiver | failure',
        crashlyticsDomain: `${applicationId}.submitwaiver.failure`,
        eventType: logMonitorEventTypes.NON_FATAL_ERROR,
      })
      // The offer also carries the league and team ids, so it can serve as the team to reload.
      dispatch(tellClaimFailure('Waiver Request Update Failed', offer, isHere))
      // The caller learns of a failure from this value, not from a rejection. It can then keep the
      // typed bid in its field.
      return false
    }
    Analytics.shared.trackAction(trackingValues.action.updateWaiverBid)
    attribution.sendEventWithPayload('Submit waiver', {})
    LogMonitor.report({
      message: 'Submit waiver',
      crashlyticsDomain: `${applicationId}.submitwaiver.success`,
    })
    dispatch(showAlert({ message: 'Waiver Request Updated', type: 'success' }))
    return true
  }

type Order = Parameters<typeof reorderTeamWaiverRequests>[0]

/** Saves a new order of the claims. If that fails, the user is told and the old order stays. */
export const changeOrder =
  (order: Order): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (await dispatch(reorderTeamWaiverRequests(order))) return
    // Unlike the other two changes, this one shows a fixed text and not the server's reason.
    dispatch(warnOnce({ message: 'Your new order couldn’t be saved. Please try again.' }))
    dispatch(reloadDecided(order))
  }
