/** @jest-environment node */
import { readAd } from '@/platform/services/adPlayer'
import { openTestServer } from '../testing/testServer'

/**
 * One server for all tests here, so its ad counts carry over from test to test. Opening a report
 * address in another test would break the one that expects each count to be 1.
 */
const league = openTestServer()

// `BANNER` stands for 320x50 and 220x30 is read as it is. 0x0 has the right form, but its sides
// are below the minimum of 1.
test.each([
  ['a named size', 'unit=/1000/app/home&size=BANNER', 200, 'image/png'],
  ['a size in points', 'unit=/1000/app/home&size=220x30', 200, 'image/png'],
  ['a size of zero', 'unit=/1000/app/home&size=0x0', 400, 'application/json; charset=utf-8'],
])('a banner is drawn only in a valid size: %s', async (_name, query, status, type) => {
  const { ask } = await league
  const reply = await ask('GET', `/ads/banner?${query}`)
  expect([reply.status, reply.headers['content-type']]).toEqual([status, type])
})

const askForAd = async (unit: string, size = '640x360') => {
  const { server } = await league
  return (await server.inject(`/gampad/ads?iu=/1/app/${unit}&output=xml_vast3&sz=${size}`)).body
}

test('a video ad’s film and page can be opened, and each of its events is counted', async () => {
  const { server } = await league
  const ad = readAd(await askForAd('video/home'))
  expect(ad).toMatchObject({ duration: 12, skippableAfter: 3 })
  const open = (address = '') => server.inject(new URL(address).pathname)
  expect((await open(ad?.address)).headers['content-type']).toBe('video/webm')
  expect((await open(ad?.clickThroughUrl)).body).toContain('Your ad here')
  for (const address of Object.values(ad?.reports ?? {}).flat()) await open(address)
  const { body: page } = await server.inject('/league-site/ads')
  // Seven events: the five stages, the impression and the click. One reported twice would show 2
  // and not match.
  expect(page.match(/<p>[^<]+: 1<\/p>/g)).toHaveLength(7)
})

test('a tall video player gets a tall ad; ad units for tests get no ad or a broken reply', async () => {
  // 640 is more than 360, so the reply lists the tall file.
  expect(readAd(await askForAd('video/team', '360x640'))?.address).toMatch(/-tall.webm$/)
  expect(readAd(await askForAd('video/unsold'))).toBeUndefined()
  // Fetched outside `expect`, so that only `readAd` can be what throws.
  const torn = await askForAd('video/torn')
  expect(() => readAd(torn)).toThrow()
})
