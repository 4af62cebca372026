import type { AuthToken } from '@/auth/authToken'
import type { LiveStream } from '@/domain/liveVideo/types'
import { parseDate } from '@/util/dates'
import { leagueNow } from '@/util/leagueTime'
import { formattedTime } from '@/util/localTime'
import { BROADCAST, HostNetwork } from '@/video/broadcast'
import { airingOf } from '../onAir'

const QOR_CHANNEL = 'QOR Channel'

/** Whether a show is running or still to come. */
export const validProgram = (show: LiveStream, now = leagueNow()) => airingOf(show).end > now

/** The rows of a schedule. */
export const shapeScheduleData = (shows: readonly LiveStream[]) =>
  shows.map(({ description, endTime, mcpObjectId, preferredImage, startTime, title }) => {
    const start = parseDate(startTime)
    return {
      description,
      endTime,
      headlineTitle: title,
      id: String(mcpObjectId),
      preferredImage,
      /** The show's start time. */
      seriesTitle: start ? formattedTime({ date: start, showTimeZone: false }) : '',
      startTime,
    }
  })

/** A channel's show as an item of the list of live streams. */
const asCurrentShow = (mediaObject: LiveStream, title: string): LiveStream => ({
  ...mediaObject,
  id: mediaObject.mcpObjectId,
  mcpID: mediaObject.mcpObjectId,
  mediaObject,
  posterImage: mediaObject.preferredImage,
  title,
})

interface ChannelShows {
  readonly now?: number
  readonly shows?: readonly LiveStream[]
  readonly staging?: boolean
}

/** The QOR Channel's current or next show, and the schedule that begins with it. */
export const filterChannelSchedule = ({ now, shows = [], staging }: ChannelShows) => {
  const ahead = shows.filter((show) => validProgram(show, now))
  const hostNetwork = staging ? HostNetwork.QORDR2 : HostNetwork.QORDC1
  return {
    currentShow: ahead[0] && { ...asCurrentShow(ahead[0], QOR_CHANNEL), hostNetwork },
    schedule: shapeScheduleData(ahead),
  }
}

interface NetworkShows {
  /** The user's token; its `dmaCode` names the user's market, if known. */
  readonly authToken: Pick<AuthToken, 'dmaCode'> | undefined
  readonly now?: number
  readonly shows: readonly LiveStream[]
  /** Length of the schedule, in ms. */
  readonly timeRange?: number | undefined
}

/**
 * The QOR Network's current or next show in the user's market, and the schedule that begins with
 * it.
 */
export const filterNetworkSchedule = (wanted: NetworkShows) => {
  const { authToken, now = leagueNow(), shows, timeRange = Number.POSITIVE_INFINITY } = wanted
  const { ABBR_NAME, NAME } = BROADCAST.QOR_NETWORK
  const { dmaCode = '' } = authToken ?? {}
  const isShownHere = ({ dmaCodes, networks }: LiveStream) =>
    networks?.includes(ABBR_NAME) && (!(Number(dmaCode) > 0) || dmaCodes?.includes(dmaCode))
  const ahead = shows.filter(
    (show) => isShownHere(show) && validProgram(show, now) && airingOf(show).end < now + timeRange,
  )
  return {
    currentShow: ahead[0] && asCurrentShow(ahead[0], NAME),
    schedule: shapeScheduleData(ahead),
  }
}

/** The Brivio channel's airing at `now`. At its exact end time, an airing still counts. */
export const currentBrivioAiring = (airings: readonly LiveStream[], now: number) => {
  const airing = airings.find((candidate) => {
    const { end, start } = airingOf(candidate)
    return start <= now && now <= end
  })
  return (
    airing && {
      ...airing,
      id: airing.mcpObjectId,
      mcpID: airing.mcpPlaybackId,
      posterImage: airing.preferredImage,
    }
  )
}
