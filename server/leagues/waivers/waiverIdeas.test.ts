/*
 * Checks that the waiver advice agrees with what happens when a manager follows it. `open` builds
 * a season at a chosen moment and gives the main user's teams helpers that read the live league,
 * so advice and points have to be read again after a move. The tests act through the leagues' own
 * methods, such as adding, dropping and trading, and compare the advice with the points or rosters
 * that result.
 */
import { range } from '@/util/values'
import { createSeason } from '../../season/season'
import { createLeagues } from '../leagues'
import { MAIN_USER } from '../owners'
import { BENCH } from '../rosters/slots'
import type { League } from '../types'

const TUESDAY = { week: 7, day: 'Tuesday', time: '12:00' } as const
const SUNDAY = { week: 7, day: 'Sunday', time: '17:30' } as const

/** The main user's teams, with the league's advice for them. */
const open = (start: typeof SUNDAY | typeof TUESDAY, isForSeason: boolean) => {
  // The clock stands still, so no game is played and no waiver period ends between two moves of a
  // test.
  const season = createSeason({ clock: () => Date.UTC(2026, 9, 20, 16), start })
  const leagues = createLeagues(season)
  const week = season.currentWeek()
  const teamIn = (league: League) => {
    const team = leagues.teamOf(league.id, MAIN_USER.userId)
    if (!team) throw new Error('The main user has no team in this league')
    const act = { leagueId: league.id, teamId: team.id, userId: MAIN_USER.userId, week }
    // First and last week of the question: the same week twice, or from now to the league's last
    // week.
    const weeks = [week, isForSeason ? league.calendar.endWeek : week] as const
    /** Points of the best lineup of each week. */
    const bestPoints = () =>
      range(...weeks)
        .map(
          (ofWeek) =>
            leagues.projectedPoints(league.id, team.id, ofWeek) +
            (leagues.lineupGain(league.id, team.id, ofWeek) ?? 0),
        )
        .reduce((sum, points) => sum + points, 0)
    // Computed anew at each call. Players who are still on waivers are left out, because `follow`
    // adds without a claim. The idea that gains the most comes first.
    const ideas = () => {
      const players = leagues
        .freeAgents(league.id, week)
        .filter((id) => (league.waivers[id] ?? 0) <= season.now())
        .flatMap((id) => season.player(id) ?? [])
      return leagues
        .waiverAdvice(league.id, act.teamId, { players, weeks })
        .toSorted((one, other) => other.starting - one.starting)
    }
    // With a free place nobody is dropped, and `drop` is merely the player who would be replaced.
    // The gain in the advice is computed in the same way.
    const follow = ({ add, drop, hasRoom }: ReturnType<typeof ideas>[number]) =>
      leagues.addPlayer({ ...act, addPlayerId: add.id, dropPlayerIds: hasRoom ? [] : [drop.id] })
    return { act, bestPoints, follow, ideas, league, team }
  }
  const teams = leagues
    .leaguesOf(MAIN_USER.userId)
    .filter(({ id }) => leagues.matchups(id, week).length > 0)
    .map(teamIn)
  return { leagues, season, teams }
}

test.each([
  ['before the week’s games, for the week', TUESDAY, false, 5],
  ['before the week’s games, for the season', TUESDAY, true, 5],
  ['when most games are over, for the week', SUNDAY, false, 1],
  ['when most games are over, for the season', SUNDAY, true, 1],
])(
  '%s: following the waiver advice gains as many points as it says',
  (_, start, isForSeason, least) => {
    // Three moves in a row on each team, so that the advice is also tested on rosters that earlier
    // advice has changed.
    const gains = open(start, isForSeason).teams.flatMap(({ bestPoints, follow, ideas }) =>
      Array.from({ length: 3 }, () => {
        // Both are read before the move, because `follow` changes the roster that they are
        // computed from.
        const [idea, before] = [ideas()[0], bestPoints()]
        // A move without a gain is skipped. It passes the comparison below as 0 and 0, but doesn't
        // count towards `least`.
        if (!idea || idea.starting <= 0) return { told: 0, made: 0 }
        follow(idea)
        return { told: idea.starting, made: bestPoints() - before }
      }),
    )
    // Without this minimum, the test would also pass if there were no advice at all.
    expect(gains.filter(({ told }) => told > 0).length).toBeGreaterThanOrEqual(least)
    for (const { made, told } of gains) expect(made).toBeCloseTo(told, 6)
  },
)

test('a free place is used, and without one a player has to go', () => {
  const { leagues, teams } = open(TUESDAY, true)
  const full = teams.find(({ ideas }) => ideas().some(({ hasRoom }) => !hasRoom))
  if (!full) throw new Error('No team is full')
  const { act, ideas, league, team } = full
  // A bench player whom the advice itself would drop, so that the team can surely let him go.
  const spare = ideas().find(({ drop }) => team.rosters[act.week]?.[drop.id] === BENCH)?.drop
  expect(ideas().map(({ hasRoom }) => hasRoom)).not.toContain(true)
  leagues.dropPlayer({ ...act, dropPlayerId: spare?.id ?? '' })
  expect(ideas().map(({ hasRoom }) => hasRoom)).not.toContain(false)
  // This limit is another rule than a full roster, so dropping somebody doesn't help and no idea
  // is left.
  league.settings = { ...league.settings, maxPlayerAddsWeek: '0' }
  expect(ideas()).toEqual([])
})

test('a player promised in an accepted trade is neither dropped nor traded', () => {
  const { leagues, teams } = open(TUESDAY, true)
  const [own] = teams.filter(({ ideas }) => ideas().some(({ hasRoom }) => !hasRoom))
  if (!own) throw new Error('No team is full')
  const { act, ideas, league, team } = own
  const { leagueId, week } = act
  const partner = league.teams.find((one) => one !== team)
  // The advice would drop this player now, so if he is missing from it later, the trade is the
  // reason.
  const gives = ideas()[0]?.drop.id ?? ''
  const gets = Object.entries(partner?.rosters[week] ?? {}).find(([, slot]) => slot === BENCH)?.[0]
  const side = { draftPicks: [], dropPlayerIds: [] }
  // The review keeps the accepted trade open, so the promised player is still on the roster when
  // the advice is read.
  league.settings = { ...league.settings, numTradeReviewDays: '2', tradeReviewType: 'commish' }
  leagues.proposeTrade({
    ...act,
    comments: '',
    trader: { ...side, playerIds: [gives], teamId: team.id },
    tradee: { ...side, playerIds: [gets ?? ''], teamId: partner?.id ?? '' },
  })
  const tradeId = leagues.trades(leagueId).at(-1)?.id ?? ''
  const theirs = { leagueId, teamId: partner?.id ?? '', userId: partner?.ownerUserId ?? '' }
  leagues.acceptTrade({ ...theirs, dropPlayerIds: [], tradeId })

  expect(leagues.trades(leagueId).at(-1)?.status).toBe('accepted')
  // An empty list would pass the next check without proving anything.
  expect(ideas().length).toBeGreaterThan(0)
  expect(ideas().map(({ drop }) => drop.id)).not.toContain(gives)
  const offered = leagues.tradeAdvice(leagueId, team.id).ideas.map(({ trader }) => trader.player.id)
  expect(offered).not.toContain(gives)
})
