export interface HttpReply {
  readonly status: number
  readonly url: string
  readonly headers: { get(name: string): string | null }
  text(): Promise<string>
  json(): Promise<unknown>
}

export interface HttpRequest {
  readonly method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE' | 'HEAD'
  readonly headers?: Record<string, string>
  readonly body?: string | FormData | undefined
  readonly credentials?: 'omit' | 'include'
  /** In milliseconds, until the whole reply is there. */
  readonly timeout?: number
}

export const NETWORK_FAILURE = 'Network request failed'

// Users read it where a failure is told in full, such as at start-up.
const UNREADABLE = 'The server sent an answer that can’t be read. Please try again later.'

// Android sets no limit of its own, and a bad network can swallow a request without a word.
const TIME_LIMIT = 30000

const readJson = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch (cause) {
    throw new SyntaxError(UNREADABLE, { cause })
  }
}

/** Answers with the reply whatever its status; without a whole reply it rejects. */
export const httpRequest = async (
  url: string,
  { body, timeout = TIME_LIMIT, ...request }: HttpRequest = {},
): Promise<HttpReply> => {
  const limit = new AbortController()
  const timer = setTimeout(() => limit.abort(), timeout)
  try {
    const reply = await fetch(url, { ...request, body: body ?? null, signal: limit.signal })
    const text = await reply.text()
    return {
      status: reply.status,
      url: reply.url || url,
      headers: reply.headers,
      text: async () => text,
      json: async () => readJson(text),
    }
  } catch (cause) {
    throw new Error(NETWORK_FAILURE, { cause })
  } finally {
    clearTimeout(timer)
  }
}
