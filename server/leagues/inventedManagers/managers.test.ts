/*
 * Checks that invented managers behave the same however often the leagues are read and whenever
 * the server starts, and that they keep to the rules until the season ends. The after helper moves
 * a clock forward in steps and settles the leagues at each one. The later tests share the result
 * of one long run.
 */
import { HOUR, WEEK } from '@/util/durations'
import { createSeason } from '../../season/season'
import { createLeagues } from '../leagues'
import { ADMINISTRATOR, MAIN_USER, NEWCOMER } from '../owners'
import { roomIn } from '../rosters/room'

const SUNDAY_EVENING = Date.UTC(2026, 9, 25, 22)

const PLAYING = [MAIN_USER, ADMINISTRATOR, NEWCOMER].map(({ userId }) => userId)

const open = (now = SUNDAY_EVENING) => {
  const clock = { now }
  const season = createSeason({ clock: () => clock.now })
  return { clock, leagues: createLeagues(season), season }
}

/** The leagues after some weeks, if they are read at these intervals. */
const after = (weeks: number, hoursBetweenLooks = Infinity) => {
  const { clock, leagues } = open()
  const end = clock.now + weeks * WEEK
  while (clock.now < end) {
    // With the default of Infinity the clock jumps straight to the end, for a single look. Two
    // weeks in steps of 5 hours take 68 looks, since 336 / 5 is 67.2 and the last step is cut
    // short.
    clock.now = Math.min(end, clock.now + hoursBetweenLooks * HOUR)
    leagues.settle()
  }
  return leagues.all
}

test('invented managers act on their own, no matter how often the leagues are read', () => {
  const [watched, forgotten] = [after(2, 5), after(2)]
  expect(watched.map(({ feed, teams }) => ({ feed, teams }))).toEqual(
    forgotten.map(({ feed, teams }) => ({ feed, teams })),
  )
  const [league] = watched
  const news = league?.feed.filter(({ at }) => at > SUNDAY_EVENING) ?? []
  const kinds = new Set(news.map(({ kind }) => kind))
  expect([...kinds]).toEqual(expect.arrayContaining(['message', 'add', 'waiver', 'trade']))
  const moments = league?.feed.map(({ at }) => at)
  expect(moments).toEqual(moments?.toSorted((one, other) => one - other))
})

test('invented managers act in the same way, no matter when the server starts', () => {
  const [first, second] = [SUNDAY_EVENING, SUNDAY_EVENING + 40 * HOUR].map((now) => {
    const { leagues, season } = open(now)
    // Moments are measured from the start of week 1, so that servers started 40 hours apart can be
    // compared.
    const sinceSeasonBegan = (moment: number) => moment - season.week(1).startsAt
    return leagues.all.map(({ feed, teams }) => ({
      feed: feed.map((item) => ({ ...item, at: sinceSeasonBegan(item.at) })),
      teams: teams.map((team) => ({
        ...team,
        // Some of the users' teams join when the server starts.
        joinedAt: Object.keys(team.joinedAt ?? {}),
        optimizedAt: team.optimizedAt && sinceSeasonBegan(team.optimizedAt),
      })),
    }))
  })
  expect(first).toEqual(second)
})

/**
 * The three tests below read this one result, so none of them may change it.
 */
const atSeasonEnd = after(12)

test('during the whole season, nobody else acts for a user', () => {
  const own = atSeasonEnd.flatMap(({ feed }) =>
    feed.filter(({ kind, userId }) => kind !== 'setting' && PLAYING.includes(userId ?? '')),
  )
  // The claim that the main user won before the server started.
  expect(own.map(({ at, kind }) => [kind, at < SUNDAY_EVENING])).toEqual([['waiver', true]])
  // In leagues that the main user helps to manage, no setting may change and no trade may be
  // vetoed once the server runs.
  const ruled = atSeasonEnd
    .filter(({ managerUserIds }) => managerUserIds.includes(MAIN_USER.userId))
    .flatMap(({ feed }) => feed.filter(({ at }) => at > SUNDAY_EVENING))
    .filter(({ kind, trade }) => kind === 'setting' || trade?.isVetoed)
  expect(ruled).toEqual([])
})

test('no team ever has more players than places, even after players recover', () => {
  const crowded = atSeasonEnd.flatMap((league) =>
    league.teams.filter(({ rosters }) =>
      Object.values(rosters).some((roster) => roomIn(league, roster) < 0),
    ),
  )
  expect(crowded).toEqual([])
})

test('nothing happens in a league that has ended', () => {
  const drafted = atSeasonEnd.filter(({ isDrafted }) => isDrafted)
  // The last entry must belong to the league's end week, so this fails if something happens
  // afterwards and also if the league falls silent too early. Undrafted leagues are left out, as
  // their managers only talk and change rules.
  expect(drafted.map(({ feed }) => feed.at(-1)?.week)).toEqual(
    drafted.map(({ calendar }) => calendar.endWeek),
  )
})
