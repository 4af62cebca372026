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
import {
  getClockSeconds,
  getIsOnClock,
  getPositionCategories,
  isAdaptiveRankEnabled,
} from '@/domain/draft/selectors'
import { getGameRosterSlots } from '@/domain/game/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { attribution } from '@/platform/services/attribution'
import { showDialog } from '@/platform/views/dialog'
import { draftActions } from '@/store/actionTypes/draft'
import { serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppAction, AppThunk } from '@/store/types'
import { announcePick } from '../header/newPick'
import { evaluatePick } from '../pickEvaluator/evaluatePick'
import { createDraftSounds } from './draftSounds'
import { draftTimer } from './draftTimer'
import { keepLine } from './keepLine'
import { type Room, seatOf } from './seat'
import { createSpokenNews } from './spokenNews'

const TITLE = 'Draft Error'
const FORGOTTEN =
  'Reloading the page closed your draft. If it is still on, enter it again from Home.'
const LOST = 'The connection to the draft was lost.'
const RELOADING =
  'Your draft experienced some technical difficulties. We paused your draft, saved all of your draft information and are currently re-establishing your connection. Your draft should resume shortly. Do not close this window.'

/** In seconds. */
const LOW_TIME = 10

/**
 * The life of a draft room, from the first load until the room is closed by the function that this
 * gives back. `onOpen` hears when everything is there that the room shows.
 */
export const openDraftRoom =
  (room: Room, onOpen: () => void): AppThunk<() => void> =>
  (dispatch, getState) => {
    const { mockDraft } = room
    // After a reload the draft's league is no longer known, but the selected one still is.
    const leagueId = room.leagueId || getSelectedLeagueId(getState().selectedState)
    const draft = () => getState().draftState
    const isOver = () => draft().draftStatus === draftStatus.postdraft
    const isOffline = () => getState().userPreferenceState.connectionType === 'none'
    const sounds = createDraftSounds()
    const spokenNews = createSpokenNews()
    let isOpen = false
    let isClosed = false
    let isAsking = false
    let isEndReported = false
    /** The server has answered the newest login. */
    let isAdmitted = false
    let wasRefused = false

    const leave = () => {
      if (!isClosed) NavigationService.goBack(NAVIGATORS.DRAFT_CLIENT)
    }

    /** There is no draft here for this user. */
    const turnAway = (message: string) => {
      showDialog({ message, title: TITLE })
      leave()
    }

    /** The room can't go on by itself: the user has the step repeated, or leaves. */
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
        // None of them is the dialog's way back, so that a press beside it doesn't leave the draft.
        buttons: [
          { onPress: answer(leave), text: 'Cancel' },
          { onPress: answer(repeat), text: 'Retry' },
        ],
      })
    }

    const loadRules = async () => {
      if (!leagueId) {
        turnAway(FORGOTTEN)
        return
      }
      // What the settings show may come later.
      dispatch(getGameSettings())
      if (!mockDraft) dispatch(getLeagueStandings({ leagueId }, 'quietly'))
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
        // After a reload the reason may be about another draft, as this may have been a mock draft.
        if (reason) turnAway(room.leagueId ? reason : FORGOTTEN)
        else askToRepeat(loadInfo)
        return
      }
      if (!isClosed) takeSeat()
    }

    const takeSeat = () => {
      const seat = seatOf(getState(), room)
      if (!seat) {
        turnAway('You have no team in this draft.')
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

    /** An offline user is told by a banner, and with the network the line comes back. */
    const tellLoss = (message = LOST) => {
      if (!isOffline() && !isOver()) askToRepeat(line.repair, message)
    }
    const line = keepLine({ isNeeded: () => !isOver(), onSilence: () => tellLoss() })

    /** The key may be too old, or the draft over since: the backend knows. */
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
        // They came too late for this draft, and are too old for the next one.
        forgetDraftPlayers()
        return
      }
      if (!hasCome) {
        // With the network the line comes back, and tells everything again.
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
      // What the user did doesn't go: somebody was quicker, or it isn't his turn.
      [draftActions.SOCKET_FAILURE]: (reason) => {
        if (reason) dispatch(showAlert({ message: String(reason), type: 'warning' }))
      },
      [draftActions.SOCKET_CLOSE]: () => tellLoss(),
      [draftActions.SOCKET_ERROR]: () => {
        const message = Object.values(draft().errors).join('\n')
        if (!line.isConnected()) tellLoss(message)
        // The server has refused what the user did, and the draft goes on.
        else if (isAdmitted) showDialog({ message, title: TITLE })
        else turnBack(message)
      },
    }

    /** What follows from the clock and from how the draft stands. */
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
      // Home knows the league as it was before, and would offer its draft again.
      if (!mockDraft) dispatch(getLeagueSettings({ leagueId }))
    }
  }

const reportEnd = () => {
  attribution.sendEventWithPayload('Draft', {})
  LogMonitor.report({ crashlyticsDomain: `${applicationId}.draft`, message: 'Draft' })
}
