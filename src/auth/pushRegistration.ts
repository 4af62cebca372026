import { UserV3 } from '@/api/vuzazad/services/UserV3'
import { PushNotifications } from '@/config/push/PushNotifications'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { BootstrapService } from '@/config/services/BootstrapService'
import { textStorage } from '@/platform/storage/storage'
import { platformName } from '@/platform/system/device'
import { getVuzazadUserId, isVuzazadLoggedIn } from '@/store/userSelectors'
import { timeout } from '@/util/coordination'
import type { VuzazadUserRecord } from './userRecords'

const REGISTERED_AT_KEY = 'qor.lastRegisteredTime'
const ONE_DAY = 86400
// In ms. A sign-out doesn't wait longer than this for the backend.
const REMOVAL_LIMIT = 3000

interface Registration {
  readonly isLoggedIn: boolean
  readonly hasNotificationPermission: boolean
  /** The push service's id for this device. */
  readonly oneSignalUserId: string
  readonly platform: string
  readonly userId: string
}

const tokenOrNone = () => QORAPIConfig.getAuthToken().catch(() => undefined)

/** Whether to register the device again. The configuration sets the interval in seconds. */
const isDue = async () => {
  await BootstrapService.shared.ready
  const interval = Number(BootstrapService.shared.configValue?.['register.device.timeout'])
  const registeredAt = Date.parse((await textStorage.getItem(REGISTERED_AT_KEY)) ?? '')
  return !(Date.now() - registeredAt < (interval || ONE_DAY) * 1000)
}

/** Registers the device with the backend, for notifications about the user's leagues. */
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
  // If this fails, the next call tries again.
  await UserV3.signIn({ params, userToken }).then(
    () => textStorage.setItem(REGISTERED_AT_KEY, new Date().toISOString()),
    () => undefined,
  )
}

/** Registers this device for the signed-in user, if any. */
export const registerDevice = async (vuzazad: VuzazadUserRecord | null | undefined) => {
  // An administrator acting as another user doesn't get that user's notifications.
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
 * Ends the user's notifications on this device, even if the backend can't be reached, so that the
 * next user doesn't get them.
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
