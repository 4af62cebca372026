// The gateway's names for kinds of devices.

export const PLATFORMS = { ANDROID: 'ANDROID', IOS: 'IOS', DESKTOP: 'DESKTOP' } as const

export const FORM_FACTORS = {
  DESKTOP: 'DESKTOP',
  MOBILE_APP: 'MOBILE_APP',
  MOBILE_WEB: 'MOBILE_WEB',
  TABLET_APP: 'TABLET_APP',
  TABLET_WEB: 'TABLET_WEB',
} as const
