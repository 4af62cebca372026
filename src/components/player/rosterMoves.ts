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
import { rememberPlace } from '@/navigation/rememberPlace'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { serverMessages, serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { TRY_AGAIN, tellFailure } from '@/store/tellFailure'
import type { AppThunk, RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'

// The actions of the add and drop buttons. They read the store when pressed, because tables have
// hundreds of these buttons, which would otherwise all follow the store.

interface Addition {
  readonly playerId: string
  /** Key of the screen with the button. */
  readonly fromScreen?: string | undefined
}

interface Departure {
  readonly playerId: string
  readonly leagueId: string
  readonly teamId: string
}

/** The week on the screen. The server answers with that week's roster. */
const shownWeek = ({ gameState, leagueState, selectedState }: RootState, leagueId: string) =>
  determineDefaultWeek({
    gameState,
    leagueId,
    leagueState,
    selectedWeek: getSelectedWeek(selectedState),
  })

/** Opens the flow for claims and for choosing a player to drop. */
const navigateToAddPlayer = (addition: Addition) =>
  NavigationService.navigate(NAVIGATORS.ADD_PLAYER, {
    screen: SCREENS.ADD_PLAYER.KEY,
    params: addition,
  })

const answerRefusal =
  (error: unknown, addition: Addition, isHere: () => boolean): AppThunk =>
  (dispatch) => {
    const reason = serverMessages(error)[0]?.id
    const chooseDrop = () => navigateToAddPlayer(addition)
    if (reason === 'TEAM_OVER_MAX_ROSTER_SIZE' && isHere()) {
      chooseDrop()
      return
    }
    dispatch(
      tellFailure({
        isHere,
        message: serverText(error, TRY_AGAIN),
        onOk: reason === 'TEAM_OVER_MAX_ROSTER_POSITION' ? chooseDrop : undefined,
        title: 'Add Player Failed',
      }),
    )
  }

const addAtOnce =
  (addition: Addition): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { leagueId, teamId } = getSelectedLeagueTeamUserId(getState())
    const { playerId } = addition
    const isSameScreen = rememberPlace()
    // The league can also be changed in the header of a tab.
    const isHere = () =>
      isSameScreen() && getSelectedLeagueId(getState().selectedState) === leagueId
    const returnWeek = shownWeek(getState(), leagueId)
    try {
      const request = { addPlayerId: playerId, leagueId, returnWeek, teamId, waiverRequest: false }
      await dispatch(addPlayer(request))
    } catch (error) {
      dispatch(answerRefusal(error, addition, isHere))
      // Another team may have added the player first.
      const isRefused = serverMessages(error).length > 0
      if (isRefused) dispatch(getPlayerDetails({ leagueId, playerId, week: returnWeek }))
      return
    }
    const name = getPlayer({ playerId, playerState: getState().playerState })?.name || 'Player'
    dispatch(showAlert({ message: `${name} Added`, type: 'success' }))
  }

/** Adds a free agent to the user's team. Returns `undefined` if it opens the add flow instead. */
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

/** Asks for a confirmation. It names the player, because all rows have the same button. */
export const askToDrop =
  (playerId: string, drop: () => void): AppThunk =>
  (_dispatch, getState) => {
    const name = getPlayer({ playerId, playerState: getState().playerState })?.name || 'The player'
    showDialog({
      title: 'Are you sure?',
      message: `${name} will be dropped from your team.`,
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
    const isHere = rememberPlace()
    try {
      const returnWeek = shownWeek(getState(), team.leagueId)
      await dispatch(dropPlayer({ ...team, dropPlayerId: playerId, returnWeek }))
    } catch (error) {
      const subject = 'Drop Player Failed'
      dispatch(tellFailure({ isHere, subject, title: serverText(error, subject) }))
    }
  }
