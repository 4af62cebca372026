/*
 * Checks when a device is registered for notifications and what a sign-out undoes, with a fake
 * backend behind `httpRequest`. The bootstrap service is started first, because the registration
 * waits for it to be ready. The stored time is removed before each test, since a recent one would
 * suppress the request.
 */
import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { PushNotifications } from '@/config/push/PushNotifications'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { BootstrapService } from '@/config/services/BootstrapService'
import { httpRequest } from '@/platform/network/http'
import { pushSdk } from '@/platform/services/pushSdk'
import { textStorage } from '@/platform/storage/storage'
import { createServices } from '@/testing/fakeAccounts'
import { HOUR } from '@/util/durations'
import { initiatePushNotifications, logOutPushNotifications } from './pushRegistration'

const SESSIONS = '/v3/users/sessions'
const REGISTERED_AT = 'qor.lastRegisteredTime'

/**
 * Meets every condition for a registration except the time, which the tests vary.
 */
const robin = {
  isLoggedIn: true,
  hasNotificationPermission: true,
  oneSignalUserId: 'device',
  platform: 'android',
  userId: '1',
}

let services: ReturnType<typeof createServices>

beforeEach(async () => {
  services = createServices()
  jest.mocked(httpRequest).mockImplementation(services.httpRequest)
  VuzazadConfig.register({ apiPath: 'https://league.test' })
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: 'token', uid: 'robin' }) })
  await BootstrapService.shared.start()
  await textStorage.removeItem(REGISTERED_AT)
})

const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR).toISOString()

// Without a configured interval, 86400 seconds apply, so 23 hours is too early and 25 is due. An
// invalid time parses to NaN, which is never less than the interval, so it counts as due.
test.each([
  ['23 hours ago isn’t registered again', hoursAgo(23), undefined, 0],
  ['25 hours ago is registered again', hoursAgo(25), undefined, 1],
  ['2 hours ago is registered again if the interval is one hour', hoursAgo(2), 3600, 1],
  ['at an invalid time is registered again', 'yesterday', undefined, 1],
])('a device registered %s', async (_name, time, interval, requests) => {
  BootstrapService.shared.configValue = { 'register.device.timeout': interval }
  await textStorage.setItem(REGISTERED_AT, time)
  await initiatePushNotifications(robin)
  expect(services.paths()).toEqual(Array(requests).fill(SESSIONS))
})

test('a failed registration is tried again the next time', async () => {
  // The time is stored only after a success, so the second call finds none and sends again.
  services.answers[SESSIONS] = () => [500, {}]
  await initiatePushNotifications(robin)
  await initiatePushNotifications(robin)
  expect(services.paths()).toEqual([SESSIONS, SESSIONS])
})

test.each([
  ['fails', async () => new Error('Network request failed')],
  ['doesn’t answer', () => new Promise<never>(() => undefined)],
])('a sign-out removes the user from the device even if the backend %s', async (_name, answer) => {
  await initiatePushNotifications(robin)
  services.answers[SESSIONS] = answer
  jest.useFakeTimers()
  // The expectation is attached before the clock moves, so that the rejection is already handled
  // when it comes.
  const outcome = expect(logOutPushNotifications({ userId: '1' })).rejects.toThrow()
  // This is the sign-out's limit in ms. The backend that never answers is given up only by it.
  await jest.advanceTimersByTimeAsync(3000)
  await outcome
  jest.useRealTimers()
  // The clean-up runs although the sign-out rejects.
  expect(pushSdk.getExternalUserId()).toBe('')
  expect(await PushNotifications.getTags()).toEqual({ loggedIn: 'false' })
  expect(await textStorage.getItem(REGISTERED_AT)).toBeNull()
})
