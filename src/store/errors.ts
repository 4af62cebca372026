import { valueAt } from '@/util/shapeRecord'

/** Error id → the backend's message. If the id names a field, the form shows the message there. */
export type ErrorMessages = Readonly<Record<string, string>>

interface WithErrors {
  readonly errors?: ErrorMessages | null | undefined
}

/** `errors` can also be a list of records, from version 3 of the API. `getErrors` skips those. */
interface WithMessages {
  readonly errors?: object | null | undefined
}

const messagesIn = ({ errors }: WithMessages): [id: string, message: string][] =>
  Object.entries(errors ?? {}).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string',
  )

/** The backend's error messages in order; empty if it gave no reason. */
export const serverMessages = (failure: unknown) => {
  const errors = valueAt(failure, 'data', 'errors')
  if (!Array.isArray(errors)) return []
  return errors.map((error: unknown) => ({
    id: String(valueAt(error, 'id') || valueAt(error, 'messageStringId') || ''),
    message: String(valueAt(error, 'message') ?? ''),
  }))
}

/** All messages as one text; `otherwise` if the backend gave no reason. */
export const serverText = (failure: unknown, otherwise: string) =>
  serverMessages(failure)
    .map(({ message }) => message)
    .join('\n') || otherwise

export const reduceErrors = (failure: unknown): ErrorMessages =>
  Object.fromEntries(serverMessages(failure).map(({ id, message }) => [id, message]))

/** Sets a slice's errors to the backend's messages. */
export const withErrors = <State extends WithErrors>(state: State, failure?: unknown): State => ({
  ...state,
  errors: reduceErrors(failure),
})

export const withoutErrors = <State extends WithErrors>(state: State): State => ({
  ...state,
  errors: null,
})

export const getError = ({ key, state }: { readonly key: string; readonly state: WithMessages }) =>
  messagesIn(state).find(([id]) => id === key)?.[1]

export const getErrors = ({
  excludeKeys = [],
  state,
}: {
  readonly excludeKeys?: readonly string[] | undefined
  readonly state: WithMessages
}) =>
  messagesIn(state)
    .filter(([key]) => !excludeKeys.includes(key))
    .map(([, message]) => message)

/** The error's message, or the thrown value as text. */
export const textOfError = (error: unknown) => String(valueAt(error, 'message') || error)
