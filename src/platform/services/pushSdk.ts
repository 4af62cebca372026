/*
 * Keeps one record about this device in `syncStorage` and answers questions about tags, ids and
 * subscription from it. Each change reads the record, merges the new fields and writes it back
 * whole, so no second copy has to be kept in step. `prompt` and `disablePush` then send the
 * resulting state to the observers. Tapped notifications take another path: a link that matches
 * `TAPPED` is parsed and given to the one handler that `setOpenedHandler` holds.
 */
import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import { syncStorage } from '../storage/storage'
import { launchUrl, onUrl } from '../system/links'
import { askForNotifications, notificationPermission } from '../system/notificationPermission'

export interface DeviceState {
  /** The push service's id of this device. */
  readonly userId: string
  readonly isSubscribed: boolean
  readonly hasNotificationPermission: boolean
}

/** A notification that the user has tapped. */
export interface OpenedNotification {
  readonly notification: {
    readonly additionalData: Readonly<Record<string, string>>
    readonly body: string
    readonly category: string
    readonly notificationId: string
    readonly title: string
  }
}

export interface SubscriptionChange {
  readonly to: Pick<DeviceState, 'isSubscribed' | 'userId'>
}

type Tags = Readonly<Record<string, string>>

/** The push service's data about a device. */
interface DeviceRecord {
  readonly externalUserId: string
  readonly isDisabled: boolean
  readonly tags: Tags
  readonly userId: string
}

const RECORD_KEY = 'qor.push.device'

// A tapped notification opens the app by a link such as "qorff://push/?title=...&url=...".
const TAPPED = /^qorff:\/\/push\/\?/

/**
 * Cuts "0." from each random number and pads the rest to eight characters, so an id has 24. For
 * example, 0.5 is "0.i" in base 36 and gives "i0000000".
 */
const newId = () =>
  Array.from({ length: 3 }, () => Math.random().toString(36).slice(2, 10).padEnd(8, '0')).join('')

const keepRecord = (record: DeviceRecord): DeviceRecord => {
  syncStorage.setItem(RECORD_KEY, JSON.stringify(record))
  return record
}

const isDeviceRecord = (stored: unknown): stored is DeviceRecord =>
  isRecord(stored) && typeof stored.userId === 'string' && isRecord(stored.tags)

/**
 * Not a pure read: if no usable record is stored, it creates and stores one, so that later calls
 * find the same `userId`.
 */
const readRecord = (): DeviceRecord => {
  const stored = parseJson(syncStorage.getItem(RECORD_KEY))
  if (isDeviceRecord(stored)) return stored
  return keepRecord({ externalUserId: '', isDisabled: false, tags: {}, userId: newId() })
}

/**
 * The merge is shallow. `tags` is replaced as a whole, so callers must pass the complete set.
 */
const change = (changes: Partial<DeviceRecord>) => {
  keepRecord({ ...readRecord(), ...changes })
}

const observers = new Set<(subscription: SubscriptionChange) => void>()

const getDeviceState = async (): Promise<DeviceState> => {
  const { isDisabled, userId } = readRecord()
  const hasNotificationPermission = (await notificationPermission()) === 'authorized'
  return {
    hasNotificationPermission,
    isSubscribed: hasNotificationPermission && !isDisabled,
    userId,
  }
}

const tellObservers = async () => {
  const to = await getDeviceState()
  for (const observer of observers) observer({ to })
}

const notificationIn = (url: string): OpenedNotification => {
  // What has no field of its own becomes additional data: "?title=Hi&url=a" gives the title "Hi",
  // `{ url: 'a' }` and empty texts for the rest.
  const { body, category, id, title, ...additionalData } = Object.fromEntries(
    new URLSearchParams(url.replace(TAPPED, '')),
  )
  return {
    notification: {
      additionalData,
      body: body ?? '',
      category: category ?? '',
      notificationId: id ?? '',
      title: title ?? '',
    },
  }
}

let openedHandler: ((opened: OpenedNotification) => void) | undefined

const openNotification = (url: string | null) => {
  if (url && TAPPED.test(url)) openedHandler?.(notificationIn(url))
}

/**
 * The push service on this device: tags, ids and permission. The app only gets a notification when
 * the user taps it.
 */
export const pushSdk = {
  getDeviceState,

  getTags: async (): Promise<Tags> => readRecord().tags,

  sendTag(name: string, value: string): void {
    change({ tags: { ...readRecord().tags, [name]: value } })
  },

  deleteTag(name: string): void {
    const { [name]: _deleted, ...tags } = readRecord().tags
    change({ tags })
  },

  setExternalUserId: (externalUserId: string): void => change({ externalUserId }),
  removeExternalUserId: (): void => change({ externalUserId: '' }),
  getExternalUserId: (): string => readRecord().externalUserId,

  async prompt(): Promise<boolean> {
    const isAllowed = await askForNotifications()
    await tellObservers()
    return isAllowed
  },

  async disablePush(isDisabled: boolean): Promise<void> {
    change({ isDisabled })
    // Comes after the change, since the observers' state is read from the stored record.
    await tellObservers()
  },

  addSubscriptionObserver(observer: (subscription: SubscriptionChange) => void): void {
    observers.add(observer)
  },
  clearSubscriptionObservers: (): void => observers.clear(),

  /** The first handler also gets the notification that launched the app. */
  setOpenedHandler(handler: (opened: OpenedNotification) => void): void {
    // Must be read before the assignment. Later handlers replace the first one without another
    // `onUrl` call, which would open each notification twice.
    const isFirst = !openedHandler
    openedHandler = handler
    if (!isFirst) return
    onUrl(openNotification)
    // Needs `openedHandler` to be set already, because `openNotification` drops links while there
    // is no handler.
    launchUrl().then(openNotification, () => undefined)
  },
}
