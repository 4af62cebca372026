/*
 * Keeps two user preferences in storage: whether the notification question was displayed, and
 * which site messages were dismissed.
 */
import { expiringStorage } from '@/platform/storage/expiringStorage'
import { notificationOptInDisplayedKey, siteMessagesDismissedKey } from '../environment/constants'

interface OptInRecord {
  readonly notificationOptInDisplayed?: boolean
}

export const updateNotificationOptInDisplayedStorage = (): Promise<void> =>
  expiringStorage.save({
    key: notificationOptInDisplayedKey,
    data: { notificationOptInDisplayed: true },
    expires: null,
  })

export const checkNotificationOptInDisplayedStorage = async (): Promise<boolean | undefined> => {
  try {
    const record = await expiringStorage.load<OptInRecord>({ key: notificationOptInDisplayedKey })
    return record.notificationOptInDisplayed
  } catch (error) {
    // A missing record is a normal answer, "not displayed yet". Other errors are thrown on with
    // their cause, so callers can tell them from that answer.
    if (error instanceof Error && error.name === 'NotFoundError') return false
    throw new Error('storage.load failed', { cause: error })
  }
}

/** Empty if the list can't be read: at worst, dismissed messages show once more. */
export const getDismissedSiteMessagesStorage = async (): Promise<readonly string[]> => {
  try {
    const messages = await expiringStorage.load<unknown>({ key: siteMessagesDismissedKey })
    // Only the array itself is checked, not its elements.
    return Array.isArray(messages) ? messages : []
  } catch {
    return []
  }
}

export const dismissSiteMessageStorage = async (text: string): Promise<readonly string[]> => {
  const dismissed = await getDismissedSiteMessagesStorage()
  // Dismissing 'a' when the list is ['a'] returns that list without a write; dismissing 'b' saves
  // and returns ['a', 'b'].
  if (dismissed.includes(text)) return dismissed
  const messages = [...dismissed, text]
  await expiringStorage.save({ key: siteMessagesDismissedKey, data: messages, expires: null })
  return messages
}
