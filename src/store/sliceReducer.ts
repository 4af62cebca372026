import { objectEqualityCheck } from '@/util/memoize'
import { valueAt } from '@/util/shapeRecord'
import { appStateActions } from './actionTypes/appState'
import { type OperationOf, type OperationTypes, typesOfOperation } from './operationTypes'
import type { AppAction } from './types'

// `never` lets each handler declare its own payload type. A handler returns null to leave the slice
// unchanged, including its status.
type Handler<State> = (state: State, payload: never) => State | null

/** How an operation changes a slice. Each action's type also becomes the slice's status. */
interface Operation<State> {
  readonly pending?: Handler<State>
  readonly success?: Handler<State>
  readonly failure?: Handler<State>
  /** Required members of the payload. A success without them changes nothing. */
  readonly needs?: readonly string[]
  /** The success doesn't change the status. */
  readonly isQuiet?: boolean
  /** The field with the operation's status. Default: `status`. */
  readonly statusField?: keyof State & string
  /**
   * Requests can be cut off while the app is in the background. On its return, a pending status
   * becomes this type. Default: the failure type. Null keeps it pending.
   */
  readonly onReturn?: string | null
}

type TypedOperation<State> = Operation<State> & { readonly types: OperationTypes }

/** Gives each row the action types of its operation, from a table such as `userActions`. */
export const operations = <State, Table extends Readonly<Record<string, string>>>(
  table: Table,
  rows: { readonly [Name in OperationOf<Table> & string]?: Operation<State> },
): readonly TypedOperation<State>[] =>
  Object.entries<Operation<State> | undefined>(rows).map(([name, row]) => ({
    ...row,
    types: typesOfOperation(table, name),
  }))

interface SliceRules<State> {
  readonly initial: () => State
  /** A result of the function `operations`, or a list of several. */
  readonly operations?: readonly (TypedOperation<State> | readonly TypedOperation<State>[])[]
  /** Other action type → handler. The type also becomes the status. */
  readonly on?: Readonly<Record<string, Handler<State>>>
  /** Types that only change the status. */
  readonly statuses?: readonly string[]
  /** Type → the new status, if it isn't the type itself; null keeps the old one. */
  readonly becomes?: Readonly<Record<string, string | null>>
}

/** Wraps a handler: payloads without these members change nothing. */
export const needing =
  <State>(members: readonly string[], handle: Handler<State>): Handler<State> =>
  (state, payload) =>
    payload && members.every((member) => valueAt(payload, member)) ? handle(state, payload) : null

interface Change<State> {
  readonly handle: Handler<State>
  /** The new value of `statusField`; null keeps the old one. */
  readonly status: string | null
  readonly statusField: string
}

export const sliceReducer = <State extends { readonly status: string | null }>({
  initial,
  on = {},
  statuses = [],
  becomes = {},
  ...rules
}: SliceRules<State>) => {
  const rows = (rules.operations ?? []).flat()
  const same: Handler<State> = (state) => state
  const statusOf = (type: string) => (type in becomes ? (becomes[type] ?? null) : type)

  const changes = new Map<string, Change<State>>()
  const put = (type: string, handle = same, statusField = 'status', status = statusOf(type)) =>
    changes.set(type, { handle, status, statusField })

  for (const type of statuses) put(type)
  for (const [type, handle] of Object.entries(on)) put(type, handle)
  for (const { isQuiet, needs, statusField, success = same, types, ...row } of rows) {
    put(types.pending, row.pending, statusField)
    const handle = needs ? needing(needs, success) : success
    put(types.success, handle, statusField, isQuiet ? null : statusOf(types.success))
    put(types.failure, row.failure, statusField)
  }

  const waits = rows
    .filter(({ onReturn }) => onReturn !== null)
    .map(({ onReturn, statusField = 'status', types }) => ({
      pending: statusOf(types.pending),
      statusField,
      ended: onReturn ?? statusOf(types.failure),
    }))

  /** Replaces the first pending status when the app returns, as `onReturn` says. */
  const endWait = (state: State): State => {
    const wait = waits.find(({ pending, statusField }) => valueAt(state, statusField) === pending)
    return wait ? { ...state, [wait.statusField]: wait.ended } : state
  }

  const fold = (state: State, { isOvertaken, type, payload }: AppAction): State => {
    const change = changes.get(type)
    const next = isOvertaken ? state : change?.handle(state, payload as never)
    if (!change || !next) return state
    return change.status === null ? next : { ...next, [change.statusField]: change.status }
  }

  return (state: State = initial(), action: AppAction): State => {
    const next = action.type === appStateActions.FOREGROUND ? endWait(state) : fold(state, action)
    // Returns the same object if nothing changed, so that no screen is drawn again.
    return objectEqualityCheck(state, next) ? state : next
  }
}
