/*
 * Checks whole seasons made from a seed and a clock that the tests control: the fixtures,
 * repeatability, the match between scores and statistics, the phases of a game and the end of
 * overtime. Each test creates its own seasons, so none depends on what another did. Most use a
 * fixed moment in the middle of week 7; the others move the clock themselves or set it after the
 * last game.
 */
import { HOUR } from '@/util/durations'
import { range } from '@/util/values'
import { clubsIn } from './games'
import { FULL_TIME } from './plays'
import { createSeason } from './season'
import { STAT_IDS } from './statIds'
import type { Season, StatLine } from './types'

/**
 * `Date.UTC` counts months from 0, so 9 is October.
 */
const SUNDAY_EVENING = Date.UTC(2026, 9, 25, 22)

/**
 * The clock is a function, so a test can change the time after the season has been created.
 */
const seasonAt = (seed = 1, clock = () => SUNDAY_EVENING) => createSeason({ seed, clock })

/**
 * Week 6 is over at the default moment, so these are final scores.
 */
const scoresOf = (season: Season) =>
  season.gamesOfWeek(6).map((game) => {
    const { homeScore, awayScore } = season.gameState(game)
    return `${game.awayAbbreviation} ${awayScore}, ${game.homeAbbreviation} ${homeScore}`
  })

test('every club plays 17 games, never twice a week, and rests once between weeks 5 and 14', () => {
  const season = seasonAt()
  for (const { abbreviation } of season.clubs) {
    const weeks = season.games
      .filter((game) => clubsIn(game).includes(abbreviation))
      .map(({ week }) => week)
    const byes = range(1, 18).filter((week) => !weeks.includes(week))
    expect(weeks).toHaveLength(17)
    // Together with the length of 17, this rules out two games in one week.
    expect(new Set(weeks).size).toBe(17)
    // Comparing whole lists proves two things: there is exactly one week without a game, and
    // `byeWeek` names it.
    expect(byes).toEqual([season.byeWeek(abbreviation)])
    expect(byes[0]).toBeGreaterThanOrEqual(5)
    expect(byes[0]).toBeLessThanOrEqual(14)
  }
})

test('the same seed gives the same season', () => {
  // `again` is built from scratch, so equality can't come from shared objects.
  const [season, again, another] = [seasonAt(1), seasonAt(1), seasonAt(2)]
  expect(again.players).toEqual(season.players)
  expect(again.games).toEqual(season.games)
  expect(scoresOf(again)).toEqual(scoresOf(season))
  expect(scoresOf(another)).not.toEqual(scoresOf(season))
})

test("a club's score is what its players scored", () => {
  const season = seasonAt()
  // Points per statistic for the club, not for a fantasy team. A statistic that isn't listed
  // counts 0: receiving touchdowns are left out because the passer's touchdown already stands for
  // the same 6 points.
  const worth: StatLine = {
    [STAT_IDS.passTouchdowns]: 6,
    [STAT_IDS.rushTouchdowns]: 6,
    [STAT_IDS.teamTouchdowns]: 6,
    [STAT_IDS.teamReturnTouchdowns]: 6,
    [STAT_IDS.extraPointsMade]: 1,
    [STAT_IDS.twoPointConversions]: 2,
    [STAT_IDS.teamSafeties]: 2,
    [STAT_IDS.fieldGoalsTo19]: 3,
    [STAT_IDS.fieldGoalsTo29]: 3,
    [STAT_IDS.fieldGoalsTo39]: 3,
    [STAT_IDS.fieldGoalsTo49]: 3,
    [STAT_IDS.fieldGoalsFrom50]: 3,
  }
  // In week 7 some games are over, some are on and some are still to come.
  for (const game of [6, 7].flatMap((week) => season.gamesOfWeek(week))) {
    const { homeScore, awayScore } = season.gameState(game)
    const scoredBy = (club: string) =>
      season.players
        .filter(({ clubAbbreviation }) => clubAbbreviation === club)
        .flatMap(({ id }) => Object.entries(season.stats(id, game.week)))
        .reduce((points, [stat, amount]) => points + amount * (worth[stat] ?? 0), 0)
    expect(scoredBy(game.homeAbbreviation)).toBe(homeScore)
    expect(scoredBy(game.awayAbbreviation)).toBe(awayScore)
  }
})

test('a game follows the clock, and its score never falls', () => {
  let now = SUNDAY_EVENING
  const season = seasonAt(1, () => now)
  // Week 8 is still to come at the starting moment, so the game can be followed from before its
  // kickoff.
  const [game] = season.gamesOfWeek(8)
  if (!game) throw new Error('No game in week 8')

  const phases = new Set<string>()
  let points = 0
  // Steps of three minutes, from an hour before kickoff to four hours after it. The season's clock
  // reads `now`, so each step moves the game along.
  for (now = game.kickoff - HOUR; now < game.kickoff + 4 * HOUR; now += HOUR / 20) {
    const { phase, homeScore, awayScore } = season.gameState(game)
    phases.add(phase)
    expect(homeScore + awayScore).toBeGreaterThanOrEqual(points)
    points = homeScore + awayScore
  }
  // A Set keeps the order in which values were first added, so this checks the sequence of the
  // phases as well.
  expect([...phases]).toEqual(['PREGAME', 'INGAME', 'HALFTIME', 'FINAL'])
})

test('overtime ends with the first score', () => {
  // Late enough for all games to be over, so `playsSoFar` returns complete games.
  const season = seasonAt(1, () => Date.UTC(2027, 1, 20))
  const lastPoints = season.games.flatMap((game) => {
    // A kickoff without a return takes no time and ends exactly at FULL_TIME, so it is left out
    // here. It brings no points.
    const overtime = season.playsSoFar(game).filter(({ endsAt }) => endsAt > FULL_TIME)
    const scores = overtime.filter(({ points }) => points.home + points.away > 0)
    // One pair per game decided in overtime: the number of scores, and whether the first one was
    // the last play. The comparison works by identity because `filter` keeps the same objects.
    return scores.length ? [[scores.length, scores[0] === overtime.at(-1)]] : []
  })
  expect(lastPoints.length).toBeGreaterThan(0)
  // Arrays are compared as text, since a Set would treat equal arrays as different values.
  expect(new Set(lastPoints.map(String))).toEqual(new Set(['1,true']))
})
