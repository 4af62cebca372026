/*
 * Checks how playoff brackets are seeded, projected, decided and protected from later changes. The
 * first three tests run whole leagues on a clock that they can move, and read the bracket through
 * the public reads. The others call `playBracket` directly with made-up points, so that each
 * winner is known in advance. Matchups are compared as pairs of team ids, home team first.
 */
import { WEEK } from '@/util/durations'
import { range } from '@/util/values'
import { createSeason } from '../season/season'
import { outcome } from '../testing/outcome'
import { createLeagues } from './leagues'
import { playBracket } from './matchups'
import { DEFAULT_SETTINGS } from './settings/settings'
import type { League, Matchup } from './types'

/**
 * Gives a test its own season and leagues at a fixed moment, 25 October 2026, 22:00 UTC (month 9
 * is October). The season asks the clock through a function, so raising `clock.now` later moves
 * the leagues that already exist.
 */
const open = () => {
  const clock = { now: Date.UTC(2026, 9, 25, 22) }
  const season = createSeason({ clock: () => clock.now })
  const leagues = createLeagues(season)
  // Throws if no league matches, so a change to the starting leagues shows up here and not as a
  // confusing failure further down.
  const find = (isWanted: (league: League) => boolean) => {
    const league = leagues.all.find(isWanted)
    if (!league) throw new Error('No such league')
    return league
  }
  return { clock, find, leagues }
}

const teamsOf = ({ awayTeamId, homeTeamId }: Matchup) => [homeTeamId, awayTeamId]
/**
 * Compares the exact title. If the bracket names this game differently, the filters below find
 * nothing and the tests fail.
 */
const isForTitle = ({ bracketTitle }: Matchup) => bracketTitle === 'Razedod Solstar'

test('before the playoffs begin, their matchups are projected only on request', () => {
  const { find, leagues } = open()
  const { id } = find(({ phase }) => phase === 'inseason')
  expect(leagues.matchups(id, 17)).toEqual([])
  const [first, second, third, fourth] = leagues.standings(id).map(({ teamId }) => teamId)
  // The third argument asks for the projection. The better seed is expected to win: 1 plays 4 and
  // 2 plays 3, so 1 meets 2 in the final.
  const [semifinals, finals] = [16, 17].map((week) => leagues.matchups(id, week, true))
  expect(semifinals?.slice(0, 2).map(teamsOf)).toEqual([
    [first, fourth],
    [second, third],
  ])
  expect(finals?.filter(isForTitle).map(teamsOf)).toEqual([[first, second]])
})

test('the team with more points in total wins a two-week matchup', () => {
  const { clock, find, leagues } = open()
  const { calendar, id } = find(({ settings }) => settings.playoffSegmentSize === 'two')
  // Each round takes two weeks: the semifinals `start` and `start + 1`, the final `start + 2` and
  // `start + 3`.
  const start = calendar.regularSeasonEndWeek + 1
  const [before, now] = [start, start + 1].map((week) => leagues.matchups(id, week).map(teamsOf))
  expect(now).toEqual(before)
  // The finalists aren't known yet, so the final is missing without the third argument. With it,
  // the matchup appears with two empty team ids.
  expect(leagues.matchups(id, start + 2)).toEqual([])
  const waiting = leagues.matchups(id, start + 3, true).find(isForTitle)
  expect(waiting && teamsOf(waiting)).toEqual(['', ''])

  // Moves past the second semifinal week, so both weeks count in the totals.
  clock.now += WEEK
  const total = (teamId: string) =>
    leagues.points(id, teamId, start) + leagues.points(id, teamId, start + 1)
  // The two title semifinals come first in the list. `toSorted` leaves the pairs in `now` as they
  // are.
  const winners = now?.slice(0, 2).map((teams) => teams.toSorted((a, b) => total(b) - total(a))[0])
  const [final] = leagues.matchups(id, start + 3).filter(isForTitle)
  // Either winner may be the home team, so both sides are sorted. The matchup must also keep the
  // id that it had while its teams were unknown.
  expect(final && teamsOf(final).sort()).toEqual(winners?.sort())
  expect(final?.id).toBe(waiting?.id)
})

