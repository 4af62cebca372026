/** @jest-environment node */
import { BufferSource, Input, MP4 } from 'mediabunny'
import { HOUR, MINUTE } from '@/util/durations'
import { openTestServer } from '../../testing/testServer'
import { gameStreamId } from '../schedule/games'

/**
 * The tests share this server and its clock, which the game's test moves.
 */
const opening = openTestServer()

const read = async (address: string) => {
  const { server } = await opening
  return server.inject(`/videos/${address}`)
}

test('a long video repeats a short film, and the times keep counting up', async () => {
  const { body } = await read('streams/opening-night/wide.m3u8')
  const pieces = body.split('\n').filter((line) => line.endsWith('.m4s'))
  expect(pieces).toHaveLength(400)
  const film = /pieces\/[\w-]+/.exec(pieces[0] ?? '')?.[0]
  const start = (await read(`${film}/start.mp4`)).rawPayload
  for (const index of [0, 7, 8, 399]) {
    const piece = (await read(`${film}/${index}.m4s`)).rawPayload
    // A piece can't be read alone; the header in front describes its tracks.
    const source = new BufferSource(Buffer.concat([start, piece]))
    const input = new Input({ formats: [MP4], source })
    const times = [await input.getFirstTimestamp(), await input.computeDuration()]
    // `computeDuration` gives the time at which the piece ends, not its length, so piece 399 must
    // give 1197 and 1200. Rounding allows for sound and picture that don't end exactly together.
    expect(times.map(Math.round)).toEqual([index * 3, index * 3 + 3])
  }
})

/**
 * Takes the part of each program's id after the last hyphen.
 */
const programsIn = (playlist: string) =>
  [...playlist.matchAll(/DATERANGE:ID="[^"]+-(\w+)"/g)].map(([, program]) => program)

test('a game’s stream follows the clock, names its programs and ends', async () => {
  const { clock, season } = await opening
  const game = season.games.find(({ kickoff }) => kickoff > clock.now + HOUR)
  if (!game) throw new Error('The season is over')
  const address = `streams/${gameStreamId(game)}/wide.m3u8`
  const lookAt = async (moment: number) => {
    clock.now = moment
    const { body, statusCode } = await read(address)
    return {
      first: Number(/MEDIA-SEQUENCE:(\d+)/.exec(body)?.[1]),
      programs: programsIn(body),
      statusCode,
    }
  }
  // No program is on air this early and there is no recording yet, so the stream isn't found.
  expect(await lookAt(game.kickoff - HOUR)).toMatchObject({ statusCode: 404 })
  const before = await lookAt(game.kickoff - MINUTE)
  expect(before.programs).toEqual(['pregame'])
  // Two minutes lie between the two looks, which is 40 pieces of 3 seconds. The earlier program
  // stays in the list.
  expect(await lookAt(game.kickoff + MINUTE)).toEqual({
    first: before.first + 40,
    programs: ['pregame', 'game'],
    statusCode: 200,
  })
  // The game's end is found by moving the clock until the season reports it.
  while (season.gameState(game).phase !== 'FINAL') clock.now += MINUTE
  expect((await lookAt(clock.now)).programs).toEqual(['pregame', 'game', 'end'])
  expect(await lookAt(clock.now + 20 * MINUTE)).toMatchObject({ statusCode: 404 })
})

// Every plain object inherits a `constructor`, so a lookup that didn't check for own keys would
// take it for a language.
test.each(['captions/constructor/1.vtt', 'streams/opening-night/constructor.m3u8'])(
  'there is no %s',
  async (address) => expect((await read(address)).statusCode).toBe(404),
)
