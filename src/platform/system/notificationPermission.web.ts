import { showDialog } from '../views/dialog'
import type { NotificationPermission } from './notificationPermission'

const PERMISSIONS = { default: 'notDetermined', denied: 'denied', granted: 'authorized' } as const

// Some browsers notify only for pages that the user has installed, and lack this otherwise.
const canNotify = () => 'Notification' in window

export const notificationPermission = async (): Promise<NotificationPermission> =>
  canNotify() ? PERMISSIONS[Notification.permission] : 'denied'

export const askForNotifications = async (): Promise<boolean> =>
  canNotify() && (await Notification.requestPermission()) === 'granted'

/** No page can open its browser's settings. */
const tellWhere = async (): Promise<void> =>
  showDialog({
    title: 'Ask your browser',
    message: 'What this page may do is set in the browser, beside the page’s address.',
  })

export const openNotificationSettings = (_packageId: string): Promise<void> => tellWhere()

export const openAppSettings = tellWhere
