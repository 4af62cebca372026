import {
  acceptTrade,
  approveTrade,
  cancelTrade,
  rejectTrade,
  vetoTrade,
  voteAgainstTrade,
} from '@/api/vuzazad/actions/trades'
import { Analytics } from '@/config/analytics/Analytics'
import { getSelectedId } from '@/domain/selected/selectors'
import { getLeagueAcceptedTrades } from '@/domain/trade/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showAlert } from '@/store/flowSlice'
import { tellRefusal } from '@/store/tellRefusal'
import type { AppThunk } from '@/store/types'
import type { ActionTrackingData } from '@/tracking/trackingData'
import { trackingValues } from '@/tracking/trackingValues'
import { loadRosters, loadTrades } from './tradeLoads'

interface TradeOfTeam {
  readonly leagueId: string
  readonly teamId: string
  readonly tradeId: string
  /** The user's players who are dropped to make room. */
  readonly tradeeDropPlayerIds?: readonly string[] | undefined
}

interface Answer {
  readonly send: (trade: TradeOfTeam) => AppThunk<Promise<boolean>>
  readonly failed: string
  readonly done?: string
  /** Shown instead of `done` if the trade has left the list of accepted trades. */
  readonly removed?: string
  readonly track?: ActionTrackingData
}

const { action } = trackingValues

const ANSWERS = {
  accept: {
    send: acceptTrade,
    failed: 'Accept Trade Failed',
    done: 'Trade Accepted',
    track: action.acceptTrade,
  },
  approve: {
    send: ({ leagueId, tradeId }) => approveTrade({ leagueId, tradeId }),
    failed: 'Approve Trade Failed',
    done: 'Trade Approved',
    track: action.approveTrade,
  },
  cancel: {
    send: cancelTrade,
    failed: 'Cancel Trade Failed',
    done: 'Trade Cancelled',
    track: action.cancelTrade,
  },
  reject: {
    send: rejectTrade,
    failed: 'Reject Trade Failed',
    done: 'Trade Rejected',
    track: action.rejectTrade,
  },
  veto: {
    send: ({ leagueId, tradeId }) => vetoTrade({ leagueId, tradeId }),
    failed: 'Veto Trade Failed',
    done: 'Trade Vetoed',
    track: action.vetoTrade,
  },
  // Most votes need no message, since the button changes to "YOU VOTED AGAINST".
  vote: { send: voteAgainstTrade, failed: 'Vote Failed', removed: 'Trade Vetoed' },
} satisfies Readonly<Record<string, Answer>>

export type TradeAnswer = keyof typeof ANSWERS

interface Counter {
  readonly tradeePlayerIds: readonly string[]
  readonly tradeeTeamId: string
}

/** Sends an answer to a trade. After a success, users who have left the screen get no message. */
export const answerTrade =
  (answer: TradeAnswer, trade: TradeOfTeam): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { done, failed, removed, send, track }: Answer = ANSWERS[answer]
    const isHere = rememberPlace()
    if (!(await dispatch(send(trade)))) {
      // After a refusal, the trades or rosters on the screen may be out of date.
      if (dispatch(tellRefusal({ isHere, state: getState().tradeState, title: failed }))) {
        const id = getSelectedId(getState())
        dispatch(loadTrades(id))
        dispatch(loadRosters(id, { fresh: true }))
      }
      return false
    }
    if (!isHere()) return true
    if (track) Analytics.shared.trackAction(track)
    const { leagueId, tradeId } = trade
    const accepted = getLeagueAcceptedTrades({ leagueId, tradeState: getState().tradeState })
    const isListed = accepted.some((one) => one.tradeId === tradeId)
    const message = isListed ? done : (removed ?? done)
    if (message) dispatch(showAlert({ message, type: 'success' }))
    return true
  }

/** Rejects an offer and starts a new one to the same team. */
export const counterTrade =
  (trade: TradeOfTeam, params: Counter): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isHere = rememberPlace()
    const isRejected = await dispatch(answerTrade('reject', trade))
    if (!isRejected || !isHere()) return
    NavigationService.navigate(NAVIGATORS.PROPOSE_TRADE, {
      screen: SCREENS.PROPOSE_TRADE.KEY,
      params,
    })
  }
