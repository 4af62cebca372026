import { valueAt } from '@/util/shapeRecord'

/** The backend's messages by error id, as forms show them beside the field of the same name. */
export type ErrorMessages = Readonly<Record<string, string>>

interface WithErrors {
  readonly errors?: ErrorMessages | null | undefined
}

/** Version 3 answers with a list, which its own screens tell; here it counts as nothing said. */
interface WithMessages {
  readonly errors?: object | null | undefined
}

const messagesIn = ({ errors }: WithMessages): [id: string, message: string][] =>
  Object.entries(errors ?? {}).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string',
  )

/** What the backend said of a failure, in its order; nothing where it gave no reason. */
export const serverMessages = (failure: unknown) => {
  const errors = valueAt(failure, 'data', 'errors')
  if (!Array.isArray(errors)) return []
  return errors.map((error: unknown) => ({
    id: String(valueAt(error, 'id') || valueAt(error, 'messageStringId') || ''),
    message: String(valueAt(error, 'message') ?? ''),
  }))
}

/** The same as one text; `otherwise` where the backend gave no reason. */
export const serverText = (failure: unknown, otherwise: string) =>
  serverMessages(failure)
    .map(({ message }) => message)
    .join('\n') || otherwise

export const reduceErrors = (failure: unknown): ErrorMessages =>
  Object.fromEntries(serverMessages(failure).map(({ id, message }) => [id, message]))

/** A slice after a failure: it keeps all that it held, and the backend's messages. */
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

/** What a slice keeps of an error: its message, or whatever was thrown, as text. */
export const textOfError = (error: unknown) => String(valueAt(error, 'message') || error)
