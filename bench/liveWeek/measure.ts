/*
 * Measures what a poll costs during live games: storing the reply and computing the roster,
 * matchup and points, as a share of the time to parse the same text. `playOn` changes the reply,
 * `fold` puts it into the store, `recompute` reads the result back through the selectors, and
 * `compare` times these steps over many rounds. The same week is then used to check that an
 * unchanged reply leaves the store's slices alone and that repeated updates don't pile up in
 * memory. Failures are collected and reported at the end, so one doesn't hide the others.
 */
import { getLeagueSettings } from '@/domain/league/selectors'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import { getTeamStats } from '@/domain/roster/teamStats'
import { getMatchupRoster, getTeamRoster } from '@/domain/roster/weekRosters'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import type { AppStore } from '@/store/getStore'
import { isQuick } from '../support/isQuick'
import { median } from '../support/median'
import { runToEnd } from '../support/runToEnd'
import { openWeek } from './openWeek'

// The longest time to store a reply and compute what the screens show, relative to parsing it.
const LIMIT = 0.5
const TRIES = isQuick ? 1 : 5
const ROUNDS = isQuick ? 3 : 60
const UPDATES = isQuick ? 3 : 100
/**
 * In bytes, for the second batch of updates as a whole: 100 KB over 100 updates allows 1 KB for
 * each.
 */
const GROWTH_LIMIT = 100_000

type OpenWeek = Awaited<ReturnType<typeof openWeek>>

/** Computes what the roster and the matchup show. */
const recompute = ({ id, store }: OpenWeek) => {
  // The state is read anew on each call, so the selectors get the slices that the latest `fold`
  // produced.
  const { gameState, leagueState, matchupState, ...state } = store.getState()
  const { playerState, playerStatsState, qorState, teamRosterState } = state
  const { leagueId } = id
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const gameConfig = gameState.vuzazadConfig
  const scoringConfig = getScoringConfig({ gameConfig, leagueSettings })
  const rosters = { gameConfig, leagueSettings, teamRosterState }
  const scoring = { playerState, playerStatsState, qorState, scoringConfig }
  const matchups = matchupState.teamMatchups?.[leagueId]?.[id.week] ?? []
  const matchup = matchups.find(({ awayTeamId, homeTeamId }) =>
    [awayTeamId, homeTeamId].includes(id.teamId),
  )
  // Without a matchup there would be less to compute, and the measured time would look too good.
  if (!matchup) throw new Error('The team has no matchup this week')
  const { awayTeamId = '', homeTeamId = '' } = matchup
  return {
    roster: getTeamRoster({ ...rosters, id }),
    matchup: getMatchupRoster({ ...rosters, matchup }),
    points: [awayTeamId, homeTeamId].map((teamId) =>
      getTeamStats({ ...rosters, ...scoring, gameState, id: { ...id, teamId } }),
    ),
  }
}

/**
 * Dispatches the success action directly, so the timing covers the store's work and no request.
 */
const fold = ({ id, store }: OpenWeek, statsResponse: unknown) =>
  store.dispatch({
    type: playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_SUCCESS,
    payload: { params: id, statsResponse },
  })

/** Adds a yard for every `share`-th player, and returns the reply as text. */
const playOn = ({ id, reply }: OpenWeek, share: number) => {
  const { players } = reply.games[reply.systemConfig.currentGameId]
  const lines = Object.values<{ stats: { week: Record<string, Record<string, object>> } }>(players)
  for (const [index, { stats }] of lines.entries()) {
    // With a share of 10, players 0, 10, 20 and so on gain a yard. With a share of 1 the remainder
    // is 0 for every index, so all of them do.
    if (index % share) continue
    // The 0 counts only for a player without yards, who then gets 1; a line with 57 yards gets 58.
    // The reply itself is changed, so yards add up over calls and each text brings news to the
    // store.
    const line = { 14: 0, ...stats.week[id.season]?.[id.week] }
    stats.week = { [id.season]: { [id.week]: { ...line, 14: line[14] + 1 } } }
  }
  return JSON.stringify(reply)
}

const timed = <Result>(work: () => Result) => {
  const start = performance.now()
  const result = work()
  return { result, took: performance.now() - start }
}

