/*
 * Checks the ad configuration with tables of cases: which banner a set of flags requests, which
 * size a slot gets on each kind of device, and how targeting is converted. The expected values are
 * written out, so a changed ad constant can fail here.
 */
import { getEnumParams } from './bannerKinds'
import { blingSlotStyles, slotBox, viewportBlingSlotStyles } from './blingSlotStyles'
import { cleanTargeting } from './targeting'

const banner1 = { adSize: 'BANNER', slot: 'banner1' }

test.each([
  ['a tablet requests the same `banner` as a phone', { banner: true }, true, banner1],
  ['the first kind in `KINDS` counts', { leaderboard: true, banner: true }, false, banner1],
  [
    'the banner `spon2` has a size, but no slot',
    { spon2: true },
    false,
    { adSize: '112x24', height: 24, width: 112 },
  ],
  [
    'a pick alert has a size of its own on a tablet',
    { draftPickAlert: true },
    true,
    { adSize: '80x64', height: 64, width: 80 },
  ],
  ['a banner without a kind has no size', { banner: false }, false, {}],
])('%s', (_name, flags, isTablet, asked) => {
  expect(getEnumParams(flags, isTablet)).toEqual(asked)
})

// On a tablet `spon9` first gets 220 by 30 with the other sponsors and is then replaced by the
// square, while `hero` is a square only in the viewport table.
test.each([
  ['phone', 'banner1', blingSlotStyles, [320, 50]],
  ['tablet', 'banner1', blingSlotStyles, [728, 90]],
  ['tablet', 'dc_spon-drivesum3', blingSlotStyles, [220, 30]],
  ['tablet', 'spon9', blingSlotStyles, [160, 160]],
  ['tablet', 'hero', blingSlotStyles, [320, 50]],
  ['tablet', 'hero', viewportBlingSlotStyles, [160, 160]],
  ['phone', 'a slot of the caller’s own', blingSlotStyles, [undefined, undefined]],
])('the size of an ad slot on a %s: %s', (deviceType, slot, slots, size) => {
  const { height, width } = slotBox(slots, { deviceType, slot })
  expect([width, height]).toEqual(size)
})

test('title and category lose special characters, and empty values aren’t sent', () => {
  // The hyphen is dropped from `title` but stays in `slot`, because only `title` and `categoryId`
  // are cleaned. `Ü` goes too, since only unaccented letters pass.
  const targeting = { title: 'waivers-report 1', categoryId: 'Über', slot: 'pickeval-spon' }
  expect(cleanTargeting({ ...targeting, leagueSpon: undefined, test: true })).toEqual({
    title: 'waiversreport_1',
    categoryId: 'ber',
    slot: 'pickeval-spon',
    test: 'on',
  })
})
