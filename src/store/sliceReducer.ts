import { type OperationOf, operationTypes } from '@/util/actionTypes'
import { objectEqualityCheck } from '@/util/memoize'
import { appStateActions } from './actionTypes/appState'
import type { AppAction } from './types'

// A handler names the payload that its action's creator gives; `never` lets each name its own.
// Where the payload lacks what it should bring, null leaves the slice as it was, status included.
type Handler<State> = (state: State, payload: never) => State | null

interface SliceRules<State> {
  readonly initial: () => State
  /** Action type → the new slice. The slice's status becomes the type by itself. */
  readonly on: Readonly<Record<string, Handler<State>>>
  /** Types that change nothing but the status. */
  readonly statuses?: readonly string[]
  /** Where the status doesn't become the type: what it becomes, or null to leave it. */
  readonly becomes?: Readonly<Record<string, string | null>>
  /** Statuses that a return to the foreground changes, and what they become. */
  readonly foreground?: Readonly<Record<string, string>>
}

export const sliceReducer = <State extends { readonly status: string | null }>({
  initial,
  on,
  statuses = [],
  becomes = {},
  foreground = {},
}: SliceRules<State>) => {
  const onlyStatus = new Set(statuses)

  const fold = (state: State, { type, payload }: AppAction): State => {
    const handle = Object.hasOwn(on, type) ? on[type] : undefined
    if (!handle && !onlyStatus.has(type)) return state
    const next = handle ? handle(state, payload as never) : state
    const status = Object.hasOwn(becomes, type) ? (becomes[type] ?? state.status) : type
    return next ? { ...next, status } : state
  }

  return (state: State = initial(), action: AppAction): State => {
    const next =
      action.type === appStateActions.FOREGROUND
        ? { ...state, status: foreground[state.status ?? ''] ?? state.status }
        : fold(state, action)
    // The very same slice when nothing changed, so that no screen draws again.
    return objectEqualityCheck(state, next) ? state : next
  }
}

/**
 * A request cut off by the background must not leave its screen waiting: each pending status
 * becomes the matching failure, or `becomes` where the slice is to load again.
 */
export const pendingOnForeground = <Table extends Readonly<Record<string, string>>>(
  table: Table,
  operations: readonly (OperationOf<Table> & string)[],
  becomes?: string,
): Readonly<Record<string, string>> =>
  Object.fromEntries(
    operations.map((operation) => {
      const { pending, failure } = operationTypes(table, operation)
      return [pending, becomes ?? failure]
    }),
  )
