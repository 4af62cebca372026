/*
 * Checks which players a team can carry into its next draft and until when the choice can change.
 * The tests open the same undrafted league, choose through one manager's team, then bring on a
 * live, automatic or offline draft or edit the settings. Time stands still until a test moves the
 * clock, and an automatic draft takes place when leagues.settle() follows. A refusal comes back
 * from outcome as the name of the broken rule, success as 'done'.
 */
import { DAY, HOUR } from '@/util/durations'
import { createSeason } from '../season/season'
import { outcome } from '../testing/outcome'
import { draftTimes } from './drafts/draftTimes'
import { keepablePlayers } from './keepers'
import { createLeagues } from './leagues'
import { DRAFTER } from './owners'

const { userId } = DRAFTER

/** A renewed league before its draft, and the players whom its teams had last season. */
const open = () => {
  // The season reads this object through a closure, so assigning to clock.now moves time for
  // leagues that already exist.
  const clock = { now: Date.UTC(2026, 9, 25, 22) }
  const leagues = createLeagues(createSeason({ clock: () => clock.now }))
  const league = leagues.all.find(({ name }) => name === 'Old Faithfuls')
  const team = league && leagues.teamOf(league.id, userId)
  const other = league?.teams.find((one) => one !== team)
  if (!league || !team || !other) throw new Error('No league has keepers')
  const act = { leagueId: league.id, teamId: team.id, userId }
  const choose = (playerIds: readonly string[]) =>
    outcome(() => leagues.keepers.choose({ ...act, playerIds }))
  // Both lists are taken before a draft, when keepablePlayers returns last season's players; after
  // it, the same call would return the end week's roster.
  const [own, theirs] = [team, other].map((one) => keepablePlayers(league, one))
  return { choose, clock, league, leagues, other, own: own ?? [], team, theirs: theirs ?? [] }
}

test('a live draft begins with the chosen keepers, who lock when its room opens', () => {
  const { choose, league, leagues, other, own, team, theirs } = open()
  const keepers = own.slice(9, 11)
  // Two is the limit here: three players are refused although they are the team's own, then one
  // player of another team although the number fits.
  expect(choose(own.slice(0, 3))).toBe('keepers')
  expect(choose(theirs.slice(0, 1))).toBe('keepers')
  expect(choose(keepers)).toBe('done')
  const { room } = leagues.drafts.admit(league, team.id, userId)
  const keptBy = ({ id }: typeof team) =>
    room
      .picks()
      .flatMap(({ isKept, pickedTeamId, playerId }) =>
        isKept && pickedTeamId === id ? playerId : [],
      )
  expect(keptBy(team).sort()).toEqual(keepers.toSorted())
  expect(keptBy(other)).toHaveLength(2)
  expect(theirs).toEqual(expect.arrayContaining(keptBy(other)))
  // An empty choice breaks neither the limit nor the ownership rule, so this refusal can come only
  // from the lock.
  expect(choose([])).toBe('keepers')
})

test('an automatic draft keeps the chosen players, too, and all teams get equally many', () => {
  const { choose, clock, league, leagues, own, team } = open()
  league.settings.draftType = 'auto'
  const keepers = own.slice(-2)
  choose(keepers)
  clock.now += HOUR
  leagues.settle()
  const { startWeek } = league.calendar
  const players = (one: typeof team) => Object.keys(one.rosters[startWeek] ?? {})
  expect(players(team)).toEqual(expect.arrayContaining(keepers))
  // A single set entry means that all teams have the same number, 15. With ten teams that makes
  // 150 places, and 150 distinct ids then leave nobody on two teams.
  expect(new Set(league.teams.map((one) => players(one).length))).toEqual(new Set([15]))
  expect(new Set(league.teams.flatMap(players)).size).toBe(150)
})

test('without keepers, an automatic draft doesn’t give the teams their old players again', () => {
  const { clock, league, leagues } = open()
  Object.assign(league.settings, { draftType: 'auto', numKeeperPlayers: '0' })
  clock.now += HOUR
  leagues.settle()
  for (const team of league.teams) {
    const players = Object.keys(team.rosters[league.calendar.startWeek] ?? {})
    const former = league.formerPlayerIds?.[team.id] ?? []
    expect(players.filter((id) => former.includes(id)).length).toBeLessThan(8)
  }
})

test('in an offline draft, chosen keepers are on their teams, and nobody else can have them', () => {
  const { choose, league, leagues, other, own, team, theirs } = open()
  league.settings.draftType = 'offline'
  const keepers = own.slice(9, 11)
  choose(keepers)
  const enter = (rosters: ReadonlyMap<string, readonly string[]>) => {
    const act = { leagueId: league.id, userId: league.managerUserIds[0] ?? '' }
    return outcome(() => leagues.enterDraft({ ...act, isFilled: true, rosters }))
  }
  expect(enter(new Map([[other.id, keepers]]))).toBe(other.id)
  // The 13 players are entered without the keepers, who are added to make 15. The other team has
  // chosen nobody, so its former players are free to take.
  expect(enter(new Map([[team.id, theirs.slice(0, 13)]]))).toBe('done')
  const players = Object.keys(team.rosters[league.calendar.startWeek] ?? {})
  expect(players.sort()).toEqual([...keepers, ...theirs.slice(0, 13)].sort())
})

test('a commissioner’s lock date ends the choice, also the one for next season’s draft', () => {
  const { choose, clock, league, leagues, own, team } = open()
  const lockOn = (moment: number) => {
    const keeperLockDate = new Date(moment).toISOString().slice(0, 10)
    Object.assign(league.settings, { keeperLockDate, keeperLockType: 'other_date' })
  }
  league.settings.draftType = 'auto'
  lockOn(clock.now - DAY)
  expect(choose(own.slice(0, 1))).toBe('keepers')

  clock.now += HOUR
  leagues.settle()
  const roster = Object.keys(team.rosters[league.calendar.endWeek] ?? {})
  // The draft has made the end week's roster the list to choose from, and the passed lock date no
  // longer counts.
  expect(choose(roster.slice(0, 1))).toBe('done')
  // League Rules don't show the old date any more.
  expect(league.settings.keeperLockDate).toBe('')
  lockOn(clock.now + DAY)
  expect(choose(roster.slice(1, 2))).toBe('done')
  // The lock falls at the end of the chosen day, so one day might not be enough to pass it; three
  // are.
  clock.now += 3 * DAY
  expect(choose(roster.slice(0, 1))).toBe('keepers')
})

test('when the draft moves to an earlier day, so does the keepers’ lock date', () => {
  const { clock, league, leagues } = open()
  const act = { leagueId: league.id, userId: league.managerUserIds[0] ?? '' }
  const edit = (edits: Readonly<Record<string, string>>) =>
    outcome(() => leagues.editSettings({ ...act, edits: new Map(Object.entries(edits)) }))
  const [tomorrow, nextDay, later] = draftTimes(clock.now).auto
  const lock = { keeperLockDate: nextDay ?? '', keeperLockType: 'other_date' }
  league.calendar = { ...league.calendar, startWeek: league.calendar.startWeek + 1 }
  expect(edit({ draftType: 'auto', draftDate: later ?? '', ...lock })).toBe('done')
  // The lock on nextDay was fine while the draft was later. With a draft tomorrow it would come
  // too late, so it moves to tomorrow, and setting nextDay again is refused.
  expect(edit({ draftDate: tomorrow ?? '' })).toBe('done')
  expect(league.settings.keeperLockDate).toBe(tomorrow)
  expect(edit(lock)).toBe('keeperLockDate')
})
