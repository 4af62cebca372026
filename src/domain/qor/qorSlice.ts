import { qorActions } from '@/store/actionTypes/qor'
import { textOfError } from '@/store/errors'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import { mergeDeep } from '@/util/deepMerge'
import type { ReplyRecord } from '@/util/shapeRecord'
import { reducePavixQorTeams, shapeQorSchedule } from './qorRecords'
import type { QorState } from './types'

export const getInitialQorState = (): QorState => ({ status: qorActions.START })

const takeSchedule = (state: QorState, reply: unknown): QorState => {
  const { qorGames = {}, qorSchedule = {}, qorTeams = {} } = state
  return { ...state, ...mergeDeep({ qorGames, qorSchedule, qorTeams }, shapeQorSchedule(reply)) }
}

const withoutError = ({ error: _cleared, ...state }: QorState): QorState => state

export const qorReducer = sliceReducer<QorState>({
  initial: getInitialQorState,
  on: {
    [qorActions.GET_PAVIX_QOR_TEAMS_PENDING]: withoutError,
    [qorActions.GET_PAVIX_QOR_TEAMS_SUCCESS]: (state, teams?: readonly ReplyRecord[]) =>
      teams ? { ...state, pavixQorTeams: reducePavixQorTeams(teams) } : null,
    [qorActions.GET_PAVIX_QOR_TEAMS_FAILURE]: (state, error: unknown) => ({
      ...state,
      error: textOfError(error),
    }),
    [qorActions.GET_QOR_SCHEDULE_PENDING]: withoutError,
    [qorActions.GET_QOR_SCHEDULE_SUCCESS]: (
      state,
      { qorScheduleResponse }: { readonly qorScheduleResponse: unknown },
    ) => (qorScheduleResponse ? takeSchedule(state, qorScheduleResponse) : null),
    [qorActions.PURGE_ALL]: ({ pavixQorTeams, status }) => ({
      status,
      ...(pavixQorTeams && { pavixQorTeams }),
    }),
  },
  statuses: [qorActions.GET_QOR_SCHEDULE_FAILURE],
  foreground: pendingOnForeground(qorActions, ['GET_QOR_SCHEDULE'], qorActions.START),
})
