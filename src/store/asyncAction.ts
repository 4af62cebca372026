import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { getUserId } from '@/auth/userSelectors'
import type { OperationTypes } from '@/util/actionTypes'
import { dispatchFailureAction } from './failures'
import { enterRun } from './newestRun'
import type { AppDispatch, AppThunk, RootState } from './types'

export interface Context {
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
  /** Sends the request and checks the reply's shape; what it throws is the failure. */
  readonly call: (params: Params, context: Context, manner: Manner) => Promise<Reply>
  /** Whether the identity token is needed; it is, unless this says no. */
  readonly withToken?: boolean | ((params: NoInfer<Params>) => boolean)
  /** The success payload; {params, response} when absent. */
  readonly toPayload?: (reply: NoInfer<Reply>, params: NoInfer<Params>) => unknown
  /** Whether all that belongs to the reply has come too, where other actions load a part of it. */
  readonly isWhole?: (reply: NoInfer<Reply>) => boolean
  /** What follows the success action before the operation counts as done. */
  readonly afterwards?: (params: NoInfer<Params>, context: Context) => Promise<unknown>
  /** 'silent' sends the failure type alone; 'report' also tells the stack's error boundary. */
  readonly failure?: 'silent' | 'report'
  /** What the caller's promise rejects with; without it a failure resolves with false. */
  readonly rejectsWith?: 'error' | 'body'
  /** Names what a call fills: once there is a newer one for the same, the older ones count no more. */
  readonly newestOf?: (params: NoInfer<Params>) => string | undefined
  /** Whether a call only adds to the list that it fills, and so outdates none. */
  readonly isNextPage?: (params: NoInfer<Params>) => boolean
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
    const { types, call, withToken = true, toPayload, rejectsWith } = operation
    const filled = operation.newestOf?.(params)
    const { newerOutcome, own } = enterRun(
      getState,
      filled && `${types.success} ${filled}`,
      operation.isNextPage?.(params),
    )

    // What was asked for a user who has left since must not reach the one after him.
    const owner = getUserId(getState().userState)
    const hasLeft = () => owner !== '' && getUserId(getState().userState) !== owner

    const tellFailure = (error: unknown) => {
      if (hasLeft()) return
      if (operation.failure === 'report' && manner !== 'quietly')
        dispatchFailureAction(dispatch, types.failure)(error)
      else if (operation.failure === 'silent') dispatch({ type: types.failure })
      else dispatch({ type: types.failure, payload: error })
    }

    const run = async () => {
      dispatch({ type: types.pending })
      try {
        const needsToken = typeof withToken === 'function' ? withToken(params) : withToken
        const userToken = needsToken ? await QORAPIConfig.getAuthToken() : undefined
        const context = { dispatch, getState, userToken }
        const response = await call(params, context, manner)
        const newer = newerOutcome()
        if (newer) return newer
        if (hasLeft()) throw new Error('The user has signed out')
        const payload = toPayload ? toPayload(response, params) : { params, response }
        dispatch({ type: types.success, payload })
        await operation.afterwards?.(params, context)
        return operation.isWhole?.(response) ?? true
      } catch (error) {
        const newer = newerOutcome()
        if (newer) return newer
        tellFailure(error)
        if (rejectsWith) throw rejectsWith === 'error' ? error : bodyOf(error)
        return false
      }
    }

    own.outcome = run()
    return own.outcome
  }
