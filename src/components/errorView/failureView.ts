import { ICON_TYPES } from '@/components/icons/iconTypes'

/** The error view's icon and texts: one set for being offline, and one for all other failures. */
export const failureView = (isOffline: boolean) =>
  isOffline
    ? {
        iconName: ICON_TYPES.NO_CONNECTION,
        title: "You're offline",
        subtitle: 'Check your connection and try again.',
      }
    : { iconName: ICON_TYPES.WARNING, title: 'Something went wrong' }
