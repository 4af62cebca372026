/*
 * Checks how streams are sorted, given badges, picked while live and made into tiles. Most samples
 * come from `on`, which places a stream some hours from the fixed time `NOW`; the tests of live
 * shows pass that same time on. The Brivio channel is the exception and runs on the real clock.
 */
import { hoursFromNow, NOW, sampleStream } from '@/testing/video/sampleSources'
import { getBadgeNetworkProviderLogo } from '@/watch/streams/networks'
import { shapeEventToStream } from './liveGameStream'
import {
  getPostGameShowStreams,
  getPreGameShowStreams,
  getPremiumSpecialStreams,
  getQORNetworkBrivioStream,
  getSpecialStreams,
} from './playingStreams'
import { getStreamNetworkProviderLogo } from './streamLabels'
import { sortLiveStreamsByNetworks, sortStreamsByNetworks } from './streamOrder'

/**
 * The title joins the network and the start, as in 'FOX -3', so expected orders can be read from
 * titles. `more` comes last and can override sample fields, even with `undefined`.
 */
const on = (hostNetwork: string, from: number, more: object = {}) => ({
  ...sampleStream(`${hostNetwork} ${from}`, from, 3),
  hostNetwork,
  ...more,
})

const STREAMS = [on('QORN', -1), on('FOX', -1), on('Beacon', -2), on('DUZ', 0), on('FOX', -3)]

// In the second row, Beacon has no number and gets QORN's 3 minus 1. That ties it with FOX at 2,
// so start times decide: -3, -2, -1. In the third row, DUZ's 0 counts as none and QORN is missing,
// so Beacon, QORN and DUZ all get -1 and come before FOX.
test.each([
  [undefined, ['QORN -1', 'FOX -1', 'Beacon -2', 'DUZ 0', 'FOX -3']],
  [{ DUZ: 1, FOX: 2, QORN: 3 }, ['DUZ 0', 'FOX -3', 'Beacon -2', 'FOX -1', 'QORN -1']],
  [{ DUZ: 0, FOX: 2 }, ['Beacon -2', 'QORN -1', 'DUZ 0', 'FOX -3', 'FOX -1']],
])('streams are sorted by the networks’ numbers, if there are any: %j', (sortOrder, titles) => {
  const sorted = sortStreamsByNetworks({ liveStreams: STREAMS, sortOrder })
  expect(sorted.map(({ title }) => title)).toEqual(titles)
  const liveStreams = STREAMS.map((mediaObject) => ({ mediaObject }))
  const entries = sortLiveStreamsByNetworks({ liveStreams, sortOrder })
  expect(entries.map(({ mediaObject }) => mediaObject.title)).toEqual(titles)
})

const VISION = { altStream: true, hostNetwork: 'VEDOVA1' }

test('the Brivio channel and the posters of main streams have no network badge', () => {
  expect(getBadgeNetworkProviderLogo('QOR Network')).toMatch(/\/badge_access_qornetwork\.png$/)
  const badge = (stream: object, isPoster = false) =>
    getStreamNetworkProviderLogo({ isPoster, stream })
  expect(badge({ hostNetwork: 'DUZ' }, true)).toBeUndefined()
  expect(badge({ brivio: true, hostNetwork: 'QORBX' })).toBeUndefined()
  // An alternate stream keeps its badge on a poster, and `originalNetwork` goes before
  // `hostNetwork`.
  expect(badge({ ...VISION, originalNetwork: 'FOX' }, true)).toMatch(/_fox\.png$/)
  expect(badge({ networks: ['Parade'] })).toMatch(/_parade\.png$/)
})

test('the live streams of each kind are found', () => {
  // `getQORNetworkBrivioStream` takes no time from its caller, so these times surround the real
  // one. The search must run within the second before the end.
  const brivio = { brivio: true, endTime: Date.now() + 1000, startTime: Date.now() }
  const liveStreamData = {
    streams: [
      on('FOX', -1, { pavixContentId: 'pre-fox', preGame: true }),
      on('DUZ', -1, { pavixContentId: 'pre-duz', preGame: true }),
      on('DUZ', 1, { pavixContentId: 'later', preGame: true }),
      on('DUZ', -1, { pavixContentId: 'post', postGame: true }),
      on('DUZ', -1, { contentType: 'SPECIALEVENT', pavixContentId: 'draft' }),
      on('DUZ', -1, { contentType: 'PREMIUM-SPECIALEVENT', pavixContentId: 'honours' }),
      on('DUZ', -1, { contentType: 'SPECIALEVENT', endTime: undefined, pavixContentId: 'endless' }),
      brivio,
    ],
  }
  const asked = { liveStreamData, now: NOW }
  const ids = (found: readonly { readonly id: string }[]) => found.map(({ id }) => id)
  const preGameShowsOrder = { DUZ: 1, FOX: 2 }
  // 'pre-fox' is first in the list, but DUZ has the lower number. 'later' hasn't started at `NOW`,
  // and 'endless' has no end, so neither is live. The second call lacks its switch and finds
  // nothing.
  expect([
    ids(getPreGameShowStreams({ ...asked, enablePreGameShows: true, preGameShowsOrder })),
    ids(getPreGameShowStreams(asked)),
    ids(getPostGameShowStreams({ ...asked, enablePostGameShows: true })),
    ids(getSpecialStreams({ ...asked, enabledSpecialStreams: true })),
    ids(getPremiumSpecialStreams(asked)),
  ]).toEqual([['pre-duz', 'pre-fox'], [], ['post'], ['draft'], ['honours']])
  const tile = getQORNetworkBrivioStream({ brivioId: 'brivio', liveStreamData })
  expect(tile).toMatchObject({ id: 'brivio', stream: brivio })
})

test('a stream becomes a tile; with `digitalOnly`, its times are numbers', () => {
  const event = { ...on('DUZ', 0), gameId: 'g1', networks: ['DUZ', 'FOX'] }
  const tile = shapeEventToStream(event, { thumbnailUrl: 'small' })
  expect(tile).toMatchObject({
    id: 'g1',
    mcpID: 'DUZ 0-playback',
    stream: {
      network: 'DUZ,FOX',
      pavixContentId: 'g1',
      preGame: false,
      startTime: hoursFromNow(0),
    },
  })
  // Without `digitalOnly`, the given thumbnail is ignored and the start stays as text.
  expect(tile.stream.thumbnailUrl).toBeUndefined()
  const digital = shapeEventToStream(event, { digitalOnly: true, thumbnailUrl: 'small' })
  expect(digital.stream).toMatchObject({ startTime: NOW, thumbnailUrl: 'small' })
})
