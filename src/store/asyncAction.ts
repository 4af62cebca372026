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

interface AsyncOperation<Params, Reply> {
  readonly types: OperationTypes
  /** Sends the request and checks the reply's shape; what it throws is the failure. */
  readonly call: (params: Params, context: Context) => Promise<Reply>
  /** Whether the identity token is needed; it is, unless this says no. */
  readonly withToken?: boolean | ((params: NoInfer<Params>) => boolean)
  /** The success payload; {params, response} when absent. */
  readonly toPayload?: (reply: NoInfer<Reply>, params: NoInfer<Params>) => unknown
  /** What follows the success action before the operation counts as done. */
  readonly afterwards?: (params: NoInfer<Params>, context: Context) => Promise<unknown>
  /** 'silent' sends the failure type alone; 'report' also tells the stack's error boundary. */
  readonly failure?: 'silent' | 'report'
  /** What the caller's promise rejects with; it resolves when absent. */
  readonly rejectsWith?: 'error' | 'body'
  /** How an earlier call ends doesn't matter any more once there is a newer one. */
  readonly onlyLatest?: boolean
}

/** The newest call of each operation. */
const latestCalls = new WeakMap<object, symbol>()

/** What was asked for a user who has left since must not reach the one after him. */
const refuseAfterSignOut = (owner: string, { userState }: RootState) => {
  if (owner && getUserId(userState) !== owner) throw new Error('The user has signed out')
}

const bodyOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'data' in error ? error.data : undefined

/**
 * An asynchronous action from what sets it apart: it dispatches the pending type at once, then
 * the success type with the reply or the failure type with the error.
 */
export const asyncAction =
  <Params = void, Reply = unknown>(operation: AsyncOperation<Params, Reply>) =>
  (params: Params): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { types, call, withToken = true, toPayload, afterwards, failure, rejectsWith } = operation
    const owner = getUserId(getState().userState)
    const ownCall = Symbol()
    latestCalls.set(operation, ownCall)
    const isOutdated = () => operation.onlyLatest && latestCalls.get(operation) !== ownCall
    dispatch({ type: types.pending })
    try {
      const needsToken = typeof withToken === 'function' ? withToken(params) : withToken
      const userToken = needsToken ? await QORAPIConfig.getAuthToken() : undefined
      const context = { dispatch, getState, userToken }
      const response = await call(params, context)
      if (isOutdated()) return
      refuseAfterSignOut(owner, getState())
      const payload = toPayload ? toPayload(response, params) : { params, response }
      dispatch({ type: types.success, payload })
      await afterwards?.(params, context)
    } catch (error) {
      if (isOutdated()) return
      if (failure === 'report') dispatchFailureAction(dispatch, types.failure)(error)
      else if (failure === 'silent') dispatch({ type: types.failure })
      else dispatch({ type: types.failure, payload: error })
      if (rejectsWith) throw rejectsWith === 'error' ? error : bodyOf(error)
    }
  }
