import { leagueApi, setting } from '@/config/environment/hosts'
import { httpRequest } from '@/platform/network/http'

/** The server that holds the sessions of streams with ads in them. */
const ANVATO_SERVER = setting('STREAM_SERVER', leagueApi)

interface Update {
  readonly dfpPayload: Readonly<Record<string, string>>
  readonly sessionId: string
}

/**
 * Tells a stream's session which program is on. Returns the reply's status, if there is a reply.
 */
export const updateMidrollParams = async (update: Update): Promise<number | undefined> => {
  const session = encodeURIComponent(update.sessionId)
  const reply = await httpRequest(`${ANVATO_SERVER}/server/session/update?anvsid=${session}`, {
    // The service expects the whole JSON text to be URL-encoded.
    body: encodeURIComponent(JSON.stringify({ dfp: update.dfpPayload })),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
    // If this fails, the stream keeps showing the ads of the previous program.
  }).catch(() => undefined)
  return reply?.status
}
