import { UserV3 } from '@/api/vuzazad/services/UserV3'
import { PushNotifications } from '@/config/push/PushNotifications'
import { BootstrapService } from '@/config/services/BootstrapService'
import { textStorage } from '@/platform/storage/storage'
import { platformName } from '@/platform/system/device'
import { timeout } from '@/util/coordination'
import { QORAPIConfig } from './QORAPIConfig'
import type { VuzazadUserRecord } from './userRecords'
import { getVuzazadUserId, isVuzazadLoggedIn } from './userSelectors'

const REGISTERED_AT_KEY = 'qor.lastRegisteredTime'
const ONE_DAY = 86400
// Whoever signs out on a borrowed device doesn't wait for a backend that keeps silent.
const REMOVAL_LIMIT = 3000

interface Registration {
  readonly isLoggedIn: boolean
  readonly hasNotificationPermission: boolean
  /** The push service's id of this device. */
  readonly oneSignalUserId: string
  readonly platform: string
  readonly userId: string
}

const tokenOrNone = () => QORAPIConfig.getAuthToken().catch(() => undefined)

/** The backend hears of the device once in an interval that the configuration sets, in seconds. */
const isDue = async () => {
  await BootstrapService.shared.ready
  const interval = Number(BootstrapService.shared.configValue?.['register.device.timeout'])
  const registeredAt = Date.parse((await textStorage.getItem(REGISTERED_AT_KEY)) ?? '')
  return !(Date.now() - registeredAt < (interval || ONE_DAY) * 1000)
}

/** Lets the backend send the user's league notifications to this device. */
export const initiatePushNotifications = async ({
  isLoggedIn,
  hasNotificationPermission,
  oneSignalUserId,
  platform,
  userId,
}: Registration) => {
  PushNotifications.setNotification({ tag: 'loggedIn', value: isLoggedIn })
  const isDueNow = await isDue()
  if (!isDueNow || !isLoggedIn || !hasNotificationPermission || !userId || !oneSignalUserId) return
  PushNotifications.setUserId(userId)
  const userToken = await tokenOrNone()
  if (!userToken?.uid) return
  const params = { deviceId: oneSignalUserId, platform, userId }
  // A device that the backend didn't take is offered again the next time.
  await UserV3.signIn({ params, userToken }).then(
    () => textStorage.setItem(REGISTERED_AT_KEY, new Date().toISOString()),
    () => undefined,
  )
}

/** Offers this device to the backend, for a user who has just come or is back. */
export const registerDevice = async (vuzazad: VuzazadUserRecord | null | undefined) => {
  // Who acts as another user doesn't get his notifications.
  if (vuzazad?.loginUser?.isImpersonatingUser) return
  const device = await PushNotifications.getDeviceState()
  await initiatePushNotifications({
    isLoggedIn: isVuzazadLoggedIn(vuzazad),
    hasNotificationPermission: device?.hasNotificationPermission ?? false,
    oneSignalUserId: device?.userId ?? '',
    platform: platformName,
    userId: getVuzazadUserId(vuzazad),
  })
}

const removeSession = async (userId: string) => {
  const [userToken, device] = await Promise.all([tokenOrNone(), PushNotifications.getDeviceState()])
  await UserV3.signOut({ params: { deviceId: device?.userId ?? '', userId }, userToken })
}

/**
 * Ends the user's notifications on this device. The device forgets him also when the backend
 * can't be told, so that the next user gets none of his.
 */
export const logOutPushNotifications = async ({ userId }: { readonly userId: string }) => {
  try {
    if (userId) await timeout(removeSession(userId), REMOVAL_LIMIT)
  } finally {
    if (userId) await textStorage.removeItem(REGISTERED_AT_KEY)
    PushNotifications.deleteUserId()
    PushNotifications.setNotification({ tag: 'loggedIn', value: false })
  }
}
