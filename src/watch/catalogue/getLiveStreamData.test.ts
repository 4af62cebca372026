/*
 * Runs the whole load of the live video catalogue against a fake backend and checks what ends up
 * in the store. The cases cover the order of the streams, the reuse of earlier replies, and
 * failures of required and optional requests. All tests share one store, so what one test loads is
 * still held when the next begins. Some expectations rely on this, which makes the order of the
 * tests matter.
 */
import { PavixConfig } from '@/config/pavixConfig'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { askedEndpoints, backend, openStore, requests } from '@/testing/fakeBackend'
import { HOUR } from '@/util/durations'
import { getLiveStreamData } from './getLiveStreamData'

/**
 * Local time, 13:20 on 7 September; months count from 0.
 */
const NOW = new Date(2031, 8, 7, 13, 20).getTime()

/**
 * `from` and `to` are hours relative to `NOW`: `show('game', -1, 2)` runs from 12:20 to 15:20.
 */
const show = (title: string, from: number, to: number, more: object = {}) => ({
  endTime: new Date(NOW + to * HOUR).toISOString(),
  mcpObjectId: `${title}-object`,
  mcpPlaybackId: `${title}-playback`,
  startTime: new Date(NOW + from * HOUR).toISOString(),
  title,
  ...more,
})

const CHANNEL = 'live/v1/qorchannel'
const GROUPS = 'v1/identityProviderGroups'
const PICKER = 'videoauth/v1/synacor/authenticate/picker'
const STREAMS = 'live/v1/livestreams'

/**
 * For a user in market 501, `here` is the current show: `over` has ended, `elsewhere` is for
 * market 7, and `next` comes later in the list.
 */
const NETWORK = [
  show('over', -2, -1, { dmaCodes: ['501'], networks: ['QORN'] }),
  show('elsewhere', -1, 1, { dmaCodes: ['7'], networks: ['QORN'] }),
  show('here', -1, 1, { dmaCodes: ['501'], networks: ['QORN'] }),
  show('next', 1, 2, { dmaCodes: ['501'], networks: ['QORN'] }),
]

/**
 * One endpoint serves all kinds of streams, told apart by `contentType`. A request with no type,
 * or one not listed here, gets the network's shows.
 */
const streamsOf = (query: URLSearchParams) => {
  const byType: Readonly<Record<string, object[]>> = {
    GAME: [show('game', -1, 2, { gameId: 'g1' }), show('later game', 20, 23)],
    POSTGAMESHOW: [show('postgame', 1, 2)],
    PREGAMESHOW: [show('pregame', -3, -1)],
    'PREMIUM-SPECIALEVENT': [],
    SPECIALEVENT: [show('honours', -1, 3)],
    'SPORTSNON-EVENT': [show('QOR Brivio', -1, 6, { hostNetwork: 'QORBX' })],
  }
  return { items: byType[query.get('contentType') ?? ''] ?? NETWORK }
}

/**
 * The numeric ids check the conversion, as the store is expected to hold them as text.
 */
const replies = {
  [GROUPS]: [{ id: 4, name: 'QOR_MVPD' }],
  [CHANNEL]: { items: [show('yesterday', -9, -1), show('studio', -1, 1)] },
  [PICKER]: { featured: { cable: { bridge_identifier: 'cable', name: 'Cable' } } },
  [STREAMS]: streamsOf,
  'v1/identityProviders': [{ id: 9, identityProviderGroupIds: [4], name: 'Cable' }],
}

let token = 0
const store = openStore()
const load = () => store.dispatch(getLiveStreamData())
const held = () => store.getState().liveVideoState
const titles = () => held().liveStreams?.map(({ title }) => title)

beforeEach(() => {
  // Fixes the clock at `NOW`, while `nextTick` and `setImmediate` stay real.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'], now: NOW })
  PavixConfig.register('http://league.test')
  // Gives each test an access token of its own.
  token += 1
  const accessToken = `token ${token}`
  // Each call returns a new `networks` list, like a token read from storage.
  const getAuthToken = async () => ({ accessToken, dmaCode: '501', networks: [] })
  QORAPIConfig.register({ getAuthToken })
})

/**
 * The two channels appear under their own names, since their current shows `studio` and `here` get
 * the channel's title.
 */
const WHOLE = [
  'game',
  'later game',
  'QOR Channel',
  'pregame',
  'postgame',
  'QOR Network',
  'QOR Brivio',
  'honours',
]

test('the streams come in a fixed order, with the channels’ current shows', async () => {
  backend(replies)
  expect(await load()).toBe(true)
  expect(titles()).toEqual(WHOLE)
  expect(held()).toMatchObject({
    identityProviderGroups: [{ id: '4', name: 'QOR_MVPD' }],
    identityProviders: [{ id: '9', identityProviderGroupIds: ['4'], name: 'Cable' }],
    synacorProviders: { featured: { cable: { name: 'Cable' } } },
  })
  // Only the current shows of the QOR Channel and the QOR Network carry a `mediaObject`.
  expect(held().liveStreams?.filter(({ mediaObject }) => mediaObject)).toMatchObject([
    { hostNetwork: 'QORDC1', mcpID: 'studio-object' },
    { mcpID: 'here-object' },
  ])
})

test('a second load 20 seconds later needs only one request', async () => {
  backend(replies)
  await load()
  const first = requests()
  // Ten fetches make eleven requests, as the providers need both their groups and their list.
  expect(first).toHaveLength(11)
  jest.setSystemTime(NOW + 20_000)
  await load()
  // Only the Brivio airing is asked for again; the other replies are reused.
  expect(requests().slice(first.length)).toEqual([expect.stringContaining('networks=QORBX')])
})

test('if the providers can’t be loaded, the streams still load', async () => {
  const before = held().identityProviders
  backend({ ...replies, [GROUPS]: { error: true } })
  expect(await load()).toBe(true)
  expect(titles()).toEqual(WHOLE)
  // `toBe` checks that the very same object stays, not an equal copy.
  expect(held().identityProviders).toBe(before)
})

test('if the games can’t be loaded, the last streams stay, and the next load works', async () => {
  const before = held().liveStreams
  // This endpoint also serves the pregame and postgame shows and the Brivio airing, so all the
  // required fetches fail.
  backend({ ...replies, [STREAMS]: 503 })
  expect(await load()).toBe(false)
  expect(held().liveStreams).toBe(before)
  expect(store.getState().errorState.lastError).toBeNull()
  backend(replies)
  expect(await load()).toBe(true)
})

test('if the provider picker or a channel fails, the next load asks for it again', async () => {
  const withoutNetwork = (query: URLSearchParams) =>
    query.get('networks') === 'QORN' ? 500 : streamsOf(query)
  // Three kinds of failure: a rejected request, a reply whose body holds an error code, and a 500
  // status.
  backend({
    ...replies,
    [CHANNEL]: new Error('Network request failed'),
    [PICKER]: { errorCode: 404 },
    [STREAMS]: withoutNetwork,
  })
  expect(await load()).toBe(true)
  expect(titles()).toEqual(['game', 'later game', 'pregame', 'postgame', 'QOR Brivio', 'honours'])
  // These providers come from the earlier tests, so this line fails if the test runs alone.
  expect(held().synacorProviders).toMatchObject(replies[PICKER])

  backend(replies)
  await load()
  expect(titles()).toEqual(WHOLE)
  expect(askedEndpoints()).toContain(PICKER)
})
