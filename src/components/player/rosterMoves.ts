import { getPlayerDetails } from '@/api/vuzazad/actions/player'
import { addPlayer, dropPlayer } from '@/api/vuzazad/actions/playerMoves'
import { Analytics } from '@/config/analytics/Analytics'
import { getPlayer, getWaiverEnd } from '@/domain/player/selectors'
import {
  determineDefaultWeek,
  getSelectedLeagueId,
  getSelectedLeagueTeamUserId,
  getSelectedWeek,
} from '@/domain/selected/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { serverMessages, serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk, RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'

// What the add and drop buttons do. They read the store when they are pressed: a table holds
// hundreds of them, and none has to follow it.

interface Addition {
  readonly playerId: string
  /** Key of the screen where the user began. */
  readonly fromScreen?: string | undefined
}

interface Departure {
  readonly playerId: string
  readonly leagueId: string
  readonly teamId: string
}

/** The week on the screen, whose roster the league sends back. */
const shownWeek = ({ gameState, leagueState, selectedState }: RootState, leagueId: string) =>
  determineDefaultWeek({
    gameState,
    leagueId,
    leagueState,
    selectedWeek: getSelectedWeek(selectedState),
  })

/** Where a claim is placed, and where somebody is chosen who has to go. */
const navigateToAddPlayer = (addition: Addition) =>
  NavigationService.navigate(NAVIGATORS.ADD_PLAYER, {
    screen: SCREENS.ADD_PLAYER.KEY,
    params: addition,
  })

/** Where the user is: at which screen, and in which league. */
const placeOf = ({ selectedState }: RootState) =>
  `${NavigationService.getCurrentRoute().key} ${getSelectedLeagueId(selectedState)}`

const answerRefusal = (error: unknown, addition: Addition, isStillThere: boolean) => {
  const reason = serverMessages(error)[0]?.id
  // The flow would open over something else, or for another league's team.
  const chooseDrop = isStillThere ? () => navigateToAddPlayer(addition) : undefined
  if (reason === 'TEAM_OVER_MAX_ROSTER_SIZE' && chooseDrop) return chooseDrop()
  const isPositionFull = reason === 'TEAM_OVER_MAX_ROSTER_POSITION'
  return showDialog({
    title: 'Add Player Failed',
    message: serverText(error, 'Please check your connection and try again.'),
    buttons: [{ text: 'OK', ...(isPositionFull && chooseDrop && { onPress: chooseDrop }) }],
  })
}

const addAtOnce =
  (addition: Addition): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { leagueId, teamId } = getSelectedLeagueTeamUserId(getState())
    const { playerId } = addition
    const place = placeOf(getState())
    const returnWeek = shownWeek(getState(), leagueId)
    try {
      const request = { addPlayerId: playerId, leagueId, returnWeek, teamId, waiverRequest: false }
      await dispatch(addPlayer(request))
    } catch (error) {
      answerRefusal(error, addition, placeOf(getState()) === place)
      // Another team may have been quicker.
      const isRefused = serverMessages(error).length > 0
      if (isRefused) dispatch(getPlayerDetails({ leagueId, playerId, week: returnWeek }))
      return
    }
    const name = getPlayer({ playerId, playerState: getState().playerState })?.name || 'Player'
    dispatch(showAlert({ message: `${name} Added`, type: 'success' }))
  }

/** Adds a free agent to the user's team; nothing is under way where the add flow opens instead. */
export const startAdding =
  (addition: Addition): AppThunk<Promise<void> | undefined> =>
  (dispatch, getState) => {
    const { addPlayersInitiateAddPlayer, playerProfileAdd } = trackingValues.action
    const isOnProfile = addition.fromScreen === SCREENS.PLAYER_PROFILE_CAROUSEL.KEY
    Analytics.shared.trackAction(isOnProfile ? playerProfileAdd : addPlayersInitiateAddPlayer)

    const player = getPlayer({ ...addition, playerState: getState().playerState })
    const { leagueId } = getSelectedLeagueTeamUserId(getState())
    if (player && !getWaiverEnd({ leagueId, player })) return dispatch(addAtOnce(addition))
    navigateToAddPlayer(addition)
    return undefined
  }

/** Asks first: one red button looks like the next. */
export const askToDrop =
  (playerId: string, drop: () => void): AppThunk =>
  (_dispatch, getState) => {
    const name = getPlayer({ playerId, playerState: getState().playerState })?.name || 'The player'
    showDialog({
      title: 'Are you sure?',
      message: `${name} leaves your team.`,
      buttons: [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Yes', onPress: drop },
      ],
    })
  }

export const dropFromTeam =
  ({ playerId, ...team }: Departure): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    Analytics.shared.trackAction(trackingValues.action.playerProfileDrop)
    try {
      const returnWeek = shownWeek(getState(), team.leagueId)
      await dispatch(dropPlayer({ ...team, dropPlayerId: playerId, returnWeek }))
    } catch (error) {
      showDialog({ title: serverText(error, 'Drop Player Failed') })
    }
  }
