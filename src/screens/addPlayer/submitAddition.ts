import { getPlayerDetails } from '@/api/vuzazad/actions/player'
import { addPlayer, getStandingClaims } from '@/api/vuzazad/actions/playerMoves'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { Analytics } from '@/config/analytics/Analytics'
import { getPlayer, getWaiverEnd } from '@/domain/player/selectors'
import { getSelectedId } from '@/domain/selected/selectors'
import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { rememberPlace } from '@/navigation/rememberPlace'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { serverMessages, serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { setLeagueId } from '@/store/selectedSlice'
import { TRY_AGAIN, tellFailure } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'

interface Addition {
  /** In the order of selection, but '' comes first: it stands for no drop. */
  readonly dropPlayerIds: readonly string[]
  /** Key of the screen that opened the flow. */
  readonly fromScreen: string
  readonly playerId: string
  /** Empty unless the player is claimed with a bid. */
  readonly waiverBid: string
}

interface Outcome {
  readonly isDone: boolean
  /** The drops whose claims were accepted, although others failed. */
  readonly standing: readonly string[]
}

// These are functions, because navigators ignore parameters that are the same object as before.
const toRoster = () => ({ screen: SCREENS.TEAM.KEY })
const toWaivers = () => ({
  initial: false,
  screen: SCREENS.WAIVERS.KEY,
  params: { initialTabIndex: 0 },
})

const claimsSubmitted = (count: number) => ({
  label: 'View Waivers',
  message: `${count} Waiver Claim${count > 1 ? 's' : ''} Submitted`,
  viewOf: toWaivers,
})

const playerAdded = (name: string) => ({
  label: i18nService.t('addPlayersScreen.viewRoster'),
  message: i18nService.t('addPlayersScreen.playerAdded', { name }),
  viewOf: toRoster,
})

const actionOf = (isClaim: boolean, waiverBid: string) => {
  const { action } = trackingValues
  if (!isClaim) return action.addPlayerAddPlayer
  return waiverBid ? action.addPlayerSubmitBidWaiverClaim : action.addPlayerSubmitWaiverClaim
}

/** Adds or claims the player, and shows the result. */
export const submitAddition =
  ({ dropPlayerIds, fromScreen, playerId, waiverBid }: Addition): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const state = getState()
    const id = getSelectedId(state)
    const { leagueId, teamId } = id
    const player = getPlayer({ playerId, playerState: state.playerState })
    const isClaim = Boolean(getWaiverEnd({ leagueId, player }))
    if (fromScreen === SCREENS.PLAYER_PROFILE_CAROUSEL.KEY) {
      Analytics.shared.trackAction(trackingValues.action.playerProfileAdd)
    }
    const isHere = rememberPlace()
    try {
      await dispatch(
        addPlayer({
          addPlayerId: playerId,
          dropPlayerIds,
          leagueId,
          returnWeek: getSelectedId({ ...state, useSelectedWeek: true }).week,
          teamId,
          waiverBid: waiverBid || undefined,
          waiverRequest: isClaim,
        }),
      )
    } catch (error) {
      const message = serverText(error, TRY_AGAIN)
      dispatch(tellFailure({ isHere, message, title: 'Add Player Failed' }))
      // The player may have joined another team, or the waivers may have ended.
      const isRefused = serverMessages(error).length > 0
      if (isRefused) dispatch(getPlayerDetails({ leagueId, playerId, week: id.week }))
      return { isDone: false, standing: getStandingClaims(error) }
    }
    Analytics.shared.trackAction(actionOf(isClaim, waiverBid))
    dispatch(getTeamRoster(id, { quietly: true }))
    const { label, message, viewOf } = isClaim
      ? claimsSubmitted(dropPlayerIds.length)
      : playerAdded(player?.name || 'Player')
    const open = () => {
      // The user may have selected another league since then.
      dispatch(setLeagueId(leagueId))
      debouncedNavigate(NAVIGATORS.APP, { screen: NAVIGATORS.TEAM, params: viewOf() })
    }
    dispatch(showAlert({ action: { onPress: open, text: label }, message, type: 'success' }))
    return { isDone: true, standing: [] }
  }
