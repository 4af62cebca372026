import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'

interface Reply {
  readonly status: number
  text?(): Promise<string>
}

const SUCCESSES = new Set([200, 201, 202, 204, 304])

/**
 * A reply of the identity platform as one record; it never rejects, so that callers tell a failure
 * by the record's fields. Give it `{ status: 503 }` when no reply came.
 */
export const asyncUnifiedResponse = async (reply: Reply | undefined): Promise<unknown> => {
  const status = reply?.status
  const text = await reply?.text?.().catch(() => undefined)
  const body = parseJson(text)
  if (status && SUCCESSES.has(status)) {
    return body === undefined ? { status, success: true, text: text ?? '' } : body
  }
  if (isRecord(body)) return { errorCode: status, ...body }
  return {
    error: true,
    errorCode: status,
    errorStatus: status,
    message: 'An unspecified error occurred',
  }
}
