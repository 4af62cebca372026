import type { LiveStream, LiveVideoState } from '@/domain/liveVideo/types'
import type { WeekGame } from '@/domain/qor/types'
import { leagueNow } from '@/util/leagueTime'
import { BROADCAST } from '@/video/broadcast'
import { isOnAir } from '../onAir'

type Catalogue = Pick<LiveVideoState, 'liveStreams'>

// Streams without a start time count as started.
const LONG_AGO = { startTime: new Date(0).toISOString() }

/** The live streams, in the catalogue's order. */
export const getLiveStreams = ({ liveStreams = [] }: Catalogue, now = leagueNow()) =>
  liveStreams.filter((stream) => isOnAir({ ...LONG_AGO, ...stream }, now))

interface AtTime {
  readonly currentTime: number
  readonly liveStreams: readonly LiveStream[]
}

/** The Brivio channel, while it is live. */
export const getLiveBrivioStream = ({ currentTime, liveStreams }: AtTime) => {
  const stream = liveStreams.find(
    (candidate) =>
      candidate.hostNetwork === BROADCAST.BRIVIO.ABBR_NAME && isOnAir(candidate, currentTime),
  )
  return stream ? { stream } : null
}

interface Offer {
  readonly games: readonly WeekGame[]
  readonly liveStreams: readonly LiveStream[]
}

/** The streams of these games, each with its game. */
export const mapGamesToEligibleStreams = ({ games, liveStreams }: Offer) =>
  liveStreams.flatMap((stream) => {
    const game = games.find(({ id }) => id === stream.gameId)
    return game ? [{ game, stream }] : []
  })
