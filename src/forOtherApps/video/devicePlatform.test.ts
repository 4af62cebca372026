/*
 * Feeds browsers and page requests to the platform checks, and expects both a platform and whether
 * a tablet is asking for desktop pages.
 */
import { getDeviceInfo, getDevicePlatform, iPadRequestDesktopCheck } from './devicePlatform'

const MAC = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/17.4 Safari/605.1.15'
const IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 15_0 like Mac OS X) Mobile/15E148 Safari/604.1'
const ANDROID = 'Mozilla/5.0 (Linux; Android 14; Phone) Chrome/126.0.0.0 Mobile Safari/537.36'

/**
 * Both send the same user agent, so only the touch points tell the tablet from the computer.
 */
const computer = { maxTouchPoints: 0, userAgent: MAC }
const tablet = { maxTouchPoints: 5, userAgent: MAC }

// An undefined browser makes the default parameters call `currentBrowser`, which finds none here,
// so the platform is "desktop". A device in the address wins over the browser.
test.each([
  ['an iPhone', undefined, { userAgent: IPHONE }, 'iOS', false],
  ['a tablet that asks for desktop pages', undefined, tablet, 'iOS', true],
  ['an Android phone', undefined, { userAgent: ANDROID }, 'AndroidOS', false],
  ['a computer', undefined, computer, 'desktop', false],
  ['an app', undefined, undefined, 'desktop', false],
  ['a page whose address names a device', 'fridge', computer, 'fridge', false],
])('the platform of %s', (_name, device, browser, platform, asksForDesktop) => {
  expect(getDevicePlatform({ query: { device } }, browser)).toBe(platform)
  expect(iPadRequestDesktopCheck(browser)).toBe(asksForDesktop)
})

test('an app has no browser to describe', () => expect(getDeviceInfo()).toBe(''))
