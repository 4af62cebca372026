import { type HttpReply, NETWORK_FAILURE } from '@/platform/network/http'

/** Answers each of these addresses with its text; all others are unreachable. */
export const answering =
  (answers: Readonly<Record<string, string>>) =>
  async (url: string): Promise<HttpReply> => {
    const text = answers[url]
    if (text === undefined) throw new Error(NETWORK_FAILURE)
    return {
      headers: { get: () => null },
      json: async () => JSON.parse(text),
      status: 200,
      text: async () => text,
      url,
    }
  }
