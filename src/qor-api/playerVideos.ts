/*
 * Asks the content service for videos with the filters that the caller gives, and hands back the
 * parsed reply unchecked, hence `unknown`. Any status outside 200 to 299 rejects.
 */
import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { httpRequest } from '@/platform/http'
import { doesExist } from '@/util/values'

export interface VideoQuery {
  readonly clipType?: string | undefined
  /** The player's id in the whole real league. */
  readonly personId?: string | undefined
  readonly season?: number | undefined
  readonly seasonType?: 'PRE' | 'REG' | 'POST' | undefined
  readonly week?: number | string | undefined
  readonly limit?: number | undefined
  readonly offset?: number | undefined
}

/** A page of the league's videos of players. */
export const readPlayerVideos = async (
  query: VideoQuery,
  token: AuthToken | undefined,
): Promise<unknown> => {
  if (!QORAPIConfig.baseUrl) throw new Error('Not Configured')
  // `String` would turn undefined into the text "undefined", so values have to pass `doesExist`
  // first. Season 2031 and week 3 become `season=2031&week=3`.
  const given = Object.entries(query).filter(([, value]) => doesExist(value))
  const search = new URLSearchParams(given.map(([name, value]) => [name, String(value)]))
  const reply = await httpRequest(`${QORAPIConfig.baseUrl}/content/v1/videos?${search}`, {
    headers: { Authorization: `Bearer ${token?.accessToken ?? ''}` },
  })
  // The upper bound is exclusive: 299 is still parsed, 300 throws.
  if (reply.status >= 200 && reply.status < 300) return reply.json()
  throw new Error(`Videos: the server answered with status ${reply.status}`)
}
