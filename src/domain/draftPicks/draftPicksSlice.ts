import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { draftPicksActions } from '@/store/actionTypes/draftPicks'
import { passingNotice } from '@/store/flowSlice'
import { needing, operations, sliceReducer } from '@/store/sliceReducer'
import { shapeMap, valueAt } from '@/util/shapeRecord'
import { draftPicks } from '../trade/draftPicks'

export type LeagueDraftPick = ReturnType<typeof draftPicks>[number]

interface LeagueDraftPicks {
  readonly id: string
  /** Team id → the team's picks, including those it got from other teams. */
  readonly draftPicks: Readonly<Record<string, readonly LeagueDraftPick[]>>
}

/** Compares a pick of the user with the average of all drafts. */
export interface PickEvaluationAlert {
  readonly id: string
  /** In ms. */
  readonly timeout: number
  readonly averageDraftRound: number
  /** How many rounds earlier than average the user picked; negative if later. */
  readonly compareDraftRoundValue: number
  readonly currentDraftRound: number
  readonly mockDraft: boolean
  readonly numberOfTeams: number
}

export interface DraftPicksState {
  readonly status: string
  /** Oldest first. */
  readonly alerts: readonly PickEvaluationAlert[]
  readonly leagues?: Readonly<Record<string, LeagueDraftPicks>>
}

export const getInitialDraftPicksState = (): DraftPicksState => ({
  alerts: [],
  status: draftPicksActions.START,
})

export const showDraftPickEvaluationAlert = (
  alert: Omit<PickEvaluationAlert, 'id' | 'timeout'> & Partial<PickEvaluationAlert>,
) => ({
  type: draftPicksActions.SHOW_ALERT,
  payload: { ...passingNotice(), ...alert },
})

export const hideDraftPickEvaluationAlert = (id: string) => ({
  type: draftPicksActions.HIDE_ALERT,
  payload: id,
})

const takePicks = (state: DraftPicksState, reply: unknown): DraftPicksState => {
  const sent = valueAt(getCurrentSeasonOrFirstGame(reply), 'leagues')
  const leagues = shapeMap(sent, (league, id) => ({
    id,
    draftPicks: Object.fromEntries(
      Object.entries(Object(league.draftPicks)).map(([teamId, picks]) => [
        teamId,
        draftPicks(picks),
      ]),
    ),
  }))
  return { ...state, leagues: { ...state.leagues, ...leagues } }
}

export const draftPicksReducer = sliceReducer<DraftPicksState>({
  initial: getInitialDraftPicksState,
  operations: operations(draftPicksActions, {
    GET_DRAFT_PICKS: { success: needing(['games'], takePicks) },
  }),
  on: {
    [draftPicksActions.SHOW_ALERT]: (state, alert: PickEvaluationAlert) => ({
      ...state,
      alerts: [...state.alerts, alert],
    }),
    [draftPicksActions.HIDE_ALERT]: (state, id: string) => ({
      ...state,
      alerts: state.alerts.filter((alert) => alert.id !== id),
    }),
    [draftPicksActions.PURGE_ALL]: getInitialDraftPicksState,
  },
  // Alerts keep the status, because a screen may be waiting for picks to load.
  becomes: { [draftPicksActions.HIDE_ALERT]: null, [draftPicksActions.SHOW_ALERT]: null },
})
