import type { LiveStream } from '@/domain/liveVideo/types'
import { BROADCAST } from '@/video/broadcast'
import { airingOf } from '../onAir'

const QOR_CHANNEL = 'QOR Channel'

/** The first show that isn't over; the next one counts as current between two. */
const firstUnended = (shows: readonly LiveStream[], now: number) =>
  shows.find((show) => airingOf(show).end > now)

/** A channel's show, as a playlist takes it. */
const asCurrentShow = (mediaObject: LiveStream, title: string): LiveStream => ({
  ...mediaObject,
  id: mediaObject.mcpObjectId,
  mcpID: mediaObject.mcpObjectId,
  mediaObject,
  posterImage: mediaObject.preferredImage,
  title,
})

/** What the league's channel shows. */
export const currentChannelShow = (shows: readonly LiveStream[], now: number, staging: boolean) => {
  const show = firstUnended(shows, now)
  return show && { ...asCurrentShow(show, QOR_CHANNEL), hostNetwork: staging ? 'QORDR2' : 'QORDC1' }
}

/** What the league's network shows in the user's market, where that is known. */
export const currentNetworkShow = (
  shows: readonly LiveStream[],
  now: number,
  dmaCode: string | undefined,
) => {
  const { ABBR_NAME, NAME } = BROADCAST.QOR_NETWORK
  const isShownHere = ({ dmaCodes, networks }: LiveStream) =>
    networks?.includes(ABBR_NAME) && (!(Number(dmaCode) > 0) || dmaCodes?.includes(dmaCode ?? ''))
  const show = firstUnended(shows.filter(isShownHere), now)
  return show && asCurrentShow(show, NAME)
}

/** The whip-around channel's airing, which counts to its last moment. */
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
