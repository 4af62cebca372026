import { getDraftClientHost } from '@/api/draft/draftAddress'
import {
  ClosedDraftError,
  forgetDraftPlayers,
  getDraftExtraPlayerStats,
  getDraftInfo,
  getDraftPlayers,
} from '@/api/draft/loads'
import { leaveDraft, startDraft } from '@/api/draft/startDraft'
import { getGameRosterSlotsAndStats, getGameSettings } from '@/api/vuzazad/actions/game'
import { getLeagueSettings, getLeagueStandings } from '@/api/vuzazad/actions/league'
import { applicationId } from '@/config/environment/constants'
import { LogMonitor } from '@/config/log/LogMonitor'
import { draftStatus } from '@/domain/constants'
import { pickTimeLow, purgeAll } from '@/domain/draft/draftRoomActions'
import { getUndoablePlayerId } from '@/domain/draft/picks'
import {
  getClockSeconds,
  getIsOnClock,
  getPositionCategories,
  isAdaptiveRankEnabled,
} from '@/domain/draft/selectors'
import { getGameRosterSlots } from '@/domain/game/selectors'
import { getPlayerShortName } from '@/domain/player/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { attribution } from '@/platform/services/attribution'
import { showDialog } from '@/platform/views/dialog'
import { draftActions } from '@/store/actionTypes/draft'
import { serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppAction, AppThunk } from '@/store/types'
import { isolateName } from '@/util/isolateName'
import { announcePick } from '../header/newPick'
import { evaluatePick } from '../pickEvaluator/evaluatePick'
import { createDraftSounds } from './draftSounds'
import { draftTimer } from './draftTimer'
import { keepConnection } from './keepConnection'
import { type Room, seatOf } from './seat'
import { createSpokenNews } from './spokenNews'

const TITLE = 'Draft Error'
const UNNAMED =
  'We can’t tell which draft this was. If it’s still going, you can enter it from Home.'
const LOST = 'The connection to the draft was lost.'
const RELOADING =
  'Your draft experienced some technical difficulties. We paused your draft, saved all of your draft information and are currently re-establishing your connection. Your draft should resume shortly. Do not close this window.'

/** In seconds. */
const LOW_TIME = 10

/**
 * Loads the draft, logs in and follows the draft until the returned function is called. `onOpen` is
 * called when everything has loaded that the room needs.
 */
