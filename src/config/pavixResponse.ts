import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'

interface Reply {
  readonly status: number
  text?(): Promise<string>
}

const SUCCESSES = new Set([200, 201, 202, 204, 304])

const UNAVAILABLE = { status: 503 }

/** Converts a reply of Pavix to one record. Never rejects: a failure shows in its fields. */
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

/** Like `asyncUnifiedResponse`, but if the request fails, the record has the error code 503. */
export const replyRecord = async (request: Promise<Reply>): Promise<unknown> => {
  try {
    return await asyncUnifiedResponse(await request)
  } catch (error) {
    // biome-ignore lint/suspicious/noConsole: the record doesn't say what failed
    console.log(`A service of the league gives no reply: ${error}`)
    return asyncUnifiedResponse(UNAVAILABLE)
  }
}
