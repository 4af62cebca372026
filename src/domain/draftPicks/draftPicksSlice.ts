import { getCurrentSeasonOrFirstGame } from '@/api/vuzazad/gamesEnvelope'
import { draftPicksActions } from '@/store/actionTypes/draftPicks'
import { needing, operations, sliceReducer } from '@/store/sliceReducer'
import { shapeMap, valueAt } from '@/util/shapeRecord'
import { draftPicks } from '../trade/draftPicks'

export type LeagueDraftPick = ReturnType<typeof draftPicks>[number]

interface LeagueDraftPicks {
  readonly id: string
  /** Team id → the picks that it has, its own and those of others. */
  readonly draftPicks: Readonly<Record<string, readonly LeagueDraftPick[]>>
}

export interface DraftPicksState {
  readonly status: string
  readonly leagues?: Readonly<Record<string, LeagueDraftPicks>>
}

export const getInitialDraftPicksState = (): DraftPicksState => ({
  status: draftPicksActions.START,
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
  on: { [draftPicksActions.PURGE_ALL]: getInitialDraftPicksState },
})
