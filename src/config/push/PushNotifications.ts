import type { InstanceRequest } from '@/api/cms/client'
import {
  type InAppMessageClickHandler,
  type InAppMessageHandlers,
  inAppMessages,
} from '@/platform/services/inAppMessages'
import {
  type DeviceState,
  type OpenedNotification,
  pushSdk,
  type SubscriptionChange,
} from '@/platform/services/pushSdk'
import {
  notificationPermission,
  openAppSettings,
  openNotificationSettings,
} from '@/platform/system/notificationPermission'
import { timeout } from '@/util/coordination'
import { isSDKEnabled } from '../consent/isSDKEnabled'
import { applicationId } from '../environment/constants'

export const PUSH_NOTIFICATION_AUTHORIZATION_STATUS = {
  /** The user has not been asked yet. */
  notDetermined: 'notDetermined',
  denied: 'denied',
  authorized: 'authorized',
} as const

/** In ms. */
export const MAX_TAGS_TIMEOUT = 3000

const TOO_LATE = `Failed to fetch OneSignal tags. The call has exceeded its maximum alloted time of ${MAX_TAGS_TIMEOUT}ms`

type Tags = Readonly<Record<string, string>>
type OpenedHandler = (opened: OpenedNotification) => void
type SubscriptionObserver = (change: SubscriptionChange) => void

interface Subscription {
  readonly userId: string
  readonly isSubscribed: boolean
}

// A notification can launch the app before there is a listener.
let pending: OpenedNotification | null = null
pushSdk.setOpenedHandler((opened) => {
  pending = opened
})

const isAllowed = () => isSDKEnabled('onesignal')

/** The push service. Without the user's consent, it is neither told nor asked anything. */
export const PushNotifications = {
  init(appId: string): void {
    if (isAllowed()) inAppMessages.load(appId)
  },

  /** Triggers show the service's in-app messages, for example on a certain screen. */
  addTriggers(triggers: Tags): void {
    if (isAllowed()) inAppMessages.addTriggers(triggers)
  },

  setNotification({ tag, value }: { readonly tag: string; readonly value?: unknown }): void {
    if (isAllowed()) pushSdk.sendTag(tag, String(value ?? ''))
  },

  getTags: async (): Promise<Tags> =>
    isAllowed() ? timeout(pushSdk.getTags(), MAX_TAGS_TIMEOUT, TOO_LATE) : {},

  deleteTag(tag: string): void {
    if (isAllowed()) pushSdk.deleteTag(tag)
  },

  async clearTags(): Promise<void> {
    for (const tag of Object.keys(await PushNotifications.getTags())) {
      PushNotifications.deleteTag(tag)
    }
  },

  setUserId(userId: string): void {
    if (isAllowed()) pushSdk.setExternalUserId(userId)
  },

  deleteUserId(): void {
    if (isAllowed()) pushSdk.removeExternalUserId()
  },

  promptForPushNotificationsWithUserResponse: async (): Promise<boolean | undefined> =>
    isAllowed() ? pushSdk.prompt() : undefined,

  /**
   * Asks for the permission to show notifications, if it's needed. Without consent to the push
   * service, the result is true.
   */
  tryPromptForPushNotifications: async (): Promise<boolean> =>
    isAllowed() ? pushSdk.prompt() : true,

  getDeviceState: async (): Promise<DeviceState | null> =>
    isAllowed() ? pushSdk.getDeviceState() : null,

  getNotificationsState: async (): Promise<boolean> =>
    (await PushNotifications.getDeviceState())?.hasNotificationPermission ?? false,

  setSubscription(isOn: boolean): void {
    if (isAllowed()) pushSdk.disablePush(!isOn)
  },

  /** Calls back at once with the subscription, if the device has an id, and after each change. */
  async getDeviceStateAndAddSubscriptionObserver(
    callback?: (subscription: Subscription) => void,
  ): Promise<void> {
    if (!callback || !isAllowed()) return
    const state = await PushNotifications.getDeviceState()
    if (state?.userId) callback({ userId: state.userId, isSubscribed: state.isSubscribed })
    PushNotifications.addSubscriptionObserver(({ to }) => callback(to))
  },

  addSubscriptionObserver(observer: SubscriptionObserver): void {
    if (isAllowed()) pushSdk.addSubscriptionObserver(observer)
  },

  clearSubscriptionObservers(): void {
    if (isAllowed()) pushSdk.clearSubscriptionObservers()
  },

  /** The first listener also gets a notification that was opened earlier. */
  setOpenedListener(listener: OpenedHandler): void {
    if (!isAllowed()) return
    pushSdk.setOpenedHandler(listener)
    const opened = pending
    pending = null
    if (opened) listener(opened)
  },

  setInAppMessageListener(listener: InAppMessageClickHandler): void {
    if (isAllowed()) inAppMessages.setClickHandler(listener)
  },

  setInAppMessageLifecycleHandler(handlers: InAppMessageHandlers): void {
    if (isAllowed()) inAppMessages.setLifecycleHandler(handlers)
  },

  // The system's own functions, which need no consent.
  checkNotificationStatus: notificationPermission,
  openNotificationSetting: (): Promise<void> => openNotificationSettings(applicationId),
  openSettings: openAppSettings,

  /** The alerts that the CMS offers. */
  async getAlerts({ clientToken }: Pick<InstanceRequest, 'clientToken'>): Promise<unknown> {
    const [{ Instance }, { alertPreferences }] = await Promise.all([
      import('@/api/cms/client'),
      import('@/api/cms/alertPreferencesQuery'),
    ])
    return Instance.getInstance({ ...alertPreferences, clientToken })
  },
}
