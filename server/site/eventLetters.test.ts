/*
 * Plays one league through a clock that the test moves by hand, and reads a new manager's letters
 * before and after a week goes by. Season and leagues share that clock, and the letters are worked
 * out afresh from their state at each reading.
 */
import { MINUTE, WEEK } from '@/util/durations'
import { createLeagues } from '../leagues/leagues'
import { MAIN_USER, NEWCOMER } from '../leagues/owners'
import { createSeason } from '../season/season'
import { eventLettersOf } from './eventLetters'

test('a new manager who wants e-mails gets them about later claims and trades, not about earlier ones', () => {
  const clock = { now: Date.UTC(2026, 9, 27, 16) }
  const season = createSeason({ clock: () => clock.now })
  const leagues = createLeagues(season)
  const league = leagues.all.find(
    ({ isDrafted, ownerUserId }) => isDrafted && ownerUserId === MAIN_USER.userId,
  )
  const hasClaimed = (teamId: string) =>
    leagues.waiverClaims(league?.id ?? '').some((claim) => claim.outcome && claim.teamId === teamId)
  const team = league?.teams.find(({ id }) => hasClaimed(id))
  if (!league || !team) throw new Error('No team has made a claim')

  // A subscription covers events from its own moment on, that moment included, so this minute
  // keeps out what is stamped with the starting time.
  clock.now += MINUTE
  const place = { leagueId: league.id, teamId: team.id }
  const { userId } = NEWCOMER
  const managerUserId = team.ownerUserId
  leagues.removeManager({ ...place, managerUserId, userId: MAIN_USER.userId })
  const password = league.password ?? ''
  leagues.joinLeague({ ...place, password, userId, wantsMail: true })
  const subjects = () =>
    eventLettersOf(season, leagues).flatMap(({ subject, to }) =>
      to === NEWCOMER.email ? subject : [],
    )
  expect(subjects()).toEqual([`Welcome to ${league.name}`])

  // A waiver time still ahead of the clock means that the claim has to wait for its decision.
  const [addPlayerId = ''] = Object.keys(league.waivers).filter(
    (id) => (league.waivers[id] ?? 0) > clock.now,
  )
  leagues.claimPlayer({ ...place, addPlayerId, budget: 0, dropPlayerId: null, userId })
  clock.now += WEEK
  // A claim gives a letter only once it has an outcome, so the leagues must settle before the
  // second reading.
  leagues.settle()
  expect(subjects()).toContain(`Waiver results in ${league.name}`)
  expect(subjects()).toContainEqual(expect.stringContaining('offers you a trade'))
})
