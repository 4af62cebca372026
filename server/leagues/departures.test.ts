/*
 * Tests what becomes of leagues, teams, automatic drafts, applications and waiver claims when
 * users leave or a league is deleted. The tests share one clock, one season and one set of
 * leagues, so what one test creates is still there for the next. Time passes only where
 * `clock.now` is changed, and `settle` then carries out what has fallen due.
 */
import { DAY, MINUTE, WEEK } from '@/util/durations'
import { createSeason } from '../season/season'
import { createLeagues } from './leagues'
import { CHAMPION, FOUNDER, MAIN_USER, NEWCOMER, TRADER } from './owners'
import { BENCH } from './rosters/slots'
import type { League } from './types'

const TUESDAY = Date.UTC(2026, 9, 27, 16)
const clock = { now: Date.UTC(2026, 9, 25, 22) }
const season = createSeason({ clock: () => clock.now })
const leagues = createLeagues(season)

/** A league of the founder, which the others join one minute after another. */
const openLeague = (...others: readonly (typeof FOUNDER)[]) => {
  const { userId } = FOUNDER
  const { id: leagueId, password } = leagues.createLeague({ userId, name: 'Handover' })
  const join = (one: typeof FOUNDER, inviteCode?: string) => {
    // Gives everybody a different time of joining. Succession goes by `joinedAt`, and equal times
    // would leave it to the order of the teams.
    clock.now += MINUTE
    leagues.joinLeague({ inviteCode, leagueId, password: password ?? '', userId: one.userId })
  }
  for (const one of others) join(one)
  return { join, league: leagues.league(leagueId), leagueId }
}

/** Throws if the user can't change the league's settings. */
const rename = (leagueId: string, { userId }: typeof FOUNDER) =>
  leagues.editSettings({ edits: new Map([['leagueName', 'New Era']]), leagueId, userId })

test('after a commissioner the oldest member runs the league, even on a team that was taken over', () => {
  const { join, league, leagueId } = openLeague(TRADER, CHAMPION)
  const { userId } = FOUNDER
  const teamId = leagues.teamOf(leagueId, TRADER.userId)?.id ?? ''
  leagues.removeManager({ leagueId, managerUserId: TRADER.userId, teamId, userId })
  // Three teams exist already, so no open place is left and the newcomer has to take over the
  // abandoned team.
  league.maxTeams = 3
  join(NEWCOMER)
  expect(leagues.teamOf(leagueId, NEWCOMER.userId)?.id).toBe(teamId)

  // The champion joined in the second minute and the newcomer in the third, so the champion comes
  // first, although the newcomer's team is the older one.
  leagues.leaveLeagues(userId)
  // Checks two things: `rename` throws unless the champion is in `managerUserIds`, and the league
  // that it returns shows the owner.
  expect(rename(leagueId, CHAMPION).ownerUserId).toBe(CHAMPION.userId)
  expect(leagues.teamOf(leagueId, userId)).toBeUndefined()
  expect(league.teams).toHaveLength(3)
  expect(league.feed.findLast(({ kind }) => kind === 'notice')?.body).toBe(
    'Casey Thorne has left. Our new commissioner is Morgan Hale.',
  )
})

test('after a commissioner the co-manager runs both the league and the team', () => {
  const { join, leagueId } = openLeague(TRADER)
  const { userId } = FOUNDER
  const team = leagues.teamOf(leagueId, userId)
  const teamId = team?.id ?? ''
  // The trader joined before the co-manager, so the test would fail if seniority alone decided.
  leagues.inviteManager({ email: NEWCOMER.email, leagueId, role: 'comanager', teamId, userId })
  join(NEWCOMER, leagues.invitations.of(leagueId)[0]?.code)

  leagues.leaveLeagues(userId)
  expect(rename(leagueId, NEWCOMER).ownerUserId).toBe(NEWCOMER.userId)
  expect(team).toMatchObject({ coManagerUserIds: [], ownerUserId: NEWCOMER.userId })
})

test('a user who leaves gets no team from an automatic draft that was still to come', () => {
  const places = [CHAMPION, NEWCOMER].map(({ userId }) => leagues.createAutopick(userId).id)
  leagues.leaveLeagues(NEWCOMER.userId)
  clock.now += 2 * DAY
  leagues.settle()
  // The league of an automatic draft bears the id that `createAutopick` returned. The champion's
  // league shows that such drafts were held within the two days, so the newcomer's is missing
  // because of the departure.
  expect(places.map((id) => leagues.all.some((league) => league.id === id))).toEqual([true, false])
})

test('an application isn’t shown as open after its league has closed', () => {
  const { leagueId } = openLeague()
  const { userId } = CHAMPION
  leagues.applyToLeague({ leagueId, note: '', userId })
  expect(leagues.applications.pendingOf(userId)).toHaveLength(1)
  // No time has passed since the application, so it is still unanswered when its league goes.
  leagues.deleteLeague({ leagueId, userId: FOUNDER.userId })
  expect(leagues.applications.pendingOf(userId)).toEqual([])
})

test('a league without members closes, and its open claims don’t hold up those of other leagues', () => {
  clock.now = TUESDAY
  leagues.settle()
  /** One team drops a player, and another claims him. */
  const claim = ({ id: leagueId, teams }: League) => {
    const [from, to] = teams.map(({ id: teamId, ownerUserId: userId, rosters }) => {
      // Looked up at each call, since rosters are kept by week and the second claim is made a week
      // after the first.
      const roster = Object.entries(rosters[season.currentWeek()] ?? {})
      const substitute = roster.findLast(([, slotId]) => slotId === BENCH)?.[0] ?? ''
      return { act: { leagueId, teamId, userId }, substitute }
    })
    if (!from || !to) throw new Error('The league is empty')
    leagues.dropPlayer({ ...from.act, dropPlayerId: from.substitute })
    const players = { addPlayerId: from.substitute, dropPlayerId: to.substitute }
    leagues.claimPlayer({ ...to.act, ...players, budget: 0 })
  }
  const [own, other] = leagues.all.filter(({ phase }) => phase === 'inseason')
  if (!own || !other) throw new Error('Too few leagues')
  claim(own)
  // The others have to go first, or one with an account could succeed the main user and keep the
  // league open.
  for (const { ownerUserId: managerUserId, id: teamId } of own.teams) {
    const act = { leagueId: own.id, managerUserId, teamId, userId: MAIN_USER.userId }
    if (managerUserId !== MAIN_USER.userId) leagues.removeManager(act)
  }
  leagues.leaveLeagues(MAIN_USER.userId)
  expect(() => leagues.league(own.id)).toThrow('couldn’t find a league')

  clock.now += WEEK
  claim(other)
  clock.now += WEEK
  leagues.settle()
  const outcomes = leagues.waiverClaims(other.id).map(({ outcome }) => outcome)
  // Without this, an empty list would pass the next check and prove nothing.
  expect(outcomes.length).toBeGreaterThan(0)
  expect(outcomes).not.toContain(null)
})
