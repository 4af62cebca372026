import { games } from '@/api/gateway/football/models/games'
import { liveSummaries } from '@/api/gateway/football/models/liveSummaries'
import { openTestServer } from '../server/testing/testServer'
import { isQuick } from './support/isQuick'
import { runToEnd } from './support/runToEnd'

// The longest time to decode a live week's replies, relative to `JSON.parse`. During games, the app
// decodes such replies again and again.
const LIMIT = 1.5
const ROUNDS = isQuick ? 3 : 101
const CALLS = 100
const WEEK = 1
const HOUR = 3_600_000

interface Reply {
  readonly text: string
  readonly json: unknown
  readonly decode: (json: unknown) => unknown
}

/** The gateway's replies during the last game of a week in which every club plays. */
const readReplies = async (): Promise<Reply[]> => {
  const { ask, askForToken, clock, season, server } = await openTestServer()
  const lastGame = season.gamesOfWeek(WEEK).at(-1)
  clock.now = (lastGame?.kickoff ?? clock.now) + HOUR
  const { data } = await askForToken({})
  const read = async (path: string, decode: Reply['decode']) => {
    const reply = await ask('GET', `/football/v2${path}`, { token: data.accessToken })
    if (reply.status !== 200) throw new Error(`${path} answered with status ${reply.status}`)
    return { text: JSON.stringify(reply.data), json: reply.data, decode }
  }
  const { year } = season
  const replies = [
    await read(`/games/season/${year}/seasonType/REG/week/${WEEK}`, games.GamesFromJSON),
    await read(
      `/stats/live/game-summaries?season=${year}&seasonType=REG&week=${WEEK}`,
      liveSummaries.GameSummaryCollectionFromJSON,
    ),
  ]
  await server.close()
  return replies
}

/** Microseconds per call. */
const measure = (work: () => void) => {
  const start = performance.now()
  for (let call = 0; call < CALLS; call += 1) work()
  return ((performance.now() - start) * 1000) / CALLS
}

const run = async () => {
  const replies = await readReplies()
  // Parsing and decoding alternate, so that other work on the machine slows down both. The median
  // ignores rounds in which only one was slow.
  const rounds = Array.from({ length: ROUNDS }, () => {
    const parsing = measure(() => replies.forEach(({ text }) => void JSON.parse(text)))
    const decoding = measure(() => replies.forEach(({ json, decode }) => void decode(json)))
    return { parsing, decoding, ratio: decoding / parsing }
  })
  const [median] = rounds.sort((one, other) => one.ratio - other.ratio).slice(ROUNDS >> 1)
  if (!median) throw new Error('Nothing was measured')
  const { parsing, decoding, ratio } = median
  console.log(
    `A live week: parsed in ${parsing.toFixed(1)} µs, decoded in ${decoding.toFixed(1)} µs`,
  )
  console.log(`Decoding takes ${ratio.toFixed(2)} times JSON.parse (limit ${LIMIT})`)
  if (ratio > LIMIT && !isQuick) process.exitCode = 1
}

runToEnd(run)
