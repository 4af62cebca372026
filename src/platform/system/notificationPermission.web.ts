import { showDialog } from '../views/dialog'
import type { NotificationPermission } from './notificationPermission'

const PERMISSIONS = { default: 'notDetermined', denied: 'denied', granted: 'authorized' } as const

// Some browsers only have `Notification` for installed pages.
const canNotify = () => 'Notification' in window

export const notificationPermission = async (): Promise<NotificationPermission> =>
  canNotify() ? PERMISSIONS[Notification.permission] : 'denied'

export const askForNotifications = async (): Promise<boolean> =>
  canNotify() && (await Notification.requestPermission()) === 'granted'

/** Tells where the setting is, since a page can't open the browser's settings. */
const tellWhere = async (): Promise<void> =>
  showDialog({
    title: 'Check your browser settings',
    message: 'Open the site settings next to the page’s address to change what this site can do.',
  })

export const openNotificationSettings = (_packageId: string): Promise<void> => tellWhere()

export const openAppSettings = tellWhere
