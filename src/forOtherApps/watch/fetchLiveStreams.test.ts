/*
 * Checks the loading of streams, of the identity providers beside them and of a network's
 * schedule, on a fake backend and clock. The backend records the requests, so the tests can
 * compare what was asked as well as what came back.
 */
import { PavixConfig } from '@/config/pavixConfig'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { backend, requests } from '@/testing/fakeBackend'
import { HOUR } from '@/util/durations'
import { fetchLiveStreamData, fetchLiveStreams, fetchNetworkSchedule } from './fetchLiveStreams'

/**
 * 1:20 PM on 7 September 2031, local time, as months count from zero.
 */
const NOW = new Date(2031, 8, 7, 13, 20).getTime()
const STREAMS = 'live/v1/livestreams'
const authToken = { accessToken: 'token', dmaCode: '0' }

// `nextTick` and `setImmediate` stay real, so that work waiting on them goes on while the clock
// stands still.
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'], now: NOW })
  PavixConfig.register('http://league.test')
})

/**
 * The content types in the order of the requests; undefined for a request without one.
 */
const contentTypes = () => requests().map((asked) => /contentType=([\w-]+)/.exec(asked)?.[1])

test('streams come in a fixed order, and whatever can’t be loaded is left out', async () => {
  // Each item carries its request's content type as its title, so the titles show which answers
  // were kept and in what order.
  const answer = (query: URLSearchParams) => {
    const title = query.get('contentType')
    return title === 'PREGAMESHOW' ? 500 : { items: [{ title }] }
  }
  backend({ [STREAMS]: answer, 'v1/identityProviderGroups': 500, 'v1/identityProviders': [] })
  const { identityProviders, mediaObjects } = await fetchLiveStreamData({ authToken })
  expect(mediaObjects.map(({ title }) => title)).toEqual([
    'GAME',
    'SPECIALEVENT',
    'PREMIUM-SPECIALEVENT',
    'POSTGAMESHOW',
    'AUDIO',
    'SPORTSNON-EVENT',
  ])
  expect(identityProviders).toEqual([])
})

// `withPostGameShows` adds its type even though `withNonGames` is false.
test('if `withNonGames` is false, only games, audio and requested shows are loaded', async () => {
  backend({ [STREAMS]: { items: [] } })
  const wanted = { gameId: 'g1', withIdentityProviders: false, withNonGames: false }
  await fetchLiveStreamData({ authToken, ...wanted, withPostGameShows: true })
  expect(contentTypes()).toEqual(['GAME', 'POSTGAMESHOW', 'AUDIO'])
})

// `broadcastType` is dropped, and the exact list also proves that one request was made.
test('a search sends only known parameters, and needs a gateway', async () => {
  backend({ [STREAMS]: { items: [] } })
  const params = { broadcastType: 'TV', callSign: 'QORN', week: 3 }
  await fetchLiveStreams({ authToken, params })
  expect(requests()).toEqual([`${STREAMS}?callSign=QORN&week=3`])
  QORAPIConfig.baseUrl = ''
  await expect(fetchLiveStreams({ authToken, params })).rejects.toThrow('Not Configured')
})

// "over" ended an hour before `NOW` and is left out. "now" starts at that very moment, 1:20 PM,
// and counts as current.
test('the QOR Network’s schedule has the current and next shows with their times', async () => {
  const show = (title: string, from: number) => ({
    endTime: new Date(NOW + (from + 1) * HOUR).toISOString(),
    mcpObjectId: title,
    networks: ['QORN'],
    startTime: new Date(NOW + from * HOUR).toISOString(),
    title,
  })
  backend({ [STREAMS]: { items: [show('over', -2), show('now', 0), show('next', 1)] } })
  const { currentShow, schedule } = await fetchNetworkSchedule({ authToken })
  expect(currentShow).toMatchObject({ mcpID: 'now', title: 'QOR Network' })
  expect(schedule.map(({ headlineTitle, seriesTitle }) => [headlineTitle, seriesTitle])).toEqual([
    ['now', '1:20 PM'],
    ['next', '2:20 PM'],
  ])
})
