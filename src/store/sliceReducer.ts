import { type OperationOf, type OperationTypes, typesOfOperation } from '@/util/actionTypes'
import { objectEqualityCheck } from '@/util/memoize'
import { valueAt } from '@/util/shapeRecord'
import { appStateActions } from './actionTypes/appState'
import type { AppAction } from './types'

// A handler names the payload that its action's creator gives; `never` lets each name its own.
// Where the payload lacks what it should bring, null leaves the slice as it was, status included.
type Handler<State> = (state: State, payload: never) => State | null

/** What an operation changes in a slice, beside the status, which becomes each of its types. */
interface Operation<State> {
  readonly pending?: Handler<State>
  readonly success?: Handler<State>
  readonly failure?: Handler<State>
  /** Members of the payload without which a success tells nothing, and so changes nothing. */
  readonly needs?: readonly string[]
  /** The success leaves the status to the operations that a screen waits for. */
  readonly isQuiet?: boolean
  /** The field that tells how the operation stands, where the slice's status doesn't. */
  readonly statusField?: keyof State & string
  /**
   * A request cut off by the background must not leave its screen waiting: on the return to the
   * foreground a pending status becomes the failure, or what this names; null keeps it.
   */
  readonly onReturn?: string | null
}

type TypedOperation<State> = Operation<State> & { readonly types: OperationTypes }

/** An area's operations, by the names that its table of action types gives them. */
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
  /** Those of one area, or a list of several areas'. */
  readonly operations?: readonly (TypedOperation<State> | readonly TypedOperation<State>[])[]
  /** Any other action type → the new slice. The status becomes the type by itself. */
  readonly on?: Readonly<Record<string, Handler<State>>>
  /** Types that change nothing but the status. */
  readonly statuses?: readonly string[]
  /** Where the status doesn't become the type: what it becomes, or null to leave it. */
  readonly becomes?: Readonly<Record<string, string | null>>
}

/** A handler for payloads that have all of these members; any other changes nothing. */
export const needing =
  <State>(members: readonly string[], handle: Handler<State>): Handler<State> =>
  (state, payload) =>
    payload && members.every((member) => valueAt(payload, member)) ? handle(state, payload) : null

interface Change<State> {
  readonly handle: Handler<State>
  /** What the field becomes that tells of it; null leaves it. */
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

  /** One wait ends at a return to the foreground, the first in the order of the rows. */
  const endWait = (state: State): State => {
    const wait = waits.find(({ pending, statusField }) => valueAt(state, statusField) === pending)
    return wait ? { ...state, [wait.statusField]: wait.ended } : state
  }

  const fold = (state: State, { type, payload }: AppAction): State => {
    const change = changes.get(type)
    const next = change?.handle(state, payload as never)
    if (!change || !next) return state
    return change.status === null ? next : { ...next, [change.statusField]: change.status }
  }

  return (state: State = initial(), action: AppAction): State => {
    const next = action.type === appStateActions.FOREGROUND ? endWait(state) : fold(state, action)
    // The very same slice when nothing changed, so that no screen draws again.
    return objectEqualityCheck(state, next) ? state : next
  }
}
