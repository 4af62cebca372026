/*
 * Checks which platform and description `userAgent.ts` derives from what a browser tells about
 * itself. Each row goes through both functions, which have to agree, since `getDeviceInfo` takes
 * its model from `getPlatform`.
 */
import { getDeviceInfo, getPlatform } from './userAgent'

/**
 * Used by two rows: only the touch points, 0 or 5, decide between DESKTOP and IOS.
 */
const MAC =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.4 Safari/605.1.15'
/**
 * Also contains "Safari", so Chrome has to come before it in `BROWSERS`.
 */
const IPHONE =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 15_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) CriOS/120.0 Mobile/15E148 Safari/604.1'
/**
 * Contains "Linux" too: Android must be tried first.
 */
const PHONE =
  'Mozilla/5.0 (Linux; Android 14; Phone) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/126.0.0.0 Mobile Safari/537.36'
const WINDOWS =
  'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/126.0.0.0 Safari/537.36 Edg/126.0.0.0'

test.each([
  ['a computer', { maxTouchPoints: 0, userAgent: MAC }, 'DESKTOP', 'desktop Mac OS 10.15.7 Safari'],
  [
    'a tablet that identifies as a computer',
    { maxTouchPoints: 5, userAgent: MAC },
    'IOS',
    'mobile Mac OS 10.15.7 Safari',
  ],
  ['an iPhone', { userAgent: IPHONE }, 'IOS', 'mobile iOS 15.0 Chrome'],
  ['an Android phone', { userAgent: PHONE }, 'ANDROID', 'mobile Android 14 Chrome'],
  [
    'a computer with a touch screen',
    { maxTouchPoints: 10, userAgent: WINDOWS },
    'DESKTOP',
    'desktop Windows 10.0 Edge',
  ],
  ['an unknown browser', { userAgent: '' }, 'DESKTOP', 'desktop   '],
])('the platform and description of %s', (_name, browser, platform, described) => {
  // Joined with spaces, so three unknown parts leave "desktop" and three spaces.
  const { model, osName, osVersion, version } = getDeviceInfo(browser)
  expect([getPlatform(browser), [model, osName, osVersion, version].join(' ')]).toEqual([
    platform,
    described,
  ])
})
