import { leagueApi, setting } from '@/config/environment/hosts'
import { httpRequest } from '@/platform/network/http'
import type { VideoAnalytics } from '../analytics/videoAnalytics'
import { PROGRAM_BOUNDARY_OPTIONS } from '../broadcast'
import type { Program } from '../player/programs'
import type { ResolvedVideo } from '../videoItem'

const { BROADCAST_AIRING_TYPE, GAME_CATEGORY } = PROGRAM_BOUNDARY_OPTIONS

/** Puts the ads into live streams. */
const streamServer = setting('STREAM_SERVER', leagueApi)

interface OnAir {
  readonly analytics?: VideoAnalytics | undefined
  readonly program: Program
  readonly video: ResolvedVideo
}

const isLeagueNetwork = ({ callSign, hostNetwork, networks }: ResolvedVideo) =>
  callSign?.startsWith('QORN') ||
  networks?.[0] === 'QRON' ||
  (hostNetwork === 'QORN' && networks?.length === 1)

const isTnfEvent = ({ broadcastAiringType, gameCategory }: Program) =>
  gameCategory === GAME_CATEGORY.TNF && broadcastAiringType === BROADCAST_AIRING_TYPE.LIVE

/** Under which name the ad service sells the breaks of what is on air. */
export const getStreamName = ({ analytics, program, video }: OnAir): string | undefined => {
  if (isLeagueNetwork(video)) return isTnfEvent(program) ? '/qorn' : '/qorn247'
  return program.gameId || analytics?.gameId ? '/qorn' : undefined
}

/** Has a live stream show the ads of its present program, if it shows any. */
export const tellProgram = async (onAir: OnAir): Promise<void> => {
  const { sessionId } = onAir.video
  const name = getStreamName(onAir)
  if (!sessionId || !name) return
  const session = encodeURIComponent(sessionId)
  await httpRequest(`${streamServer}/server/session/update?anvsid=${session}`, {
    body: encodeURIComponent(JSON.stringify({ dfp: { dfp_ad_video: name } })),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
    // Without it the stream goes on with the ads of its last program.
  }).catch(() => undefined)
}
