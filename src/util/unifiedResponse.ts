import { isRecord } from './values'

interface Reply {
  readonly status: number
  text(): Promise<string>
}

const SUCCESSES = new Set([200, 202, 204, 304])

const jsonOf = async (reply: Reply): Promise<unknown> => {
  try {
    return JSON.parse(await reply.text())
  } catch {
    return undefined
  }
}

/**
 * Converts a reply to one object: the body of a success, or the fields of an error. The status is
 * the `errorCode` unless the body has another. Never rejects.
 */
export const asyncUnifiedResponse = async (reply: Reply | undefined): Promise<unknown> => {
  const status = reply?.status
  const body = reply && (await jsonOf(reply))
  if (status && SUCCESSES.has(status)) return body === undefined ? { status, success: true } : body
  if (isRecord(body)) {
    return { errorCode: status, ...body, message: body.message || body.errorMessage }
  }
  return {
    error: true,
    errorCode: status,
    errorStatus: status,
    message: 'An unspecified error occurred',
  }
}
