import { ICON_TYPES } from '@/components/icons/iconTypes'

/** What a failure looks like to the user: whether he is offline is all that he can change. */
export const failureView = (isOffline: boolean) =>
  isOffline
    ? {
        iconName: ICON_TYPES.NO_CONNECTION,
        title: "You're offline",
        subtitle: 'Check your connection and try again.',
      }
    : { iconName: ICON_TYPES.WARNING, title: 'Something went wrong' }
