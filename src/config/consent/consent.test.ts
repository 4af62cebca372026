/*
 * Runs the consent flow with HTTP mocked, and reads from the request bodies which crash notes were
 * sent. The tests share consentState and the consent service, so what one test sets or decides is
 * still there for the next.
 */
import { httpRequest } from '@/platform/network/http'
import { CONSENT_CATEGORIES, CONSENT_IDS } from '@/platform/services/consentCategories'
import { consentSdk } from '@/platform/services/consentSdk'
import { crashSdk } from '@/platform/services/crashSdk'
import { textStorage } from '@/platform/storage/storage'
import { FeatureService } from '../features/FeatureService'
import { initConsent, listenForConsentChanges } from './consent'
import { consentState, isSDKEnabled, type SDKName } from './isSDKEnabled'

jest.mock('@/platform/network/http', () => ({
  httpRequest: jest.fn(async () => ({ status: 200 })),
}))

const app = { appId: 'app', countryCode: 'US', domain: 'consent.test', feature: 'asks' }
const settled = () => new Promise(process.nextTick)

const decide = async (isGiven: boolean) => {
  consentSdk.decide(Object.fromEntries(CONSENT_CATEGORIES.map(({ id }) => [id, isGiven])))
  await settled()
}

/**
 * Gathers the lines from each request so far, not just from the latest.
 */
const linesSent = () =>
  jest
    .mocked(httpRequest)
    .mock.calls.flatMap(([, request]) => JSON.parse(String(request?.body)).notes)
    .map(({ line }) => line)

const switchConsent = (isOn: boolean) =>
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(isOn)

test('nothing is sent before the user has agreed, nor after they have refused', async () => {
  switchConsent(true)
  crashSdk.log('at launch')
  await settled()
  expect(linesSent()).toEqual([])

  await initConsent(app)
  expect(consentSdk.view()).toBe('banner')
  crashSdk.log('while asked')
  await decide(true)
  crashSdk.log('agreed')
  await settled()
  await decide(false)
  crashSdk.log('refused')
  await settled()
  // The lines logged before the agreement are missing here, so they are dropped and not sent
  // later.
  expect(linesSent()).toEqual(['agreed'])

  await initConsent(app)
  // A second start finds the earlier decision, a refusal, and doesn't ask again.
  expect(consentSdk.view()).toBeNull()
})

// The feature name was set by initConsent in the test above. With an empty name, isSDKEnabled
// would answer true in every row.
test.each<[string, boolean, SDKName, Record<string, number>, boolean]>([
  ['one of its two ids', true, 'nielsen', { [CONSENT_IDS.nielsen[1]]: 1 }, true],
  ['neither id', true, 'pal', { [CONSENT_IDS.pal[0]]: 0, [CONSENT_IDS.pal[1]]: -1 }, false],
  ['another service', true, 'adobe', { [CONSENT_IDS.firebase[0]]: 1 }, false],
  ['nothing, where consent isn’t needed', false, 'adobe', {}, true],
])('whether a service may run after consent to %s', (_name, isAsking, sdk, statuses, isEnabled) => {
  switchConsent(isAsking)
  consentState.statuses.set(new Map(Object.entries(statuses)))
  expect(isSDKEnabled(sdk)).toBe(isEnabled)
})

test('listeners of a category are told when its consent changes', async () => {
  const [measuring, ads] = [jest.fn(), jest.fn()]
  // Starting from a refusal makes the later consent to C0002 a change.
  await decide(false)
  listenForConsentChanges('performance', measuring)
  listenForConsentChanges(['targeting', 'functional'], ads)
  consentSdk.decide({ C0002: true })
  expect(measuring.mock.calls).toEqual([['C0002', 1]])
  expect(ads).not.toHaveBeenCalled()
})

test('a consent service that doesn’t answer can’t block the app', async () => {
  jest.useFakeTimers()
  switchConsent(true)
  // This read never ends, so starting the consent service hangs until the limit of 3000 ms passes
  // on the fake clock.
  jest.spyOn(textStorage, 'getItem').mockReturnValueOnce(new Promise(() => undefined))
  const start = initConsent(app)
  await jest.advanceTimersByTimeAsync(3000)
  await expect(start).resolves.toBeUndefined()
  jest.useRealTimers()
})
