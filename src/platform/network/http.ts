import { learnMemory, sendChange } from './sendChange'
import { sendRequest } from './sendRequest'

export interface HttpReply {
  readonly status: number
  readonly url: string
  readonly headers: { get(name: string): string | null }
  text(): Promise<string>
  json(): Promise<unknown>
  /** The bytes of a body that isn't text, such as a picture. */
  readonly blob?: (() => Promise<Blob>) | undefined
}

export interface HttpRequest {
  readonly method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE' | 'HEAD'
  readonly headers?: Record<string, string>
  readonly body?: string | Blob | FormData | URLSearchParams | undefined
  readonly credentials?: 'omit' | 'include'
  /** The request changes nothing on the server, so it can be sent again if it gets lost. */
  readonly isLoad?: boolean
  /** The request changes something, and must do so only once, however often it gets lost. */
  readonly isChange?: boolean
  /** The change is a message to other people, which no later change takes back. */
  readonly isMessage?: boolean
  /** The id of the user who makes the change. The same one by another user is a new change. */
  readonly sender?: string | undefined
  /** In ms, for the whole reply. */
  readonly timeout?: number
}

export const NETWORK_FAILURE = 'Network request failed'

// Users see this text if start-up fails, for example.
const UNREADABLE = 'Something went wrong on our end. Please try again later.'

// In ms. Android has no limit of its own, and on a bad network a request may never get an answer.
const TIME_LIMIT = 30000

/**
 * Parses a body. JSON that is cut off throws at once. Other text, such as an HTML page, throws only
 * when its JSON is read.
 */
const jsonIn = (text: string): (() => unknown) => {
  try {
    const value: unknown = JSON.parse(text)
    return () => value
  } catch (cause) {
    // When the connection breaks, Android returns the part so far as if it were the whole body.
    if (/^\s*[[{]/.test(text)) throw cause
    return () => {
      throw new SyntaxError(UNREADABLE, { cause })
    }
  }
}

const isText = ({ headers }: Response) =>
  /^$|^text|json|xml|javascript|mpegurl|urlencoded/.test(headers.get('Content-Type') ?? '')

const sendOnce = async (
  url: string,
  { body, isLoad = false, timeout = TIME_LIMIT, ...request }: HttpRequest,
): Promise<HttpReply> => {
  const limit = new AbortController()
  const timer = setTimeout(() => limit.abort(), timeout)
  try {
    const whole = { ...request, body: body ?? null, signal: limit.signal }
    const reply = await sendRequest(url, whole, isLoad)
    // Text would lose some of these bytes, and a body can only be read once.
    const bytes = isText(reply) ? undefined : reply.clone()
    const text = await reply.text()
    if (limit.signal.aborted) throw new Error('The reply took too long')
    const json = jsonIn(text)
    const read = {
      status: reply.status,
      url: reply.url || url,
      headers: reply.headers,
      text: async () => text,
      json: async () => json(),
      blob: bytes && (() => bytes.blob()),
    }
    learnMemory(read)
    return read
  } catch (cause) {
    throw new Error(NETWORK_FAILURE, { cause })
  } finally {
    clearTimeout(timer)
  }
}

/** Resolves with the reply, whatever its status. Rejects without a complete reply. */
export const httpRequest = (
  url: string,
  { isChange = false, ...request }: HttpRequest = {},
): Promise<HttpReply> => (isChange ? sendChange(url, request, sendOnce) : sendOnce(url, request))
