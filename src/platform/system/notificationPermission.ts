// biome-ignore lint/correctness/useReactNativePlatformComponents: this is the Android form
import { Linking, PermissionsAndroid, Platform } from 'react-native'
import { textStorage } from '../storage/storage'

export type NotificationPermission = 'notDetermined' | 'denied' | 'authorized'

const PERMISSION = 'android.permission.POST_NOTIFICATIONS'
// Until Android 13 an app may notify without asking.
const FIRST_TO_ASK = 33

// Android tells a refusal and a question never put by the same word.
const ASKED_KEY = 'qor.notifications.asked'

export const notificationPermission = async (): Promise<NotificationPermission> => {
  if (Number(Platform.Version) < FIRST_TO_ASK) return 'authorized'
  if (await PermissionsAndroid.check(PERMISSION)) return 'authorized'
  return (await textStorage.getItem(ASKED_KEY)) ? 'denied' : 'notDetermined'
}

/** Shows the system's question, unless it has been answered. */
export const askForNotifications = async (): Promise<boolean> => {
  if ((await notificationPermission()) === 'authorized') return true
  const answer = await PermissionsAndroid.request(PERMISSION)
  await textStorage.setItem(ASKED_KEY, 'true')
  return answer === 'granted'
}

export const openNotificationSettings = (packageId: string): Promise<void> =>
  Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
    { key: 'android.provider.extra.APP_PACKAGE', value: packageId },
  ])

export const openAppSettings = (): Promise<void> => Linking.openSettings()
