import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { getUserId } from '@/auth/userSelectors'
import type { OperationTypes } from '@/util/actionTypes'
import { dispatchFailureAction } from './failures'
import type { AppDispatch, AppThunk, RootState } from './types'

interface Context {
  readonly dispatch: AppDispatch
  readonly getState: () => RootState
  /** Absent when the operation goes without a token. */
  readonly userToken: AuthToken | undefined
}

/**
 * 'quietly' keeps a failure from the stack's error boundary, for a caller that tells it himself, or
 * whose user hasn't asked for anything.
 */
export type Manner = 'quietly' | undefined

interface AsyncOperation<Params, Reply> {
  readonly types: OperationTypes
  /**
   * Sends the request and checks the reply's shape; what it throws is the failure. One that is made
   * of other actions gives false when one that matters has failed.
   */
  readonly call: (params: Params, context: Context, manner: Manner) => Promise<Reply>
  /** Whether the identity token is needed; it is, unless this says no. */
  readonly withToken?: boolean | ((params: NoInfer<Params>) => boolean)
  /** The success payload; {params, response} when absent. */
  readonly toPayload?: (reply: NoInfer<Reply>, params: NoInfer<Params>) => unknown
  /** What follows the success action before the operation counts as done. */
  readonly afterwards?: (params: NoInfer<Params>, context: Context) => Promise<unknown>
  /** 'silent' sends the failure type alone; 'report' also tells the stack's error boundary. */
  readonly failure?: 'silent' | 'report'
  /** What the caller's promise rejects with; without it a failure resolves with false. */
  readonly rejectsWith?: 'error' | 'body'
  /** Names what a call fills: once there is a newer one for the same, an older one counts no more. */
  readonly newestOf?: (params: NoInfer<Params>) => string
}

interface Run {
  outcome?: Promise<boolean>
}

/** The newest run for each thing that operations fill. */
const newestRuns = new Map<string, Run>()

/** What was asked for a user who has left since must not reach the one after him. */
const refuseAfterSignOut = (owner: string, { userState }: RootState) => {
  if (owner && getUserId(userState) !== owner) throw new Error('The user has signed out')
}

const bodyOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'data' in error ? error.data : undefined

/**
 * An asynchronous action from what sets it apart: it dispatches the pending type at once, then
 * the success type with the reply or the failure type with the error, and says whether it worked.
 */
export const asyncAction =
  <Params = void, Reply = unknown>(operation: AsyncOperation<Params, Reply>) =>
  (params: Params, manner?: Manner): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { types, call, withToken = true, toPayload, afterwards, rejectsWith } = operation
    const filled = operation.newestOf && `${types.success} ${operation.newestOf(params)}`
    const own: Run = {}
    if (filled) newestRuns.set(filled, own)
    const newest = () => (filled && newestRuns.get(filled)) || own

    const tellFailure = (error: unknown) => {
      const isReported = operation.failure === 'report' && manner !== 'quietly'
      if (isReported) dispatchFailureAction(dispatch, types.failure)(error)
      else if (operation.failure === 'silent') dispatch({ type: types.failure })
      else dispatch({ type: types.failure, payload: error })
    }

    const run = async () => {
      const owner = getUserId(getState().userState)
      dispatch({ type: types.pending })
      try {
        const needsToken = typeof withToken === 'function' ? withToken(params) : withToken
        const userToken = needsToken ? await QORAPIConfig.getAuthToken() : undefined
        const context = { dispatch, getState, userToken }
        const response = await call(params, context, manner)
        if (newest() === own) {
          refuseAfterSignOut(owner, getState())
          const payload = toPayload ? toPayload(response, params) : { params, response }
          dispatch({ type: types.success, payload })
          await afterwards?.(params, context)
          return response !== false
        }
      } catch (error) {
        if (newest() === own) {
          tellFailure(error)
          if (rejectsWith) throw rejectsWith === 'error' ? error : bodyOf(error)
          return false
        }
      }
      // An outdated run ends as the newest one does.
      return newest().outcome ?? false
    }

    own.outcome = run()
    return own.outcome
  }
