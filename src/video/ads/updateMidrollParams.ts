import { leagueApi, setting } from '@/config/environment/hosts'
import { httpRequest } from '@/platform/network/http'

/** Keeps the sessions of streams with ads in them. */
const ANVATO_SERVER = setting('STREAM_SERVER', leagueApi)

interface Update {
  readonly dfpPayload: Readonly<Record<string, string>>
  readonly sessionId: string
}

/** Tells a stream's session what it shows. Answers with the reply's status, if there is a reply. */
export const updateMidrollParams = async (update: Update): Promise<number | undefined> => {
  const session = encodeURIComponent(update.sessionId)
  const reply = await httpRequest(`${ANVATO_SERVER}/server/session/update?anvsid=${session}`, {
    // The service wants the whole text written so.
    body: encodeURIComponent(JSON.stringify({ dfp: update.dfpPayload })),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
    // Without it the stream goes on with the ads of its last program.
  }).catch(() => undefined)
  return reply?.status
}
