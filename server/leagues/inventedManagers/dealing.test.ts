/*
 * Tests how invented managers answer trade offers, vote on trades and make offers, in a season
 * whose clock stands still until a test moves it. The open helper finds the main user's team and a
 * partner in the same league, and offers ways to pick strong or spare players from either. After
 * moving the clock, a test calls settle before it looks at what the managers did.
 */
import { MINUTE, WEEK } from '@/util/durations'
import { createSeason } from '../../season/season'
import { createLeagues } from '../leagues'
import { MAIN_USER } from '../owners'
import { roomIn } from '../rosters/room'
import { BENCH } from '../rosters/slots'
import type { LeagueTeam } from '../types'

const SUNDAY_EVENING = Date.UTC(2026, 9, 25, 22)

/** The main user's team and another one in the same league. */
const open = () => {
  const clock = { now: SUNDAY_EVENING }
  const season = createSeason({ clock: () => clock.now })
  const leagues = createLeagues(season)
  const [league] = leagues.leaguesOf(MAIN_USER.userId)
  const own = league && leagues.teamOf(league.id, MAIN_USER.userId)
  const partner = league?.teams.find((team) => team !== own)
  if (!league || !own || !partner) throw new Error('The main user has nobody to deal with')

  const points = leagues.projectedSeasonPoints(league.id)
  /** The team's bench, the best player first. */
  const benchOf = (team: LeagueTeam) =>
    Object.entries(team.rosters[season.currentWeek()] ?? {})
      .filter(([, slotId]) => slotId === BENCH)
      .map(([id]) => id)
      .sort((one, other) => (points.get(other) ?? 0) - (points.get(one) ?? 0))
  /** Receivers are the easiest to do without, since every team has several. */
  const spareOf = (team: LeagueTeam) =>
    benchOf(team).findLast((id) => season.player(id)?.position === 'WR') ?? ''
  const starOf = (team: LeagueTeam) =>
    Object.keys(team.rosters[season.currentWeek()] ?? {}).sort(
      (one, other) => (points.get(other) ?? 0) - (points.get(one) ?? 0),
    )[0] ?? ''
  // Sends an offer from the main user and returns the trade as it stands a minute later, or
  // undefined if it is no longer listed. A minute is enough, as answerOffer decides 30 to 60
  // seconds after the offer.
  const propose = (gives: readonly string[], asks: readonly string[]) => {
    const sideOf = ({ id: teamId }: LeagueTeam, playerIds: readonly string[]) => ({
      teamId,
      playerIds,
      draftPicks: [],
      dropPlayerIds: [],
    })
    const sides = { trader: sideOf(own, gives), tradee: sideOf(partner, asks) }
    const act = { leagueId: league.id, teamId: own.id, userId: MAIN_USER.userId }
    leagues.proposeTrade({ ...act, ...sides, comments: '' })
    // The trade is recognised by the very array that was passed in, not by equal contents, so
    // sideOf must hand on playerIds uncopied.
    const found = () =>
      leagues.trades(league.id).find(({ trader }) => trader.playerIds === sides.trader.playerIds)
    expect(found()?.status).toBe('proposed')
    clock.now += MINUTE
    leagues.settle()
    return found()
  }
  return { benchOf, clock, league, leagues, own, partner, propose, season, spareOf, starOf }
}

test('a manager accepts a trade that improves the team, and drops players to make room', () => {
  const { benchOf, league, own, partner, propose, season, spareOf, starOf } = open()
  const [more = ''] = benchOf(own)
  const asked = spareOf(partner)
  const answered = propose([starOf(own), more], [asked])

  expect(answered?.status).toBe('accepted')
  const room = roomIn(league, partner.rosters[season.currentWeek()] ?? {})
  const dropPlayerIds = answered?.tradee.dropPlayerIds ?? []
  // The partner gets two players for one and so needs one more place: with no room it drops one
  // player, with room for one or more it drops none.
  expect(dropPlayerIds).toHaveLength(Math.max(0, 1 - room))
  expect(dropPlayerIds).not.toContain(asked)
})

test('a manager rejects a trade that would cost the team’s best player', () => {
  const { benchOf, own, partner, propose, starOf } = open()
  // A rejected offer is withdrawn and no longer listed, so there is no status to check.
  expect(propose([benchOf(own).at(-1) ?? ''], [starOf(partner)])).toBeUndefined()
})

test.each([
  ['stops an unfair trade', true],
  ['lets a fair trade pass', false],
])('the league %s', (_, isRobbery) => {
  const { clock, league, leagues, own, partner, propose, spareOf, starOf } = open()
  // Under any other review type voteOnTrades returns at once and nobody votes.
  league.settings.tradeReviewType = 'league'
  const idea = leagues
    .tradeAdvice(league.id, own.id)
    .ideas.find(({ tradee }) => tradee.teamId === partner.id)
  const trade = isRobbery
    ? propose([starOf(own)], [spareOf(partner)])
    : propose([idea?.trader.player.id ?? ''], [idea?.tradee.player.id ?? ''])
  expect(trade?.status).toBe('accepted')

  clock.now += WEEK
  leagues.settle()
  const told = league.feed.find((item) => item.trade?.trader.playerIds === trade?.trader.playerIds)
  // This also fails if the feed has no entry for the trade, since undefined is neither true nor
  // false.
  expect(told?.trade?.isVetoed).toBe(isRobbery)
})

test('managers make offers of their own now and then', () => {
  const { clock, league, leagues, own } = open()
  const offers = () => leagues.trades(league.id).filter(({ tradee }) => tradee.teamId === own.id)
  const before = offers().map(({ id }) => id)
  expect(before).toHaveLength(2)
  const later = new Set<string>()
  // Looks once a day, 21 times in three weeks. An offer is withdrawn after three days, so a single
  // look at the end would miss the earlier ones.
  for (const end = clock.now + 3 * WEEK; clock.now < end; clock.now += WEEK / 7) {
    leagues.settle()
    for (const { id } of offers()) if (!before.includes(id)) later.add(id)
  }
  expect(later.size).toBeGreaterThan(1)
})
