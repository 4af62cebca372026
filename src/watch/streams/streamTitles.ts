import {
  ALT_STREAM,
  BRIVIO_TITLE,
  HOST_NETWORK,
  SPANISH_BROADCAST,
  VEDOVA_STATS_TITLE,
  VEDOVA_VISION_TITLE,
} from './networks'
import type { StreamRecord } from './streamRecord'

/** Networks with alternate presentations of games, and their titles. */
const PRESENTATIONS = new Map<string | undefined, string>([
  [HOST_NETWORK.VEDOVA_STATS, VEDOVA_STATS_TITLE],
  [HOST_NETWORK.VEDOVA_VISION, VEDOVA_VISION_TITLE],
])

export const getPresentation = ({ hostNetwork }: Pick<StreamRecord, 'hostNetwork'>) =>
  PRESENTATIONS.get(hostNetwork)

/** `language` is one code or a list. */
const isSpanish = ({ language }: StreamRecord) =>
  (Array.isArray(language) || typeof language === 'string') && language.includes('es')

interface Titled {
  readonly awayTeam?: string | undefined
  readonly homeTeam?: string | undefined
  readonly stream: StreamRecord
  readonly title?: string | undefined
}

/** The title that distinguishes a stream from its game's main stream, which has none. */
export const getStreamTitle = ({ awayTeam, homeTeam, stream, title = '' }: Titled) => {
  if (stream.preGame) return title
  if (stream.brivio) return BRIVIO_TITLE
  if (!isSpanish(stream) && !stream.altStream) return ''
  const presentation = getPresentation(stream)
  const label = isSpanish(stream) ? SPANISH_BROADCAST : (presentation ?? ALT_STREAM)
  if (!awayTeam || !homeTeam) return label
  const game = `${awayTeam} at ${homeTeam}`
  return presentation ? `${game} with ${label}` : `${label} | ${game}`
}
