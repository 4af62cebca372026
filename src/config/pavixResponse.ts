import { isRecord } from '@/util/values'

interface Reply {
  readonly status: number
  text?(): Promise<string>
}

const SUCCESSES = new Set([200, 201, 202, 204, 304])

const parseJson = (text: string | undefined): { readonly value: unknown } | undefined => {
  try {
    return text === undefined ? undefined : { value: JSON.parse(text) }
  } catch {
    return undefined
  }
}

/**
 * A reply of the identity platform as one record; it never rejects, so that callers tell a failure
 * by the record's fields. Give it `{ status: 503 }` when no reply came.
 */
export const asyncUnifiedResponse = async (reply: Reply | undefined): Promise<unknown> => {
  const status = reply?.status
  const text = await reply?.text?.().catch(() => undefined)
  const body = parseJson(text)
  if (status && SUCCESSES.has(status)) {
    return body ? body.value : { status, success: true, text: text ?? '' }
  }
  if (isRecord(body?.value)) return { errorCode: status, ...body.value }
  return {
    error: true,
    errorCode: status,
    errorStatus: status,
    message: 'An unspecified error occurred',
  }
}