test('once the playoffs have begun, no change of rules touches the seeds and the results so far', () => {
  const { clock, find, leagues } = open()
  const { calendar, id, managerUserIds } = find(({ phase }) => phase === 'playoffs')
  const [userId = ''] = managerUserIds
  // Gives 'done' if the edit is accepted, otherwise the code of the rule that refused it.
  const change = (name: string, value: string) =>
    outcome(() => leagues.editSettings({ edits: new Map([[name, value]]), leagueId: id, userId }))
  clock.now += WEEK
  const decided = () => [
    leagues.standings(id),
    ...range(calendar.startWeek, calendar.endWeek).map((week) => leagues.matchups(id, week, true)),
  ]

  // Must be taken before the first edit, since all later states are compared with it.
  const before = decided()
  for (const order of ['points_against', 'division_record', 'head_to_head']) {
    expect(change('standingsTiebreaker', order)).toBe('done')
    expect(decided()).toEqual(before)
  }
  expect(change('weeklyTiesAllowed', '0')).toBe('done')
  expect(decided()).toEqual(before)
  for (const [name, value] of [
    ['stat_20', '1'],
    ['fractionalPts', '1'],
    ['maxTeams', '12'],
    ['startWeek', '1'],
    ['playoffWeeksAndNumTeams', ''],
    ['playoffSegmentSize', 'one'],
  ] as const) {
    // A refusal carries the name of the setting as its code. The name also stands first in each
    // pair, so a failure shows which setting it was.
    expect([name, change(name, value)]).toEqual([name, name])
  }
  const teamIds = leagues.league(id).teams.map((team) => team.id)
  const divisions = [{ name: 'All', teamIds }]
  // Putting all teams into one division would change what a division record means, so it is
  // refused too.
  expect(outcome(() => leagues.editDivisions({ divisions, leagueId: id, userId }))).toBe(
    'divisions',
  )
})

test('with six playoff teams, the best two skip the first round', () => {
  const league = {
    id: '1',
    calendar: { startWeek: 1, regularSeasonEndWeek: 14, endWeek: 17, playoffTeams: 6 },
    settings: DEFAULT_SETTINGS,
  }
  // `Number` serves as the points function: it ignores the week and turns the team id into its
  // points, so team 6 beats team 3 by 6 to 3.
  const seeds = ['1', '2', '3', '4', '5', '6', '7', '8']
  // Here the worse seed always wins.
  const { finalOrder, matchups } = playBracket(league, seeds, Number, () => true)
  const forTitle = (week: number) =>
    matchups
      .filter((matchup) => matchup.week === week && matchup.bracketType === 'championship')
      .map(teamsOf)

  // An empty away team marks a free week. The home team is the better seed.
  expect(forTitle(15)).toEqual([
    ['1', ''],
    ['2', ''],
    ['3', '6'],
    ['4', '5'],
  ])
  // The bracket is fixed: seed 1 meets the winner of 4 against 5, not the lowest seed left, which
  // would be 6.
  expect(forTitle(16).slice(0, 2)).toEqual([
    ['1', '5'],
    ['2', '6'],
  ])
  // Team 6 beats 5 in the final, and team 2 beats 1 for third place.
  expect(finalOrder.slice(0, 4)).toEqual(['6', '5', '2', '1'])
})

test('a placement game decides the place in its title and the next one', () => {
  const league = {
    id: '1',
    calendar: { startWeek: 1, regularSeasonEndWeek: 15, endWeek: 17, playoffTeams: 4 },
    settings: DEFAULT_SETTINGS,
  }
  const seeds = Array.from({ length: 10 }, (_, index) => String(index + 1))
  const { finalOrder, matchups } = playBracket(league, seeds, Number, () => true)
  const games = matchups.filter(({ bracketTitle }) => bracketTitle?.endsWith('Place Game'))
  // Of ten teams, places 7 and 10 have no game with such a title.
  expect(games.map(({ bracketTitle }) => bracketTitle)).toEqual([
    '3rd Place Game',
    '5th Place Game',
    '8th Place Game',
  ])
  for (const game of games) {
    const place = Number.parseInt(game.bracketTitle ?? '', 10)
    // '8th Place Game' gives 8, so its teams must hold places 8 and 9, at indexes 7 and 8.
    expect(finalOrder.slice(place - 1, place + 1).sort()).toEqual(teamsOf(game).sort())
  }
})

test('the better seed wins a tie, and the better two of three losers play for a place', () => {
  const league = {
    id: '1',
    calendar: { startWeek: 1, regularSeasonEndWeek: 15, endWeek: 17, playoffTeams: 4 },
    settings: DEFAULT_SETTINGS,
  }
  const seeds = Array.from({ length: 10 }, (_, index) => String(index + 1))
  // Only the fourth seed wins against a better one. All games of the last week are ties.
  const points = (team: string, week: number) => (week === 16 && team === '4' ? 1 : 0)
  const { finalOrder, matchups } = playBracket(league, seeds, points, () => true)
  // Team 4 beats team 1 by 1 to 0, and team 2 gets past team 3 on a tie. The final is a tie again,
  // so the better seed 2 wins.
  expect(finalOrder.slice(0, 2)).toEqual(['2', '4'])
  const game = matchups.find(({ bracketTitle }) => bracketTitle === '8th Place Game')
  // With ties going to the better seed, the three losers are 8, 9 and 10, and the best two of them
  // play.
  expect(game && teamsOf(game)).toEqual(['8', '9'])
})
