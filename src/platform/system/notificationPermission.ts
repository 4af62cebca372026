// biome-ignore lint/correctness/useReactNativePlatformComponents: this file is for Android
import { Linking, PermissionsAndroid, Platform } from 'react-native'
import { textStorage } from '../storage/storage'

export type NotificationPermission = 'notDetermined' | 'denied' | 'authorized'

const PERMISSION = 'android.permission.POST_NOTIFICATIONS'
// The API level of Android 13. Before that, apps need no permission.
const FIRST_TO_ASK = 33

// Android has the same status for a refusal and for a question that was never shown.
const ASKED_KEY = 'qor.notifications.asked'

export const notificationPermission = async (): Promise<NotificationPermission> => {
  if (Number(Platform.Version) < FIRST_TO_ASK) return 'authorized'
  if (await PermissionsAndroid.check(PERMISSION)) return 'authorized'
  return (await textStorage.getItem(ASKED_KEY)) ? 'denied' : 'notDetermined'
}

/** Shows the system's question, unless the user has agreed already. */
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
