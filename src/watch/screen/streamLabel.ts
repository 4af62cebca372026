import type { LiveStream } from '@/domain/liveVideo/types'
import type { GameToWatch } from '../channelChangerCard'
import { getPresentation, getStreamTitle } from '../streams/streamTitles'

/** What a stream of a game is called among the others. */
export const streamLabel = ({ awayTeam, homeTeam }: GameToWatch, stream: LiveStream) => {
  const [away, home] = [awayTeam.teamAbbr, homeTeam.teamAbbr]
  return getPresentation(stream) && away && home
    ? getStreamTitle({ awayTeam: away, homeTeam: home, stream: { ...stream, altStream: true } })
    : (stream.title ?? '')
}
