import { recordsOf, valueAt } from '@/util/shapeRecord'
import { sendFromPage } from '../../site/sendFromPage'

type Members = Readonly<Record<string, unknown>>

/** Error code of the service → the form field with the mistake. */
const REFUSED_FIELDS: Members = { 403042: 'password', 403043: 'email', 403044: 'birthday' }

/** A refusal with a message that the page can show. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly field: string,
    /** The page was opened before the user's password changed. */
    readonly hasNewPassword: boolean,
  ) {
    super(message)
  }
}

const refusalIn = (answer: unknown) => {
  const faults = recordsOf(valueAt(answer, 'validationErrors')).map(([, fault]) => fault)
  const details = faults.map(({ message }) => message).join(' ') || valueAt(answer, 'errorDetails')
  // `fieldName` is a path such as "profile.firstName".
  const path = faults[0]?.fieldName ?? REFUSED_FIELDS[String(valueAt(answer, 'errorCode'))]
  return new Refusal(
    String(details ?? 'Something went wrong on our end. Please try again.'),
    String(path ?? '').replace(/.*\./, ''),
    valueAt(answer, 'hasNewPassword') === true,
  )
}

/** Asks the account service from its own pages. Rejects with a message that the page can show. */
export const createAccountService =
  (origin: string, apiKey: string | null) =>
  async (operation: string, members: Members, session = ''): Promise<unknown> => {
    const reply = await sendFromPage(`${origin}/accounts/${operation}`, {
      body: JSON.stringify({ apiKey, ...members }),
      headers: {
        'Content-Type': 'application/json',
        ...(session && { Authorization: `Bearer ${session}` }),
      },
      isMessage: operation === 'forgotPassword',
    })
    const answer = await reply.json().catch(() => null)
    if (reply.status === 200 && answer) return answer
    throw refusalIn(answer)
  }
