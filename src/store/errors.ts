import { type ReplyRecord, valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

/** Error id → the backend's message. If the id names a field, the form shows the message there. */
export type ErrorMessages = Readonly<Record<string, string>>

/** A slice keeps the backend's errors by id, or as the list that version 3 of the API sends. */
export interface WithMessages {
  readonly errors?: object | null | undefined
}

const messagesOf = (errors: unknown) => {
  if (!Array.isArray(errors)) return []
  return errors.map((error: unknown) => ({
    id: String(valueAt(error, 'id') || valueAt(error, 'messageStringId') || ''),
    message: String(valueAt(error, 'message') ?? ''),
  }))
}

const messagesIn = ({ errors }: WithMessages) =>
  Array.isArray(errors)
    ? messagesOf(errors)
    : Object.entries(errors ?? {}).map(([id, message]) => ({ id, message: String(message) }))

/** The backend's error messages in order; empty if it gave no reason. */
export const serverMessages = (failure: unknown) => messagesOf(valueAt(failure, 'data', 'errors'))

/** All messages as one text; `otherwise` if the backend gave no reason. */
export const serverText = (failure: unknown, otherwise: string) =>
  serverMessages(failure)
    .map(({ message }) => message)
    .join('\n') || otherwise

export const reduceErrors = (failure: unknown): ErrorMessages =>
  Object.fromEntries(serverMessages(failure).map(({ id, message }) => [id, message]))

/** Sets a slice's errors to the backend's messages by id. */
export const withErrors = <State extends WithMessages>(
  state: State,
  failure?: unknown,
): Omit<State, 'errors'> & { readonly errors: ErrorMessages } => ({
  ...state,
  errors: reduceErrors(failure),
})

/** Sets a slice's errors to the list that version 3 of the API has sent. */
export const withErrorList = <State extends WithMessages>(
  state: State,
  failure?: unknown,
): Omit<State, 'errors'> & { readonly errors: readonly ReplyRecord[] | undefined } => {
  const errors = valueAt(failure, 'data', 'errors')
  return { ...state, errors: Array.isArray(errors) ? errors.filter(isRecord) : undefined }
}

export const withoutErrors = <State extends WithMessages>(state: State): State => ({
  ...state,
  errors: null,
})

export const getError = ({ key, state }: { readonly key: string; readonly state: WithMessages }) =>
  messagesIn(state).find(({ id }) => id === key)?.message

export const getErrors = ({
  excludeKeys = [],
  state,
}: {
  readonly excludeKeys?: readonly string[] | undefined
  readonly state: WithMessages
}) =>
  messagesIn(state)
    .filter(({ id }) => !excludeKeys.includes(id))
    .map(({ message }) => message)

/** The error's message, or the thrown value as text. */
export const textOfError = (error: unknown) => String(valueAt(error, 'message') || error)
