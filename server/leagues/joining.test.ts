/*
 * Checks who gets which team when people join, are removed, are invited back or apply. The tests
 * act through one shared leagues object and one clock that some of them move forward, so changes
 * to either carry over to later tests. Two helpers open fresh leagues, one full and one with open
 * places; other tests pick a league that is already there. Expected ids such as '2' and '3' rely
 * on open places being filled in order.
 */
import { MINUTE } from '@/util/durations'
import { createSeason } from '../season/season'
import { outcome } from '../testing/outcome'
import type { ManagerRole } from './invitations'
import { createLeagues } from './leagues'
import { CHAMPION, FOUNDER, NEWCOMER, TRADER } from './owners'

let now = Date.UTC(2026, 9, 25, 22)
const leagues = createLeagues(createSeason({ clock: () => now }))
const { userId } = FOUNDER

const openFull = () => {
  const { id: leagueId, password } = leagues.createLeague({
    userId,
    name: 'Revolving',
    maxTeams: 6,
  })
  const join = (joining: string, teamId?: string) =>
    leagues.joinLeague({ leagueId, teamId, userId: joining, password: password ?? '' })
  // The founder's own team and these five fill all six places.
  for (const one of ['1010', '1011', '1012', '1013', '1014']) join(one)
  return { join, league: leagues.league(leagueId), leagueId }
}

test('after teams have been removed and others have joined, every team plays once a week', () => {
  const { join, league, leagueId } = openFull()
  leagues.removeTeams({ leagueId, userId, teamIds: ['2', '5'] })
  // Four teams are left, so a size of 6 makes room for the two who join next.
  const maxTeams = new Map([['maxTeams', '6']])
  leagues.editSettings({ leagueId, userId, edits: maxTeams })
  join(CHAMPION.userId)
  join(NEWCOMER.userId)

  const teamIds = league.teams.map(({ id }) => id).sort()
  expect(new Set(teamIds).size).toBe(6)
  const week = league.calendar.startWeek
  const playing = leagues
    .matchups(leagueId, week)
    .flatMap(({ awayTeamId, homeTeamId }) => [awayTeamId, homeTeamId])
  // Both lists are sorted, so they match only if each id occurs exactly once; a team that sat out
  // or played twice would show.
  expect(playing.sort()).toEqual(teamIds)
})

test('a team keeps its id and name for its new manager, and nobody else can take it over', () => {
  const { join, league, leagueId } = openFull()
  const [, abandoned] = league.teams
  if (!abandoned) throw new Error('The league is empty')
  const { id: teamId, name, ownerUserId: managerUserId } = abandoned
  const former = { leagueId, teamId, userId: managerUserId }
  // The former manager leaves personal choices behind, which must not pass to the next one along
  // with the id and name.
  leagues.watchPlayers({ ...former, playerIds: ['2001'] })
  leagues.chooseLineupMode({ ...former, mode: 'auto_swap_inactives' })
  leagues.removeManager({ leagueId, userId, teamId, managerUserId })
  join(NEWCOMER.userId, teamId)
  const taken = leagues.teamOf(leagueId, NEWCOMER.userId)
  expect(taken).toMatchObject({ id: teamId, name })
  expect([taken?.watchedPlayerIds, taken?.lineupMode]).toEqual([undefined, undefined])
  // The wanted team has a manager again and no other is free, so giveTeam tries to add a seventh
  // team.
  expect(() => join(CHAMPION.userId, teamId)).toThrow('This league is full')
})

/** A league with its commissioner's team and three open places. */
const openWithPlaces = () => {
  const league = leagues.createLeague({ userId, name: 'Friends', maxTeams: 4 })
  const { id: leagueId } = league
  return {
    invite: ({ email }: typeof NEWCOMER, role: ManagerRole, teamId: string) => {
      // checkEntry turns down invitations no newer than a removal, so each one here is sent a
      // millisecond after whatever came before.
      now++
      leagues.inviteManager({ email, leagueId, role, teamId, userId })
      return leagues.invitations.of(leagueId).at(-1)?.code
    },
    join: ({ userId: joining }: typeof NEWCOMER, inviteCode?: string) => {
      leagues.joinLeague({ inviteCode, leagueId, password: league.password ?? '', userId: joining })
      const team = leagues.teamOf(leagueId, joining)
      return [team?.id, team?.ownerUserId === joining ? 'manager' : 'comanager']
    },
    remove: (managerUserId: string, teamId: string) =>
      leagues.removeManager({ leagueId, managerUserId, teamId, userId }),
  }
}

test('an invited manager gets another place if somebody has come first', () => {
  const { invite, join } = openWithPlaces()
  const code = invite(NEWCOMER, 'manager', '2')
  expect(join(TRADER)).toEqual(['2', 'manager'])
  // The trader came without a code and took place 2, so the invitation still holds but leads to
  // the next open place.
  expect(join(NEWCOMER, code)).toEqual(['3', 'manager'])
})

