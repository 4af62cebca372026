export interface Browser {
  readonly userAgent: string
  /** Number of fingers that the screen can detect. */
  readonly maxTouchPoints?: number | undefined
}

type Names = readonly (readonly [name: string, pattern: RegExp])[]

/** The first match counts, since many browsers also send the names of others. */
const BROWSERS: Names = [
  ['Edge', /Edg/],
  ['Opera', /OPR|OPiOS/],
  ['Firefox', /Firefox|FxiOS/],
  ['Chrome', /Chrome|CriOS/],
  ['Safari', /Safari/],
]

/** The patterns also find the version. Linux sends none. */
const SYSTEMS: Names = [
  ['iOS', /(?:iPhone|iPad|iPod).*? OS ([\d_]+)/],
  ['Android', /Android ([\d.]+)/],
  ['Windows', /Windows NT ([\d.]+)/],
  ['Mac OS', /Mac OS X ([\d_.]+)/],
  ['Linux', /Linux()/],
]

/** Some tablets identify as a Macintosh, which has no touch screen. */
const seemsToBeComputer = ({ maxTouchPoints = 0, userAgent }: Browser) =>
  userAgent.includes('Macintosh') && maxTouchPoints > 0

/** The browser's platform, as the gateway names it. */
export const getPlatform = (browser: Browser): 'ANDROID' | 'DESKTOP' | 'IOS' => {
  const { userAgent } = browser
  if (/iPhone|iPad|iPod/.test(userAgent) || seemsToBeComputer(browser)) return 'IOS'
  return userAgent.includes('Android') ? 'ANDROID' : 'DESKTOP'
}

/** Describes the browser and its system. `version` is the browser's name, such as "Chrome". */
export const getDeviceInfo = (browser: Browser) => {
  const { userAgent } = browser
  const [osName = '', system] = SYSTEMS.find(([, pattern]) => pattern.test(userAgent)) ?? []
  return {
    model: getPlatform(browser) === 'DESKTOP' ? 'desktop' : 'mobile',
    osName,
    osVersion: system?.exec(userAgent)?.[1]?.replaceAll('_', '.') ?? '',
    version: BROWSERS.find(([, pattern]) => pattern.test(userAgent))?.[0] ?? '',
  }
}
