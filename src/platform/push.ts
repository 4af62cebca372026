type PermissionStatus = 'notDetermined' | 'denied' | 'authorized'

const tags = new Map<string, string>()
let userId = ''

/** Without a push service nothing is sent; what is told holds until the app ends. */
export const PushNotifications = {
  checkNotificationStatus: async (): Promise<PermissionStatus> => 'notDetermined',

  getDeviceState: async () => ({ hasNotificationPermission: false, userId: '' }),

  getTags: async (): Promise<Record<string, string>> => Object.fromEntries(tags),

  setNotification({ tag, value }: { readonly tag: string; readonly value: boolean | string }) {
    tags.set(tag, String(value))
  },

  getUserId: () => userId,

  setUserId(id: string) {
    userId = id
  },

  deleteUserId() {
    userId = ''
  },
}