const compare = (week: OpenWeek, share: number) => {
  const rounds = Array.from({ length: ROUNDS }, () => {
    const text = playOn(week, share)
    const parsing = timed((): unknown => JSON.parse(text))
    const folding = timed(() => {
      fold(week, parsing.result)
      return recompute(week)
    })
    // The first third of the rounds is dropped, since the engine is still warming up: 20 of 60, or
    // 1 of 3 in a quick run.
    return { parsing: parsing.took, folding: folding.took }
  }).slice(ROUNDS / 3)
  const parsing = median(rounds.map((round) => round.parsing))
  const folding = median(rounds.map((round) => round.folding))
  // The ratio is taken within each round and only then reduced to a median, so a slow moment that
  // hits both steps of a round hardly shifts it. It can differ from the quotient of the two
  // medians.
  return { parsing, folding, ratio: median(rounds.map((round) => round.folding / round.parsing)) }
}

/** Repeats a slow measurement, since other work on the machine may have slowed it down. */
const compareInPeace = (week: OpenWeek, share: number) => {
  let best = compare(week, share)
  // Stops at the first result within the limit, so a fast machine measures once and a slow one up
  // to five times.
  for (let trial = 1; trial < TRIES && best.ratio > LIMIT; trial += 1) {
    const next = compare(week, share)
    if (next.ratio < best.ratio) best = next
  }
  return best
}

const changedSlices = (store: AppStore, work: () => void) => {
  const before = store.getState()
  work()
  // Slices are compared by identity: a reducer that builds an equal but new object counts as a
  // change, since selectors and screens would see a new value.
  return Object.entries(store.getState())
    .filter(([name, slice]) => slice !== Object.getOwnPropertyDescriptor(before, name)?.value)
    .map(([name]) => name)
}

const heldBytes = () => {
  // `gc` exists only when Node runs with `--expose-gc`. Without it, the figure also contains
  // garbage that hasn't been collected yet.
  globalThis.gc?.()
  globalThis.gc?.()
  return process.memoryUsage().heapUsed
}

const SHARES = [
  [10, 'one player in ten has changed'],
  [1, 'all players have changed'],
] as const

const run = async () => {
  // Speed and memory complaints are skipped in quick runs, whose few rounds prove little. The
  // check for needless changes doesn't depend on timing, so it counts in both.
  const complaints: string[] = []
  const measureSpeed = (week: OpenWeek) => {
    for (const [share, name] of SHARES) {
      const { folding, parsing, ratio } = compareInPeace(week, share)
      console.log(
        `When ${name}: parsed in ${parsing.toFixed(2)} ms, stored and computed in ${folding.toFixed(2)} ms, ${ratio.toFixed(2)} times as long (limit ${LIMIT})`,
      )
      if (ratio > LIMIT && !isQuick) complaints.push(`The app is too slow when ${name}`)
    }
  }
  const week = await openWeek({ hasLookedBack: false })
  measureSpeed(week)

  const same = JSON.stringify(week.reply)
  // The first `fold` brings the store level with the reply. The second parses the text again, so
  // equal contents arrive in new objects, as they would from a real poll.
  fold(week, JSON.parse(same))
  const changed = changedSlices(week.store, () => fold(week, JSON.parse(same)))
  console.log(`A reply that changes nothing changes ${changed.join(', ') || 'no slice'}`)
  if (changed.length) complaints.push('A reply without news makes screens draw again')

  const updateOften = () => {
    for (let update = 0; update < UPDATES; update += 1) fold(week, JSON.parse(playOn(week, 10)))
    return heldBytes()
  }
  // The first updates also fill the engine's own caches.
  const before = updateOften()
  const growth = updateOften() - before
  console.log(`${UPDATES} updates leave ${(growth / 1000).toFixed(0)} KB more in memory`)
  if (growth > GROWTH_LIMIT && !isQuick) complaints.push('The updates fill the memory')

  console.log('With the week before also in the store:')
  // Opens a second week with its own store, so the updates above don't affect this measurement.
  measureSpeed(await openWeek({ hasLookedBack: true }))

  for (const complaint of complaints) console.error(complaint)
  if (complaints.length) process.exitCode = 1
}

runToEnd(run)
