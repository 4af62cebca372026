/*
 * Compares how five functions judge the same stream around its start and end, which shows that
 * they differ at the edges and when a time is missing. `MEANINGS` gives them one signature, a
 * stream and a moment, so that a single table can describe them all. The last test covers how long
 * `untilNextAiring` says to wait.
 */
import { HOUR } from '@/util/durations'
import { currentBrivioAiring, validProgram } from './catalogue/shows'
import { hasStarted, untilNextAiring } from './onAir'
import { getLiveBrivioStream, getLiveStreams } from './streams/liveStreams'

const [START, END] = ['2025-10-05T17:00:00.000Z', '2025-10-05T20:00:00.000Z'] as const
const airing = { endTime: END, hostNetwork: 'QORBX', startTime: START }

/**
 * The functions needn't return the same kind of value, since the test only looks at whether a
 * result is truthy.
 */
const MEANINGS = {
  airing: (stream: object, now: number) => currentBrivioAiring([stream], now),
  brivio: (stream: object, currentTime: number) =>
    getLiveBrivioStream({ currentTime, liveStreams: [stream] }),
  live: (stream: object, now: number) => getLiveStreams({ liveStreams: [stream] }, now)[0],
  show: (stream: object, now: number) => validProgram(stream, now),
  started: hasStarted,
}

type Meaning = keyof typeof MEANINGS

/**
 * The rest pattern copies the airing without one field; the underscored names only take the field
 * that is left out.
 */
const { endTime: _end, ...endless } = airing
const { startTime: _start, ...old } = airing

// Each text has four characters: before the start, at the start, at the end and after it. "x" means
// that the function accepts the stream.
test.each<[string, object, Readonly<Record<Meaning, string>>]>([
  [
    'an airing',
    airing,
    { airing: '.xx.', brivio: '.x..', live: '.x..', show: 'xx..', started: '.xxx' },
  ],
  [
    'an airing without an end time',
    endless,
    { airing: '....', brivio: '....', live: '....', show: '....', started: '.xxx' },
  ],
  [
    'an airing without a start time',
    old,
    { airing: '....', brivio: '....', live: 'xx..', show: 'xx..', started: '....' },
  ],
])('each function accepts %s at the right moments', (_name, stream, expected) => {
  // One millisecond outside each edge is enough to tell `<` from `<=`. For example, ".x.." means
  // that the end itself is already too late, and ".xx." that it still counts.
  const moments = [Date.parse(START) - 1, Date.parse(START), Date.parse(END), Date.parse(END) + 1]
  for (const [meaning, isOn] of Object.entries(MEANINGS)) {
    const found = moments.map((moment) => (isOn(stream, moment) ? 'x' : '.')).join('')
    // The function's name is compared along with its pattern, so a failure tells which one
    // differs.
    expect([meaning, found]).toEqual([meaning, expected[meaning as Meaning]])
  }
})

test.each([
  ['before its start', -1, 1],
  ['at its start', 0, 3 * HOUR],
  ['at its end', 3 * HOUR, Number.POSITIVE_INFINITY],
])('the time until a stream begins or ends, %s', (_name, sinceStart, pause) => {
  // The empty stream has no times, so its `NaN` values drop out. At the start, the start itself no
  // longer lies ahead, which leaves the end, 3 hours away. At the end nothing is left, and
  // `Math.min()` without arguments gives `Infinity`.
  expect(untilNextAiring([airing, {}], Date.parse(START) + sinceStart)).toBe(pause)
})
