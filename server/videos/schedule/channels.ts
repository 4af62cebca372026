import { FORCE_BX_OBJECT } from '@/config/constants/liveStreams'
import { MINUTE } from '@/util/durations'
import { range } from '@/util/values'
import { type Airing, showPicture } from './airing'

/** A stream that never ends: its shows follow one another without a gap. */
interface Channel extends Pick<Airing, 'contentType' | 'isForCustomers' | 'network'> {
  /** The first is the one that lists name. */
  readonly ids: readonly [string, ...string[]]
  readonly showTime: number
  readonly shows: readonly (readonly [title: string, description: string])[]
}

/** The league's television network, which comes with a TV provider. */
export const NETWORK: Channel = {
  contentType: 'SERIES',
  ids: ['qorn01'],
  isForCustomers: true,
  network: 'QORN',
  shows: [
    ['The Morning Huddle', 'What happened overnight, and what it means for the weekend'],
    ['Thirty-Two Towns', 'A visit to a club, its stadium and its neighbours'],
    ['Chalk and Grass', 'Coaches draw up a play, and the players run it'],
    ['The Long Way Home', 'The road of one player, from his first field to the present one'],
  ],
  showTime: 30 * MINUTE,
}

/** The league's own channel, for everybody. */
export const LEAGUE_CHANNEL: Channel = {
  contentType: 'SERIES',
  ids: ['qordc01'],
  isForCustomers: false,
  network: 'QORDC1',
  shows: [
    ['The Waiver Wire Morning Show', 'Who is still free, and won’t be tomorrow'],
    ['Start, Sit, Regret', 'Three hard choices for your lineup'],
  ],
  showTime: 30 * MINUTE,
}

/** Is listed only on Sunday afternoons. For the rest of the week it repeats itself. */
export const WHIP_AROUND: Channel = {
  contentType: 'SPORTSNON-EVENT',
  ids: [FORCE_BX_OBJECT.mcpID, FORCE_BX_OBJECT.externalId],
  isForCustomers: false,
  network: FORCE_BX_OBJECT.hostNetwork,
  shows: [
    ['From stadium to stadium', ''],
    ['Inside the last twenty yards', ''],
    ['The kicks of the day', ''],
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

/** All that it shows between two moments. */
export const showsOf = (channel: Channel, from: number, until: number): Airing[] =>
  range(Math.floor(from / channel.showTime), Math.ceil(until / channel.showTime) - 1).map((slot) =>
    showAt(channel, slot),
  )
