import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { getUserId } from '@/store/userSelectors'
import { valueAt } from '@/util/shapeRecord'
import { changeOrderOf } from './changeOrder'
import { dispatchFailureAction } from './failures'
import { enterRun } from './newestRun'
import type { OperationTypes } from './operationTypes'
import { reloadScreens } from './reloadScreens'
import type { AppDispatch, AppThunk, RootState } from './types'
import { untilSignOut } from './untilSignOut'

export interface Context {
  readonly dispatch: AppDispatch
  readonly getState: () => RootState
  /** `undefined` if the operation needs no token. */
  readonly userToken: AuthToken | undefined
}

/** How to load. Screens pass it on as they get it from `useLoad`. */
export interface Manner {
  /** Loads again even if the same data has loaded a moment ago. */
  readonly fresh?: boolean
  /**
   * Keeps `ErrorBoundary` from hiding the screen after a failure. Use it if the screen shows the
   * failure itself, or if the user hasn't asked for the load.
   */
  readonly quietly?: boolean
}

interface AsyncOperation<Params, Reply> {
  readonly types: OperationTypes
  /** Sends the request and checks the reply. Throws if it failed. */
  readonly call: (params: Params, context: Context, manner: Manner) => Promise<Reply>
  /** Whether the request needs the identity token. Default: true. */
  readonly withToken?: boolean | ((params: NoInfer<Params>) => boolean)
  /** Makes the success payload. Default: `{params, response}`. */
  readonly toPayload?: (reply: NoInfer<Reply>, params: NoInfer<Params>) => unknown
  /** Whether everything has loaded, for a `call` that runs several other actions. */
  readonly isWhole?: (reply: NoInfer<Reply>) => boolean
  /** Runs after the success action, before the promise resolves. */
  readonly afterwards?: (params: NoInfer<Params>, context: Context) => Promise<unknown>
  /**
   * The failure action has the error as its payload. 'silent' leaves it out; 'report' also makes
   * `ErrorBoundary` show a lost connection or a broken server instead of the screen.
   */
  readonly failure?: 'silent' | 'report'
  /** What the promise rejects with after a failure. By default, it resolves with false. */
  readonly rejectsWith?: 'error' | 'body'
  /**
   * The call changes or loads data of the league in its parameters. Then a late reply doesn't
   * replace what has been changed since: see `changeOrder.ts`.
   */
  readonly ofLeague?: 'addition' | 'change' | 'load'
  /** Names the data that a call loads. Replies to older calls for the same data are ignored. */
  readonly newestOf?: (params: NoInfer<Params>) => string | undefined
  /** Whether a call loads a list's next page. Replies with its earlier pages still count then. */
  readonly isNextPage?: (params: NoInfer<Params>) => boolean
}

const bodyOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'data' in error ? error.data : undefined

/**
 * Makes an asynchronous action. It dispatches the pending type at once, then the success type with
 * the reply or the failure type with the error. It resolves with whether it worked.
 */
export const asyncAction =
  <Params = void, Reply = unknown>(operation: AsyncOperation<Params, Reply>) =>
  (params: Params, manner: Manner = {}): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { types, call, withToken = true, toPayload, rejectsWith } = operation
    const filled = operation.newestOf?.(params)
    const { newerOutcome, own } = enterRun(
      getState,
      filled && `${types.success} ${filled}`,
      operation.isNextPage?.(params),
    )

    // A reply for a user who has signed out must not reach the next user.
    const owner = getUserId(getState().userState)
    const hasLeft = () => owner !== '' && getUserId(getState().userState) !== owner

    const tellFailure = (error: unknown) => {
      if (hasLeft()) return
      if (operation.failure === 'report' && !manner.quietly)
        dispatchFailureAction(dispatch, types.failure)(error)
      else if (operation.failure === 'silent') dispatch({ type: types.failure })
      else dispatch({ type: types.failure, payload: error })
    }

    const ask = async (context: Context) => {
      const send = () => call(params, context, manner)
      const { ofLeague } = operation
      if (!ofLeague) return { isOvertaken: false, reply: await send() }
      return changeOrderOf(getState, String(valueAt(params, 'leagueId')))[ofLeague](send)
    }

    const run = async () => {
      dispatch({ type: types.pending })
      try {
        const needsToken = typeof withToken === 'function' ? withToken(params) : withToken
        const userToken = needsToken ? await untilSignOut(QORAPIConfig.getAuthToken()) : undefined
        const context = { dispatch, getState, userToken }
        const { isOvertaken, reply: response } = await untilSignOut(ask(context))
        const newer = newerOutcome()
        if (newer) return newer
        if (hasLeft()) throw new Error('The user has signed out')
        const payload = toPayload ? toPayload(response, params) : { params, response }
        dispatch({ type: types.success, payload, ...(isOvertaken && { isOvertaken }) })
        if (isOvertaken) dispatch(reloadScreens())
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
