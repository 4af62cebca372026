import { FORCE_BX_OBJECT } from '@/forOtherApps/watch/streamConstants'
import { MINUTE } from '@/util/durations'
import { range } from '@/util/values'
import { type Airing, showPicture } from './airing'

/** A stream without end, whose shows follow each other without gaps. */
interface Channel extends Pick<Airing, 'contentType' | 'isForCustomers' | 'network'> {
  /** The play service accepts each of these ids. The schedule uses the first one. */
  readonly ids: readonly [string, ...string[]]
  readonly showTime: number
  readonly shows: readonly (readonly [title: string, description: string])[]
}

/** QOR's television network, for customers of TV providers. */
export const NETWORK: Channel = {
  contentType: 'SERIES',
  ids: ['qorn01'],
  isForCustomers: true,
  network: 'QORN',
  shows: [
    ['The Morning Huddle', 'Last night’s news and what it means for the weekend'],
    ['Thirty-Two Towns', 'Visit a club, its stadium and its neighborhood'],
    ['Chalk and Grass', 'Coaches draw up a play, and players run it'],
    ['The Long Way Home', 'One player’s journey from first field to the pros'],
  ],
  showTime: 30 * MINUTE,
}

/** The QOR Channel, which is free. */
export const LEAGUE_CHANNEL: Channel = {
  contentType: 'SERIES',
  ids: ['qordc01'],
  isForCustomers: false,
  network: 'QORDC1',
  shows: [
    ['The Waiver Wire Morning Show', 'Free agents to add before someone else does'],
    ['Start, Sit, Regret', 'Three tough calls for your lineup'],
  ],
  showTime: 30 * MINUTE,
}

/**
 * Brivio, which switches between the games. The schedule lists it only on Sunday afternoons, but
 * its stream never stops.
 */
export const WHIP_AROUND: Channel = {
  contentType: 'SPORTSNON-EVENT',
  ids: [FORCE_BX_OBJECT.mcpID, FORCE_BX_OBJECT.externalId],
  isForCustomers: false,
  network: FORCE_BX_OBJECT.hostNetwork,
  shows: [
    ['From stadium to stadium', ''],
    ['Inside the last twenty yards', ''],
    ['Kicks of the day', ''],
  ],
  showTime: 5 * MINUTE,
}

const showAt = (channel: Channel, slot: number): Airing => {
  const { contentType, ids, isForCustomers, network, shows, showTime } = channel
  const [title = '', description = ''] = shows[slot % shows.length] ?? []
  return {
    contentType,
    description,
    endsAt: (slot + 1) * showTime,
    id: `${ids[0]}-${slot}`,
    isForCustomers,
    network,
    picture: showPicture(title),
    startsAt: slot * showTime,
    streamId: ids[0],
    title,
  }
}

/** All shows of the channel in this period. */
export const showsOf = (channel: Channel, from: number, until: number): Airing[] =>
  range(Math.floor(from / channel.showTime), Math.ceil(until / channel.showTime) - 1).map((slot) =>
    showAt(channel, slot),
  )
