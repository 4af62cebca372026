/*
 * Tests `Analytics` from its public methods down to the HTTP requests, with the network and the
 * consent check replaced. The services post their `notes` as JSON to addresses that end with the
 * service's name, and the helpers read them back. Consent is made known once for the whole file,
 * while the recorded requests and the permissions are reset before each test.
 */
import { AppState } from 'react-native'
import { httpRequest } from '@/platform/network/http'
import { performanceSdk } from '@/platform/services/performanceSdk'
import { page } from '@/tracking/trackingData'
import { initConsent } from '../consent/consent'
import { isSDKEnabled, type SDKName } from '../consent/isSDKEnabled'
import { Analytics } from './Analytics'

jest.mock('@/platform/network/http', () => ({
  httpRequest: jest.fn(async () => ({ status: 200 })),
}))
jest.mock('../consent/isSDKEnabled', () => ({
  consentState: {},
  isSDKEnabled: jest.fn(() => true),
}))

const home = page('home', 'home', 'landing')
const trade = { linkModule: 'Trade', linkName: 'Accept Trade', linkType: 'Button' }

/**
 * Reports run asynchronously, so the requests have to be read after a short wait.
 */
const idle = () => new Promise((resolve) => setTimeout(resolve, 10))

interface Note {
  readonly event: string
  readonly name?: string
  readonly details: Readonly<Record<string, unknown>>
}

/**
 * One request can carry several notes, so they are flattened into one list in the order of
 * sending.
 */
const told = async (service: string): Promise<Note[]> => {
  await idle()
  return jest
    .mocked(httpRequest)
    .mock.calls.filter(([address]) => address.endsWith(`/${service}`))
    .flatMap(([, request]) => JSON.parse(String(request?.body)).notes)
}

/**
 * `AdobeOmniture` also sends a signal with each view and action; without the filter each would
 * count twice.
 */
const names = async (service: string) =>
  (await told(service))
    .filter(({ event }) => event !== 'signal')
    .map((note) => note.name ?? note.event)

/**
 * A new instance for each test, so that no remembered view or waiting report carries over from
 * another.
 */
const open = (baseProperties = async (): Promise<object> => ({ leagueID: '7' })) => {
  const analytics = new Analytics()
  analytics.initialize('app', async () => ({ ...(await baseProperties()) }))
  return analytics
}

/**
 * Calls the listener that was added last, so it has an effect only after `open`.
 */
let changeAppState: (state: 'active' | 'background' | 'inactive') => void = () => undefined

beforeAll(() => initConsent({ appId: '', countryCode: '', domain: '' }))

beforeEach(() => {
  jest.mocked(httpRequest).mockClear()
  jest.mocked(isSDKEnabled).mockReturnValue(true)
  AppState.currentState = 'active'
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    changeAppState = listener
    return { remove: () => undefined }
  })
})

test('the same view twice in a row is sent once, unless it is forced', async () => {
  const analytics = open()
  analytics.trackView(home)
  // A copy, because views are compared by content and not by identity.
  analytics.trackView({ ...home })
  analytics.trackView(home, true)
  expect(await names('analytics')).toEqual(['app:home:home:landing', 'app:home:home:landing'])
})

test('the same screen is sent again when it shows another league', async () => {
  let leagueID = '7'
  const analytics = open(async () => ({ leagueID }))
  analytics.trackViewWithRecomputedPropertiesCheck(home)
  analytics.trackViewWithRecomputedPropertiesCheck(home)
  // Both reports must read `leagueID` before it changes, since each computes its properties only
  // when its turn comes.
  await idle()
  leagueID = '8'
  analytics.trackViewWithRecomputedPropertiesCheck(home)
  const views = (await told('analytics')).filter(({ event }) => event === 'view')
  expect(views.map(({ details }) => details.leagueID)).toEqual(['7', '8'])
})

test('reports keep their order, and a failed one doesn’t stop the others', async () => {
  // Each report takes one answer: the view the first, `Lost` the rejection and the last action the
  // third. `trackAction(undefined)` queues nothing and takes none.
  const answers = [Promise.resolve({}), Promise.reject(new Error('no token')), Promise.resolve({})]
  const analytics = open(() => answers.shift() ?? Promise.resolve({}))
  analytics.trackView(home)
  analytics.trackAction({ ...trade, linkName: 'Lost' })
  analytics.trackAction(undefined)
  analytics.trackAction(trade)
  expect(await names('analytics')).toEqual(['app:home:home:landing', 'Trade:Accept Trade:Button'])
})

test('only the event service gets texts without spaces, and records as JSON', async () => {
  open().trackAction({ ...trade, extraProperties: { players: ['5', 9], isOpen: true } })
  const [{ details } = { details: {} }] = await told('analytics')
  // Missing fields become empty strings, and the list becomes a record with positions as keys.
  expect(details).toEqual({
    ...trade,
    gameID: '',
    isOpen: 'true',
    leagueID: '7',
    linkPosition: '',
    players: { 0: '5', 1: '9' },
  })
  // Events get the action without the base properties, so `leagueID` is absent and
  // `extraProperties` stays one value.
  const [event] = await told('events')
  expect(event).toMatchObject({
    event: 'Trade_Accept_Trade_Button',
    details: { linkName: 'Accept_Trade', extraProperties: '{"players":["5",9],"isOpen":true}' },
  })
})

test('views and actions need consent to analytics, plain events don’t', async () => {
  const analytics = open()
  jest.mocked(isSDKEnabled).mockImplementation((name: SDKName) => name !== 'adobe')
  analytics.trackView(home)
  analytics.trackAction(trade)
  analytics.logEvent('CONNECTION_TYPE', { connectionType: 'wifi' })
  expect(await names('analytics')).toEqual([])
  expect(await names('events')).toEqual(['CONNECTION_TYPE'])
  jest.mocked(isSDKEnabled).mockReturnValue(true)
  // The view refused above wasn't remembered, so this one isn't skipped as a repeat.
  analytics.trackView(home)
  expect(await names('analytics')).toEqual(['app:home:home:landing'])
})

test('returning to the app sends the last view again, or nothing if there was none', async () => {
  const analytics = open()
  for (const state of ['background', 'inactive', 'active'] as const) changeAppState(state)
  // Leaving the app is reported once for both states, and the return isn't, as no view was sent
  // yet.
  expect(await names('events')).toEqual(['APP_STATE'])
  analytics.trackView(home)
  await idle()
  for (const state of ['inactive', 'active'] as const) changeAppState(state)
  expect(await names('analytics')).toEqual(['app:home:home:landing', 'app:home:home:landing'])
  const states = (await told('events')).filter(({ event }) => event === 'APP_STATE')
  // One `false` for each time the app was left, and `true` only for the return that had a view to
  // send.
  expect(states.map(({ details }) => details.foreground)).toEqual(['false', 'false', 'true'])
})

test('events and speeds are collected only in the United States', async () => {
  const analytics = open()
  for (const countryCode of ['CA', 'US']) {
    await analytics.enableFirebaseAnalyticsIfUserIsInUS(async () => ({ countryCode }))
    analytics.logEvent(countryCode, {})
    performanceSdk.tellLaunch()
    await idle()
  }
  // The event logged under `CA` is lost for good: turning collection on later doesn't send it.
  expect(await names('events')).toEqual(['US'])
  expect(await names('performance')).toEqual(['launch'])
})
