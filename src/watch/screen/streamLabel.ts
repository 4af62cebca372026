import type { LiveStream } from '@/domain/liveVideo/types'
import type { GameToWatch } from '../channelChangerCard'
import { HOST_NETWORK, VEDOVA_STATS_TITLE, VEDOVA_VISION_TITLE } from '../streams/networks'

/** The presentations of a game that have no title of their own. */
const PRESENTATIONS: Readonly<Record<string, string>> = {
  [HOST_NETWORK.VEDOVA_STATS]: VEDOVA_STATS_TITLE,
  [HOST_NETWORK.VEDOVA_VISION]: VEDOVA_VISION_TITLE,
}

/** What a stream of a game is called among the others. */
export const streamLabel = ({ awayTeam, homeTeam }: GameToWatch, stream: LiveStream) => {
  const presentation = PRESENTATIONS[stream.hostNetwork ?? '']
  const [away, home] = [awayTeam.teamAbbr, homeTeam.teamAbbr]
  return presentation && away && home
    ? `${away} at ${home} with ${presentation}`
    : (stream.title ?? '')
}
