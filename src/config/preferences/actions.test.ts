/*
 * Runs the preference actions against a real store, while storage and the notification status are
 * mocked. `keep` plays the device's storage with a plain object, and the tests then compare the
 * store's state with what was loaded or saved.
 */
import { expiringStorage } from '@/platform/storage/expiringStorage'
import { createVuzazadStore } from '@/store/getStore'
import { PushNotifications } from '../push/PushNotifications'
import { dismissSiteMessage, loadInitialStorageData } from './actions'

jest.mock('@/platform/storage/expiringStorage', () => ({
  expiringStorage: { load: jest.fn(), save: jest.fn() },
}))
jest.mock('../push/PushNotifications', () => ({
  PushNotifications: { checkNotificationStatus: jest.fn() },
}))
jest.mock('@/platform/system/locationPermission', () => ({}))

const storage = jest.mocked(expiringStorage)
const OPT_IN = 'qor.vuzazad.notification.opt.in.displayed'
const DISMISSED = 'qor.vuzazad.siteMessagesDismissed'

/**
 * An Error in the records makes loading fail with it, and a missing key fails with a
 * NotFoundError, so a test can tell a broken record from one that was never written. Saving
 * changes the same object, so later loads see it.
 */
const keep = (records: Record<string, unknown>) => {
  storage.load.mockImplementation(async ({ key }) => {
    const record = records[key]
    if (record instanceof Error) throw record
    if (record === undefined) throw Object.assign(new Error(key), { name: 'NotFoundError' })
    return record
  })
  storage.save.mockImplementation(async ({ key, data }) => {
    records[key] = data
  })
}

// Clears the calls but not the implementations, which is why each test calls `keep` again to
// replace those of the test before.
beforeEach(() => jest.clearAllMocks())

// Without a record, the system's status decides: 'denied' shows that the user was asked. With a
// record, even 'notDetermined' counts as asked. A record that can't be read gives false despite
// 'authorized'.
test.each([
  ['never asked', {}, 'notDetermined', false],
  ['the system has asked', {}, 'denied', true],
  ['the app has asked', { [OPT_IN]: { notificationOptInDisplayed: true } }, 'notDetermined', true],
  ['an unreadable record', { [OPT_IN]: new Error('disk') }, 'authorized', false],
] as const)(
  'whether the user was asked about notifications: %s',
  async (_name, records, status, isDisplayed) => {
    keep(records)
    jest.mocked(PushNotifications.checkNotificationStatus).mockResolvedValue(status)
    const store = createVuzazadStore()
    await store.dispatch(loadInitialStorageData())
    expect(store.getState().userPreferenceState.notificationOptInDisplayed).toBe(isDisplayed)
  },
)

test('a message dismissed twice is stored once', async () => {
  // The stored value isn't a list, and the first dismissal is expected to start a new one.
  keep({ [DISMISSED]: 'no list' })
  const store = createVuzazadStore()
  await store.dispatch(dismissSiteMessage('Welcome'))
  await store.dispatch(dismissSiteMessage('Welcome'))
  expect(store.getState().userPreferenceState.dismissedSiteMessages).toEqual(['Welcome'])
  expect(storage.save).toHaveBeenCalledTimes(1)
})

test('a message stays if its dismissal can’t be stored', async () => {
  keep({ [DISMISSED]: ['Old'] })
  // Must follow `keep`, which would otherwise put the working save back.
  storage.save.mockRejectedValue(new Error('disk full'))
  const store = createVuzazadStore()
  await store.dispatch(dismissSiteMessage('Welcome'))
  // Not even 'Old' appears in the state, although it could be loaded: the state stays untouched
  // when saving fails.
  expect(store.getState().userPreferenceState.dismissedSiteMessages).toBeUndefined()
})