export const openDraftRoom =
  (room: Room, onOpen: () => void): AppThunk<() => void> =>
  (dispatch, getState) => {
    const { mockDraft } = room
    // Old addresses of the room don't name its league. It was probably the selected one.
    const leagueId = room.leagueId || getSelectedLeagueId(getState().selectedState)
    const draft = () => getState().draftState
    /** False while the server still sends the history of a finished draft. */
    const isOver = () => draft().isPastTold && draft().draftStatus === draftStatus.postdraft
    const isOffline = () => getState().userPreferenceState.connectionType === 'none'
    const sounds = createDraftSounds()
    const spokenNews = createSpokenNews()
    /** The draft before the latest event. */
    let before = draft()
    let isOpen = false
    let isClosed = false
    let isAsking = false
    let isEndReported = false
    /** Whether the server has accepted the latest login. */
    let isAdmitted = false
    let wasRefused = false

    const leave = () => {
      if (!isClosed) NavigationService.goBack(NAVIGATORS.DRAFT_CLIENT)
    }

    /** Tells the user why they can't take part in the draft, and closes the room. */
    const turnAway = (message: string) => {
      showDialog({ message, title: TITLE })
      leave()
    }

    /** Asks the user to repeat a failed step or to leave. */
    const askToRepeat = (repeat: () => void, message = 'Something went wrong') => {
      if (isClosed || isAsking) return
      isAsking = true
      const answer = (go: () => void) => () => {
        isAsking = false
        if (!isClosed) go()
      }
      showDialog({
        message,
        title: TITLE,
        // Without a "cancel" style, the back button doesn't leave the draft.
        buttons: [
          { onPress: answer(leave), text: 'Cancel' },
          { onPress: answer(repeat), text: 'Retry' },
        ],
      })
    }

    const loadRules = async () => {
      if (!leagueId) {
        turnAway(UNNAMED)
        return
      }
      // Only the settings screen needs these, so nothing waits for them.
      dispatch(getGameSettings())
      if (!mockDraft) dispatch(getLeagueStandings({ leagueId }, { quietly: true }))
      const rosterSlots = dispatch(getGameRosterSlotsAndStats())
      const hasSlots = () => Boolean(getGameRosterSlots(getState().gameState))
      if (!hasSlots()) await rosterSlots
      if (isClosed) return
      if (!hasSlots()) {
        askToRepeat(loadRules)
        return
      }
      dispatch(purgeAll())
      await loadInfo()
    }

    const loadInfo = async () => {
      try {
        await dispatch(getDraftInfo({ leagueId, mockDraft }))
      } catch (error) {
        const reason = error instanceof ClosedDraftError ? error.message : serverText(error, '')
        if (isClosed) return
        // Without the league's id, the reason may be that of another draft.
        if (reason) turnAway(room.leagueId ? reason : UNNAMED)
        else askToRepeat(loadInfo)
        return
      }
      if (!isClosed) takeSeat()
    }

    const takeSeat = () => {
      const seat = seatOf(getState(), room)
      if (!seat) {
        turnAway('You don’t have a team in this draft.')
        return
      }
      if (!seat.draftAuthToken || !seat.season) {
        askToRepeat(loadInfo)
        return
      }
      dispatch(
        startDraft({
          ...seat,
          adaptiveRankEnabled: isAdaptiveRankEnabled({ draftState: draft() }),
          draftClientHost: () => dispatch(getDraftClientHost(leagueId)),
          leagueId,
          onEvent: hear,
          rosterSlots: getGameRosterSlots(getState().gameState),
        }),
      )
      line.take()
    }

    /** While the device is offline, a banner is enough: the room reconnects by itself. */
    const tellLoss = (message = LOST) => {
      if (!isOffline() && !isOver()) askToRepeat(line.repair, message)
    }
    const line = keepConnection({ isNeeded: () => !isOver(), onSilence: () => tellLoss() })

    /** After a refused login, `loadInfo` gets a new key or finds that the draft has ended. */
    const turnBack = (message: string) => {
      line.drop()
      if (wasRefused) askToRepeat(loadInfo, message)
      else loadInfo()
      wasRefused = true
    }

    const loadPlayers = async () => {
      const { info, teamId } = draft()
      const hasCome = await dispatch(getDraftPlayers(getPositionCategories(draft())))
      if (isClosed) {
        // The next draft must not use these players, since they are outdated by then.
        forgetDraftPlayers()
        return
      }
      if (!hasCome) {
        // When the network is back, the server sends the draft again, and the players load again.
        if (!isOffline()) askToRepeat(loadPlayers)
        return
      }
      const season = info?.projectedStatSeason
      if (season && teamId) dispatch(getDraftExtraPlayerStats({ leagueId, season, teamId }))
      if (isOpen) return
      isOpen = true
      onOpen()
      follow()
    }

    const events: Readonly<Record<string, (payload: unknown) => void>> = {
      [draftActions.START_DRAFT_SUCCESS]: () => {
        isAdmitted = false
      },
      [draftActions.SOCKET_SUCCESS]: () => {
        isAdmitted = true
        wasRefused = false
        const { reload, reloadTimeoutSecondsRemaining = 0 } = draft().details ?? {}
        if (isOpen && reload && reloadTimeoutSecondsRemaining > 0) {
          showDialog({ message: RELOADING, title: '' })
        }
      },
      [draftActions.SOCKET_HISTORY_OVER]: () => {
        loadPlayers()
      },
      [draftActions.SOCKET_PLAYER_PICKED]: () => {
        if (!draft().initialized) return
        announcePick(draft())
        dispatch(evaluatePick())
      },
      [draftActions.SOCKET_UNDO_PICK]: () => {
        const player = before.players[getUndoablePlayerId(before) ?? '']
        const { isPastTold, move } = draft()
        // In the history after a login, only the user's own move is news, and players have no names.
        if (!player || (!isPastTold && move === before.move)) return
        const undone = `${before.nominatedPlayerId ? 'Nomination' : 'Pick'} undone`
        const message = isPastTold
          ? `${undone}: ${isolateName(getPlayerShortName(player))}`
          : undone
        dispatch(showAlert({ message, type: 'success' }))
      },
      // The user's move isn't possible, for example because another team was quicker.
      [draftActions.SOCKET_FAILURE]: (reason) => {
        if (reason) dispatch(showAlert({ message: String(reason), type: 'warning' }))
      },
      [draftActions.SOCKET_CLOSE]: () => tellLoss(),
      [draftActions.SOCKET_ERROR]: () => {
        const message = Object.values(draft().errors).join('\n')
        if (!line.isConnected()) tellLoss(message)
        // Before the login is accepted, an error refuses the login; after that, only a move.
        else if (isAdmitted) showDialog({ message, title: TITLE })
        else turnBack(message)
      },
    }

    /** Runs each second and after each message from the server. */
    const follow = () => {
      const state = draft()
      if (!isOpen || !state.initialized) return
      const seconds = getClockSeconds({ draftState: state })
      if (isOver()) {
        if (!mockDraft && !isEndReported) reportEnd()
        isEndReported = true
        if (seconds < 0) leave()
      } else if (!state.paused && state.currentPickStarted) {
        const isLow = state.status === draftActions.PICK_TIME_LOW
        if (seconds <= LOW_TIME && !isLow && getIsOnClock(state)) dispatch(pickTimeLow())
      }
      sounds.follow(draft())
      spokenNews.follow(draft())
    }

    const hear = ({ payload, type }: AppAction) => {
      if (isClosed) return
      line.hear(type)
      events[type]?.(payload)
      before = draft()
      draftTimer.resetTimer(draft())
      follow()
    }

    const stopTimer = draftTimer.subscribe(follow)
    loadRules()

    return () => {
      isClosed = true
      line.stop()
      stopTimer()
      draftTimer.stop()
      sounds.stop()
      spokenNews.stop()
      forgetDraftPlayers()
      dispatch(leaveDraft())
      // With the league's old draft status, Home would offer the draft again.
      if (!mockDraft) dispatch(getLeagueSettings({ leagueId }))
    }
  }

const reportEnd = () => {
  attribution.sendEventWithPayload('Draft', {})
  LogMonitor.report({ crashlyticsDomain: `${applicationId}.draft`, message: 'Draft' })
}
