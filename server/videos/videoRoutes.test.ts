/** @jest-environment node */
import { openTestServer } from '../testing/testServer'

/**
 * All cases share this one server. Awaiting the same promise again gives the same result, so it
 * starts only once.
 */
const opening = openTestServer()

const FILE = '/videos/files/story-7.webm'

test.each([
  ['the start', 'bytes=0-3', 206, (length: number) => `bytes 0-3/${length}`],
  [
    'everything from byte 100 on',
    'bytes=100-',
    206,
    (length: number) => `bytes 100-${length - 1}/${length}`,
  ],
  ['the end', 'bytes=-10', 206, (length: number) => `bytes ${length - 10}-${length - 1}/${length}`],
  [
    'more than there is',
    'bytes=9-99999999',
    206,
    (length: number) => `bytes 9-${length - 1}/${length}`,
  ],
  ['a part beyond the end', 'bytes=99999999-', 416, (length: number) => `bytes */${length}`],
  ['a range in seconds', 'seconds=3-', 200, () => undefined],
])('a request for %s (%s) gets status %i', async (_name, range, status, contentRange) => {
  const { server } = await opening
  // Without a Range header the route sends the whole film, which gives both the length for the
  // expected headers and the bytes to compare with.
  const whole = (await server.inject(FILE)).rawPayload
  const part = await server.inject({ headers: { range }, url: FILE })
  expect(part.statusCode).toBe(status)
  expect(part.headers['content-range']).toBe(contentRange(whole.length))
  if (status === 206) {
    // Takes the positions from the expected header: "bytes 0-3/500" gives 0, 3 and 500, and the
    // last is ignored. `subarray` excludes its end, hence `to + 1`.
    const [from = 0, to = 0] = (contentRange(whole.length) ?? '').match(/\d+/g)?.map(Number) ?? []
    expect(part.rawPayload.equals(whole.subarray(from, to + 1))).toBe(true)
  }
})
