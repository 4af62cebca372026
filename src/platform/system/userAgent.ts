interface Browser {
  /** By what it says to every page. */
  readonly userAgent: string
  /** With how many fingers its user can touch a page at once. */
  readonly maxTouchPoints?: number | undefined
}

type Names = readonly (readonly [name: string, pattern: RegExp])[]

/** The first that fits; many call themselves by the names of others as well. */
const BROWSERS: Names = [
  ['Edge', /Edg/],
  ['Opera', /OPR|OPiOS/],
  ['Firefox', /Firefox|FxiOS/],
  ['Chrome', /Chrome|CriOS/],
  ['Safari', /Safari/],
]

/** Each with its version. */
const SYSTEMS: Names = [
  ['iOS', /(?:iPhone|iPad|iPod).*? OS ([\d_]+)/],
  ['Android', /Android ([\d.]+)/],
  ['Windows', /Windows NT ([\d.]+)/],
  ['Mac OS', /Mac OS X ([\d_.]+)/],
  ['Linux', /Linux()/],
]

/** Some tablets ask for the pages of computers; only their fingers tell. */
const iPadRequestDesktopCheck = ({ maxTouchPoints = 0, userAgent }: Browser) =>
  userAgent.includes('Macintosh') && maxTouchPoints > 0

/** On what a browser runs, by the names that the league has for it. */
export const getPlatform = (browser: Browser): 'ANDROID' | 'DESKTOP' | 'IOS' => {
  const { userAgent } = browser
  if (/iPhone|iPad|iPod/.test(userAgent) || iPadRequestDesktopCheck(browser)) return 'IOS'
  return userAgent.includes('Android') ? 'ANDROID' : 'DESKTOP'
}

/** What a browser tells of itself and of the device under it. */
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
