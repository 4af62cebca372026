/*
 * Checks how invented fans fill a league that its founder has published, using a clock that moves
 * only when a test says so. `openToFans` builds a league with three members, and `pass` advances
 * the clock and settles whatever has come due. The tests then look at the same live league object.
 * Times are counted from the start, with the draft at six days.
 */
import { DAY, HOUR, MINUTE } from '@/util/durations'
import { createSeason } from '../../season/season'
import { createLeagues } from '../leagues'
import { DRAFTER, FOUNDER, NEWCOMER, TRADER } from '../owners'

const { userId } = FOUNDER

/** A new league of three friends that drafts in six days. Its founder opens it to fans. */
const openToFans = (type: 'open' | 'private', maxTeams: number) => {
  // The season reads this object through a closure, so changing `now` moves time for all the
  // leagues. Months count from 0 here, so 9 is October.
  const clock = { now: Date.UTC(2026, 9, 25, 22) }
  const leagues = createLeagues(createSeason({ clock: () => clock.now }))
  const league = leagues.createLeague({ maxTeams, name: 'Three Friends', userId })
  const { id: leagueId, password } = league
  league.draftAt = clock.now + 6 * DAY
  for (const friend of [DRAFTER, TRADER]) {
    leagues.joinLeague({ leagueId, password: password ?? '', userId: friend.userId })
  }
  const publish = (next: typeof type | null) =>
    leagues.publishLeague({ isForWinners: false, leagueId, type: next, userId })
  publish(type)
  return {
    league,
    leagues,
    /** Returns the number of teams after that time. */
    pass: (time: number) => {
      clock.now += time
      leagues.settle()
      return league.teams.length
    },
    invite: (email: string, teamId: string) =>
      leagues.inviteManager({ email, leagueId, role: 'manager', teamId, userId }),
    publish,
  }
}

test('one or two fans join a day, and the last places fill on the day before the draft', () => {
  const { league, pass } = openToFans('open', 20)
  // Fans come 12 to 24 hours apart, so five days bring the league from 3 teams to between 8 and
  // 13.
  const teams = [1, 2, 3, 4, 5].map(() => pass(DAY))
  const joined = teams.map((count, day) => count - (teams[day - 1] ?? 3))
  expect(joined.every((count) => count === 1 || count === 2)).toBe(true)
  // It is now one hour before the draft. The 7 or more places still open have been spread over the
  // time until the draft room opens.
  expect(pass(23 * HOUR)).toBe(20)
  expect(league.phase).toBe('draft')
})

test('a league that is read only after its draft has begun has drafted with the fans', () => {
  const { league, pass } = openToFans('open', 4)
  // A single `settle` covers the whole week, so the fan's visit has to happen before the draft
  // that comes due later.
  expect(pass(7 * DAY)).toBe(4)
  expect(league.isDrafted).toBe(true)
})

test.each([
  ['finds a free place', true],
  ['who doesn’t come is replaced, so that the league can draft', false],
])('shortly before the draft, an invited friend %s', (_name, isComing) => {
  const { invite, leagues, league, pass } = openToFans('open', 10)
  invite(NEWCOMER.email, '4')
  // Nine, not ten: team 4 is kept for the invited friend, and fans take only the other places.
  expect(pass(6 * DAY - 15 * MINUTE)).toBe(9)
  expect(league.teams.map(({ id }) => id)).not.toContain('4')
  if (isComing) leagues.joinLeague({ leagueId: league.id, userId: NEWCOMER.userId })
  // This step goes from 15 to 5 minutes before the draft and so passes the last call at 10
  // minutes. If the friend hasn't come, a fan joins then; otherwise the league is already full.
  expect(pass(10 * MINUTE)).toBe(10)
  expect(Boolean(leagues.teamOf(league.id, NEWCOMER.userId))).toBe(isComing)
})

test('shortly before the draft, the founder can give the place of a fan to a friend', () => {
  const { invite, league, leagues, pass } = openToFans('open', 4)
  pass(6 * DAY - 50 * MINUTE)
  const { id: teamId = '', ownerUserId: managerUserId = '' } = league.teams.at(-1) ?? {}
  leagues.removeManager({ leagueId: league.id, managerUserId, teamId, userId })
  // The next fan's wait is counted from the removal, so the place is still free 40 minutes before
  // the draft.
  pass(10 * MINUTE)
  invite(NEWCOMER.email, teamId)
  leagues.joinLeague({ leagueId: league.id, userId: NEWCOMER.userId })
  pass(HOUR)
  expect(leagues.teamOf(league.id, NEWCOMER.userId)?.id).toBe(teamId)
})

test('friends follow a founder, but fans don’t, even as co-managers', () => {
  const { league, leagues, pass } = openToFans('open', 10)
  pass(3 * DAY)
  // Taking the team out of the array leaves this fan without a team, so that the next line can
  // make them only a co-manager of the founder.
  const helper = league.teams.pop()?.ownerUserId ?? ''
  Object.assign(leagues.teamOf(league.id, userId) ?? {}, { coManagerUserIds: [helper] })
  for (const friend of [DRAFTER, TRADER]) leagues.leaveLeagues(friend.userId)
  const { id: leagueId, password } = league
  leagues.joinLeague({ leagueId, password: password ?? '', userId: NEWCOMER.userId })

  leagues.leaveLeagues(userId)
  expect(league.managerUserIds).toEqual([NEWCOMER.userId])
  leagues.leaveLeagues(NEWCOMER.userId)
  // Only fans are left now, and they don't keep a league alive.
  expect(leagues.all).not.toContain(league)
})

test('a league that is saved as open during its draft gets no more fans', () => {
  const { league, leagues, pass, publish } = openToFans('open', 4)
  pass(6 * DAY + MINUTE)
  publish('open')
  pass(DAY)
  const [, friend] = league.teams
  leagues.leaveLeagues(friend?.ownerUserId ?? '')
  // Before the draft, three days would have brought a fan to the empty place.
  pass(3 * DAY)
  expect(friend?.ownerUserId).toBe('')
})

test('nobody joins a league that is closed again, and removed fans stay away', () => {
  const { league, leagues, pass, publish } = openToFans('open', 4)
  expect(pass(4 * DAY)).toBe(4)
  const { id: teamId = '', ownerUserId: fan = '' } = league.teams.at(-1) ?? {}
  leagues.removeManager({ leagueId: league.id, managerUserId: fan, teamId, userId })
  // With two days left, the next fan comes at least 12 hours after the removal, so a minute is too
  // short.
  pass(MINUTE)
  expect(league.teams.at(-1)?.ownerUserId).toBe('')
  publish(null)
  pass(DAY)
  expect(league.teams.at(-1)?.ownerUserId).toBe('')
  publish('open')
  // This day ends a minute after the draft time, so another fan must have come before the draft.
  pass(DAY)
  expect(['', fan]).not.toContain(league.teams.at(-1)?.ownerUserId)
})

test('fans apply to a league that asks for it, and join once its commissioner invites them', () => {
  const { invite, leagues, pass } = openToFans('private', 6)
  // Applicants have no team yet, so the count stays at the three friends.
  expect(pass(5 * DAY)).toBe(3)
  const applications = leagues.applications.all()
  // There are no more applicants than places.
  expect(applications).toHaveLength(3)
  expect(applications.every(({ note }) => note)).toBe(true)
  invite(applications[1]?.person.email ?? '', '5')
  // A fan answers an invitation after 24 to 54 seconds, so one minute is enough.
  expect(pass(MINUTE)).toBe(4)
})
