/*
 * Builds small BIF files in memory and serves them through a replaced `fetch`, to check which
 * picture `BifParser` finds for a time, what it makes of unusable files, and when it loads again.
 */
import { BifParser } from './bif'

const HEADER = 64
const ENTRY = 8

/** A file with texts instead of pictures, each for two seconds. */
const write = (pictures: readonly string[], { cutTo }: { readonly cutTo?: number } = {}) => {
  // The table has an extra entry for the end: with three pictures, the data starts at 64 + 4 * 8 =
  // 96.
  const start = HEADER + (pictures.length + 1) * ENTRY
  const file = Buffer.alloc(start + pictures.join('').length)
  file.set([0x89, ...Buffer.from('BIF\r\n'), 0x1a, 0x0a])
  file.writeUInt32LE(pictures.length, 12)
  // Milliseconds per step. Entry times count steps, so picture 1 starts at 2 seconds.
  file.writeUInt32LE(2000, 16)
  let place = start
  // The empty text adds the end entry, whose place tells where the last picture stops.
  for (const [index, picture] of [...pictures, ''].entries()) {
    file.writeUInt32LE(picture ? index : 0xffffffff, HEADER + index * ENTRY)
    file.writeUInt32LE(place, HEADER + index * ENTRY + 4)
    // `write` returns the number of bytes, which leads to the next picture.
    place += file.write(picture, place)
  }
  return file.subarray(0, cutTo)
}

const open = async (file: Buffer, status = 200) => {
  global.fetch = async () => new Response(new Uint8Array(file), { status })
  const parser = new BifParser('https://videos.test/pvw-med.bif')
  await parser.init()
  return (seconds: number) => {
    const [, picture] = parser.getFrameFor(seconds)?.split('data:image/jpeg;base64,') ?? []
    return picture && Buffer.from(picture, 'base64').toString()
  }
}

const realFetch = global.fetch
afterEach(() => {
  global.fetch = realFetch
})

test('each time of the film has the right picture', async () => {
  const pictureAt = await open(write(['kickoff', 'pass', 'touchdown']))
  expect([0, 1.5, 2, 5, 600].map(pictureAt)).toEqual([
    'kickoff',
    'kickoff',
    'pass',
    'touchdown',
    'touchdown',
  ])
})

// The web page is longer than a header, so the signature has to rule it out. The cut table keeps
// one entry, which isn't enough to know where its picture ends.
test.each([
  ['a web page instead of the file', Buffer.from('<!doctype html>'.repeat(9)), 200],
  ['an error reply', write(['kickoff']), 404],
  ['a file that ends inside its table', write(['kickoff', 'pass'], { cutTo: HEADER + ENTRY }), 200],
  ['an empty file', Buffer.alloc(0), 200],
])('%s gives no pictures', async (_name, file, status) => {
  expect((await open(file, status))(0)).toBeUndefined()
})

test('a file that got lost is loaded by a later call, and then not again', async () => {
  const answers = [
    () => Promise.reject(new TypeError('Offline')),
    async () => new Response('', { status: 503 }),
    async () => new Response(new Uint8Array(write(['kickoff']))),
  ]
  global.fetch = () => answers.shift()?.() ?? Promise.reject(new Error('One request too many'))
  const parser = new BifParser('https://videos.test/pvw-med.bif')
  // A fourth request would fail inside `init`, which would then return true because of the
  // pictures it has. The last false proves that none was sent.
  const news = [await parser.init(), await parser.init(), await parser.init(), await parser.init()]
  expect(news).toEqual([false, false, true, false])
  expect(parser.getFrameFor(0)).toBeDefined()
})
