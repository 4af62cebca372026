/*
 * Tests the push wrapper together with the push service's module, while consent, the system's
 * permission and links are mocked. Consent is given and the permission authorized before each
 * test, and a test changes them where it needs to. The modules load once for the whole run, so
 * tags, observers and the opened handler carry over from one test to the next.
 */
import { pushSdk } from '@/platform/services/pushSdk'
import { launchUrl, onUrl } from '@/platform/system/links'
import {
  askForNotifications,
  notificationPermission,
} from '@/platform/system/notificationPermission'
import { isSDKEnabled } from '../consent/isSDKEnabled'
import { PushNotifications } from './PushNotifications'

jest.mock('../consent/isSDKEnabled', () => ({ isSDKEnabled: jest.fn() }))
jest.mock('@/platform/system/notificationPermission')
// The implementations are given here rather than in `beforeEach`, because links can be used as
// soon as the modules load. The app appears to have been launched by the notification titled
// "Old".
jest.mock('@/platform/system/links', () => ({
  launchUrl: jest.fn(async () => 'qorff://push/?title=Old&url=/watch'),
  onUrl: jest.fn(),
}))

const consent = (isGiven: boolean) => jest.mocked(isSDKEnabled).mockReturnValue(isGiven)

/**
 * Plays a link that arrives while the app runs, by calling the first callback that was passed to
 * `onUrl`.
 */
const tap = (url: string) => jest.mocked(onUrl).mock.calls[0]?.[0](url)

const notification = (title: string, url: string) => ({
  notification: { additionalData: { url }, body: '', category: '', notificationId: '', title },
})

beforeEach(() => {
  consent(true)
  jest.mocked(notificationPermission).mockResolvedValue('authorized')
})

test('only the first listener gets the last notification that was opened earlier', async () => {
  // Lets the launch link arrive first; otherwise "Old" could come after "Trade" and take its
  // place.
  await jest.mocked(launchUrl).mock.results[0]?.value
  tap('qorff://push/?title=Trade&url=/leagues/1/trades')
  // This link doesn't open a notification, so "Trade" stays the one that waits.
  tap('qorff://league/leagues/1')
  const [refused, first, second] = [jest.fn(), jest.fn(), jest.fn()]
  consent(false)
  // Without consent the listener isn't registered, and the waiting notification is kept for the
  // next one.
  PushNotifications.setOpenedListener(refused)
  consent(true)
  PushNotifications.setOpenedListener(first)
  PushNotifications.setOpenedListener(second)
  tap('qorff://push/?title=Later&url=/watch')
  expect(refused).not.toHaveBeenCalled()
  expect(first.mock.calls).toEqual([[notification('Trade', '/leagues/1/trades')]])
  expect(second.mock.calls).toEqual([[notification('Later', '/watch')]])
})

test('tags are sent as strings, and all of them can be cleared', async () => {
  PushNotifications.setNotification({ tag: 'loggedIn', value: false })
  // Only null and undefined become an empty string, so 0 is sent as '0' and false as 'false'.
  PushNotifications.setNotification({ tag: 'count', value: 0 })
  PushNotifications.setNotification({ tag: 'dma' })
  expect(await PushNotifications.getTags()).toEqual({ loggedIn: 'false', count: '0', dma: '' })
  await PushNotifications.clearTags()
  expect(await PushNotifications.getTags()).toEqual({})
})

test('reading the tags fails after three seconds without an answer', async () => {
  jest.useFakeTimers()
  jest.spyOn(pushSdk, 'getTags').mockReturnValueOnce(new Promise(() => undefined))
  // The expectation is attached before the clock moves, so the rejection is handled when it comes.
  // Awaiting it at this point would hang, since the fake clock would stand still.
  const outcome = expect(PushNotifications.getTags()).rejects.toThrow(/maximum .* of 3000ms$/)
  await jest.advanceTimersByTimeAsync(3000)
  await outcome
  jest.useRealTimers()
})

test('a listener gets the subscription at once and after each change', async () => {
  const heard: boolean[] = []
  await PushNotifications.getDeviceStateAndAddSubscriptionObserver(({ isSubscribed, userId }) => {
    expect(userId).not.toBe('')
    heard.push(isSubscribed)
  })
  await pushSdk.disablePush(true)
  await pushSdk.disablePush(false)
  // The first true is the immediate call; false and true follow from the two changes.
  expect(heard).toEqual([true, false, true])
})

test('asking for notifications resolves with the user’s answer', async () => {
  jest.mocked(notificationPermission).mockResolvedValue('notDetermined')
  jest.mocked(askForNotifications).mockResolvedValue(true)
  expect(await PushNotifications.tryPromptForPushNotifications()).toBe(true)
})

test('without consent, nothing is sent to the push service or read from it', async () => {
  consent(false)
  PushNotifications.setNotification({ tag: 'dma', value: 501 })
  expect(await PushNotifications.getTags()).toEqual({})
  expect(await PushNotifications.getDeviceState()).toBeNull()
  expect(await PushNotifications.getNotificationsState()).toBe(false)
  expect(await PushNotifications.tryPromptForPushNotifications()).toBe(true)
  // Asks the service directly, because the wrapper returns an empty object without consent even if
  // the tag had been sent.
  expect(await pushSdk.getTags()).toEqual({})
})
