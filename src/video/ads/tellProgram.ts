import { HostNetworkEnum } from '@/api/gateway/live/streamConstants'
import type { VideoAnalytics } from '../analytics/videoAnalytics'
import { PROGRAM_BOUNDARY_OPTIONS } from '../broadcast'
import type { Program } from '../player/programs'
import type { ResolvedVideo } from '../videoItem'
import { updateMidrollParams } from './updateMidrollParams'

const { BROADCAST_AIRING_TYPE, GAME_CATEGORY } = PROGRAM_BOUNDARY_OPTIONS

interface OnAir {
  readonly analytics?: VideoAnalytics | undefined
  readonly program: Program
  readonly video: ResolvedVideo
}

const isLeagueNetwork = ({ callSign, hostNetwork, networks }: ResolvedVideo) =>
  callSign?.startsWith(HostNetworkEnum.QORN) ||
  networks?.[0] === 'QRON' ||
  (hostNetwork === HostNetworkEnum.QORN && networks?.length === 1)

const isTnfEvent = ({ broadcastAiringType, gameCategory }: Program) =>
  gameCategory === GAME_CATEGORY.TNF && broadcastAiringType === BROADCAST_AIRING_TYPE.LIVE

/** The name under which the ad service sells the ad breaks of the current program. */
export const getStreamName = ({ analytics, program, video }: OnAir): string | undefined => {
  if (isLeagueNetwork(video)) return isTnfEvent(program) ? '/qorn' : '/qorn247'
  return video.eliasId || program.gameId || analytics?.gameId ? '/qorn' : undefined
}

/** Tells live streams with ads in them which program is on, so that the ads match it. */
export class ProgramTeller {
  private told = ''

  async tell(onAir: OnAir): Promise<void> {
    const { sessionId } = onAir.video
    const name = getStreamName(onAir)
    const news = `${sessionId} ${name}`
    if (!sessionId || !name || news === this.told) return
    this.told = news
    await updateMidrollParams({ dfpPayload: { dfp_ad_video: name }, sessionId })
  }
}