test('each of two invitations to help a manager is valid; who comes second gets a team', () => {
  const { invite, join } = openWithPlaces()
  const [older, newer] = [invite(NEWCOMER, 'comanager', '1'), invite(TRADER, 'comanager', '1')]
  expect(join(NEWCOMER, older)).toEqual(['1', 'comanager'])
  // Team 1 already has a co-manager, so join skips that branch and giveTeam hands out a separate
  // place.
  expect(join(TRADER, newer)).toEqual(['2', 'manager'])
})

test('a removed manager needs a new invitation to come back', () => {
  const { invite, join, remove } = openWithPlaces()
  // The other address keeps this invitation open when the newcomer joins without it, since joining
  // ends those sent to the member's own address.
  const old = invite({ ...NEWCOMER, email: 'second@address.test' }, 'manager', '3')
  join(NEWCOMER)
  remove(NEWCOMER.userId, '2')
  // No code counts as sent at 0, and the old one was sent at the very time of the removal; equal
  // times are refused too.
  for (const code of [undefined, old]) {
    expect(() => join(NEWCOMER, code)).toThrow('removed you from this league')
  }
  expect(join(NEWCOMER, invite(NEWCOMER, 'manager', '2'))).toEqual(['2', 'manager'])
})

test('after a manager, the co-manager runs the team, and newcomers get one without managers', () => {
  const { join, league, leagueId } = openFull()
  const [, helped, deserted] = league.teams
  if (!helped || !deserted) throw new Error('The league is empty')
  const remove = ({ id: teamId, ownerUserId: managerUserId }: typeof helped) =>
    leagues.removeManager({ leagueId, managerUserId, teamId, userId })
  const { email, userId: helper } = CHAMPION
  leagues.inviteManager({ email, leagueId, role: 'comanager', teamId: helped.id, userId })
  const inviteCode = leagues.invitations.of(leagueId)[0]?.code
  leagues.joinLeague({ inviteCode, leagueId, userId: helper })
  remove(helped)
  expect(helped).toMatchObject({ coManagerUserIds: [], ownerUserId: helper })
  expect(() => join(NEWCOMER.userId)).toThrow('This league is full')

  remove(deserted)
  // The wanted team now belongs to the helper, so the wish is ignored and the only team without a
  // manager is given instead.
  join(NEWCOMER.userId, helped.id)
  expect(leagues.teamOf(leagueId, NEWCOMER.userId)).toBe(deserted)
  expect(helped.ownerUserId).toBe(helper)
})

test('an applicant gets the team whose manager has left if no other place is open', () => {
  const { id: leagueId } =
    leagues.listed().find(({ league }) => league.name === 'Knock First')?.league ?? {}
  const league = leagues.league(leagueId ?? '')
  const deserted = league.teams.at(-1)
  // Leaves no open place, so that only a team without a manager can let the applicant in.
  league.maxTeams = league.teams.length
  const apply = () =>
    outcome(() => leagues.applyToLeague({ leagueId: league.id, note: '', userId: TRADER.userId }))
  expect(apply()).toBe('LEAGUE_FULL')
  leagues.leaveLeagues(deserted?.ownerUserId ?? '')
  expect(apply()).toBe('done')
  now += MINUTE
  leagues.settle()
  expect(leagues.teamOf(league.id, TRADER.userId)).toBe(deserted)
})

test('a league that was open to all needs its password again once it has drafted', () => {
  const { league, leagueId } = openFull()
  leagues.publishLeague({ isForWinners: false, leagueId, type: 'open', userId })
  const [, free] = league.teams
  // An empty owner id frees the team without a removal, so the league keeps its six teams and
  // nobody is kept out.
  Object.assign(free ?? {}, { ownerUserId: '' })
  const join = (joining: string, password?: string) =>
    outcome(() => leagues.joinLeague({ leagueId, password, userId: joining }))
  expect(join(TRADER.userId)).toBe('done')
  Object.assign(free ?? {}, { ownerUserId: '' })
  league.isDrafted = true
  // The same kind of call worked before the draft; a team is free again, so only the password is
  // lacking.
  expect(join(NEWCOMER.userId)).toBe('leaguePassword')
  expect(join(NEWCOMER.userId, league.password ?? '')).toBe('done')
})

test('after the season, teams and their titles stay with their managers', () => {
  const league = leagues.all.find(({ phase }) => phase === 'finished')
  if (!league) throw new Error('No league has finished')
  const { id: leagueId, managerUserIds, password, teams } = league
  const champion = leagues.standings(leagueId).find(({ place }) => place === 1)
  const team = teams.find(({ id }) => id === champion?.teamId)
  const { id: teamId = '', ownerUserId: managerUserId = '' } = team ?? {}
  const act = { leagueId, teamId, userId: managerUserIds[0] ?? '' }
  expect(leagues.winners.has(managerUserId)).toBe(true)
  expect(outcome(() => leagues.removeManager({ ...act, managerUserId }))).toBe('seasonOver')

  // The champion's account is deleted.
  leagues.leaveLeagues(managerUserId)
  const newcomer = { leagueId, password: password ?? '', userId: NEWCOMER.userId }
  // A team has lost its manager, yet checkEntry refuses before any team is looked for.
  expect(outcome(() => leagues.joinLeague(newcomer))).toBe('seasonOver')
})
