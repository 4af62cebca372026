import { HostNetworkEnum } from '@/api/gateway/live/streamConstants'
import { parseDate } from '@/util/dates'
import type { StreamRecord } from '@/watch/streams/streamRecord'

/** A number for each network; the lowest comes first. 0 counts as no number. */
export type NetworkOrder = Readonly<Record<string, number>>

type Placed = Pick<StreamRecord, 'hostNetwork' | 'startTime'>

/** Networks without a number get the QOR Network's minus 1, or -1 if that has none. */
const byNetworkAndStart = (order: NetworkOrder) => {
  const league = order[HostNetworkEnum.QORN]
  const unlisted = league ? league - 1 : -1
  const numberOf = ({ hostNetwork = '' }: Placed) => order[hostNetwork] || unlisted
  const startOf = ({ startTime }: Placed) => parseDate(startTime)?.getTime() ?? 0
  return (one: Placed, other: Placed) =>
    numberOf(one) - numberOf(other) || startOf(one) - startOf(other)
}

interface Ordered<Stream> {
  readonly liveStreams: readonly Stream[]
  readonly sortOrder?: NetworkOrder | undefined
}

/** Sorts streams by their networks' numbers, and those with equal numbers by start time. */
export const sortStreamsByNetworks = <Stream extends Placed>({
  liveStreams,
  sortOrder,
}: Ordered<Stream>): readonly Stream[] =>
  sortOrder ? [...liveStreams].sort(byNetworkAndStart(sortOrder)) : liveStreams

/** Like `sortStreamsByNetworks`, for records with the stream in `mediaObject`. */
export const sortLiveStreamsByNetworks = <Entry extends { readonly mediaObject: Placed }>({
  liveStreams,
  sortOrder,
}: Ordered<Entry>): readonly Entry[] => {
  if (!sortOrder) return liveStreams
  const compare = byNetworkAndStart(sortOrder)
  return [...liveStreams].sort((one, other) => compare(one.mediaObject, other.mediaObject))
}
