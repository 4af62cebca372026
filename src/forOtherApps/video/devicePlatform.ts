import {
  type Browser,
  getPlatform,
  getDeviceInfo as readUserAgent,
} from '@/platform/system/userAgent'

export const devices = {
  iOS: 'iOS',
  AndroidOS: 'AndroidOS',
  desktop: 'desktop',
  mobile: 'mobile',
} as const

const DEVICE_OF_PLATFORM = {
  ANDROID: devices.AndroidOS,
  DESKTOP: devices.desktop,
  IOS: devices.iOS,
} as const

/** Missing in a phone's app and on a web server. */
const currentBrowser = (): Browser | undefined =>
  typeof document === 'undefined' ? undefined : navigator

interface PageRequest {
  readonly query?: { readonly device?: string | undefined } | undefined
}

/** The `device` in a page's address, or else one of `devices`: "desktop" without a browser. */
export const getDevicePlatform = (request?: PageRequest, browser = currentBrowser()): string =>
  request?.query?.device || (browser ? DEVICE_OF_PLATFORM[getPlatform(browser)] : devices.desktop)

/** Describes the browser and its system; "" without a browser. */
export const getDeviceInfo = (browser = currentBrowser()) => (browser ? readUserAgent(browser) : '')

/** Whether the browser is a tablet's that asks for pages for computers. */
export const iPadRequestDesktopCheck = (browser = currentBrowser()): boolean => {
  if (!browser) return false
  const { model, osName, version } = readUserAgent(browser)
  const isOnMac = model === devices.mobile && osName === 'Mac OS' && version === 'Safari'
  return isOnMac && Number(browser.maxTouchPoints) > 0
}
