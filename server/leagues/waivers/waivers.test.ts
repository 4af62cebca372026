/*
 * Checks waiver claims from the drop that puts a player on waivers to the decision: who wins, what
 * it costs, and which rules make a claim fail. `open` starts on a Tuesday evening in week 8 with a
 * clock that the tests can move, and `openContest` adds a dropped kicker whom two teams can claim.
 * A test sets its rules, makes claims and then calls `wait`, which moves the clock and settles
 * what is due by then.
 */
import { DAY } from '@/util/durations'
import { DAYS } from '../../season/calendar'
import { createSeason } from '../../season/season'
import { outcome } from '../../testing/outcome'
import { createLeagues } from '../leagues'
import { MAIN_USER } from '../owners'
import { BENCH } from '../rosters/slots'
import { isUndroppable } from '../rosters/undroppable'
import type { League, LeagueTeam } from '../types'
import { budgetLeft } from './waiverBudgets'

const TUESDAY_EVENING = { week: 8, day: 'Tuesday', time: '20:00' } as const
const KICKER = '7'

const open = (waiverType: string) => {
  // An object, so that `wait` can change the time that the season reads.
  const clock = { now: Date.UTC(2026, 9, 27, 22) }
  const season = createSeason({ clock: () => clock.now, start: TUESDAY_EVENING })
  const leagues = createLeagues(season)
  const league = leagues
    .leaguesOf(MAIN_USER.userId)
    .find(({ isDrafted, settings }) => isDrafted && settings.waiverType === waiverType)
  if (!league) throw new Error(`No league has the waivers "${waiverType}"`)
  // With one day, a player dropped on Tuesday evening is decided on at nine on Wednesday morning,
  // so `wait(1)` goes past the decision.
  league.settings.numWaiverDays = '1'
  const wait = (days: number) => {
    clock.now += days * DAY
    leagues.settle()
  }
  return { league, leagues, season, wait }
}

const actOf = ({ id: leagueId }: League, { id: teamId, ownerUserId: userId }: LeagueTeam) => ({
  leagueId,
  teamId,
  userId,
})

/**
 * Reads the roster of week 8, even after the clock has moved on to a later week.
 */
const playersIn = (team: LeagueTeam, slotId: string) =>
  Object.entries(team.rosters[8] ?? {}).flatMap(([id, taken]) => (taken === slotId ? id : []))

/** The second team in the standings has just dropped its kicker. */
const openContest = (waiverType: string) => {
  const { league, leagues, season, wait } = open(waiverType)
  // The claims below drop players from the bench, and a star among them would be refused.
  league.settings.undroppableList = '0'
  const [leader, dropping, ...others] = leagues
    .standings(league.id)
    .flatMap(({ teamId }) => leagues.team(league.id, teamId))
  const last = others.at(-1)
  // Invented managers only claim players to replace one of the same position on the bench. None
  // has a kicker there, so only the tests claim this one.
  const [kicker = ''] = dropping ? playersIn(dropping, KICKER) : []
  if (!leader || !dropping || !last) throw new Error('The league has too few teams')

  leagues.dropPlayer({ ...actOf(league, dropping), dropPlayerId: kicker })
  // Gives up the first player on the bench, so that a full roster isn't what decides the claim.
  // Two claims by the same team therefore name the same player to drop, which some tests rely on.
  const claim = (team: LeagueTeam, budget: number, addPlayerId = kicker) => {
    const [dropPlayerId = null] = playersIn(team, BENCH)
    leagues.claimPlayer({ ...actOf(league, team), addPlayerId, budget, dropPlayerId })
  }
  const change = (...edits: readonly [rule: string, value: string][]) => {
    const userId = league.managerUserIds[0] ?? ''
    leagues.editSettings({ edits: new Map(edits), leagueId: league.id, userId })
  }
  // Undefined while the claim is undecided, and an empty text once it is won.
  const reasonFor = (team: LeagueTeam, addPlayerId = kicker) =>
    leagues
      .waiverClaims(league.id)
      .find((one) => one.teamId === team.id && one.addPlayerId === addPlayerId)?.outcome?.reason
  // Asks for the current week, so a weekly budget is whole again when the next week begins.
  const moneyOf = (team: LeagueTeam) => budgetLeft(league, team, season.currentWeek())
  const people = { last, leader }
  return { ...people, change, claim, kicker, league, leagues, moneyOf, reasonFor, season, wait }
}

// The two numbers are what the winner has left of 100 dollars, right after the decision and in the
// next week. An offer of 30 leaves 70; a weekly budget then returns to 100, and a decision by
// standings costs nothing.
test.each([
  ['standings', 'standings', 'the team that is lower in the standings', [100, 100]],
  ['season budget', 'season budget', 'the higher offer', [70, 70]],
  ['week budget', 'week budget', 'the higher offer', [70, 100]],
  ['season budget', 'standings', 'the team that is lower in the standings', [100, 100]],
])('claimed with the waiver type "%s", decided with "%s", a player goes to %s', (...row) => {
  const [waiverType, changed, , budgets] = row
  const { change, claim, kicker, last, leader, league, leagues, moneyOf, reasonFor, wait } =
    openContest(waiverType)
  // The leader offers more but stands higher, so the winner shows which of the two rules was used.
  claim(leader, 30)
  claim(last, 20)
  // Changed after the claims were made: the type at the time of the decision counts.
  change(['waiverType', changed])
  wait(1)
  const [winner, loser, reason] =
    changed === 'standings'
      ? [last, leader, 'Another team had higher waiver priority.']
      : [leader, last, 'Another team made a higher offer.']
  expect([leagues.ownerOf(league.id, kicker), reasonFor(loser)]).toEqual([winner.id, reason])
  const left = moneyOf(winner)
  // Together with the day before, this makes a week, so it is now Tuesday of week 9.
  wait(6)
  expect([left, moneyOf(winner)]).toEqual(budgets)
})

test('what a team has spent stays spent, whatever the commissioner does with the budget', () => {
  const { change, claim, leader, moneyOf, wait } = openContest('season budget')
  claim(leader, 30)
  wait(1)
  const after = (rule: string, value: string) => {
    change([rule, value])
    return moneyOf(leader)
  }
  // Spending is kept apart from the budget and subtracted when asked: 0 − 30 is held at 0, 100 −
  // 30 gives 70, and 200 − 30 gives 170.
  expect(after('waiverBudget', '0')).toBe(0)
  expect(after('waiverBudget', '100')).toBe(70)
  expect(after('waiverBudget', '200')).toBe(170)
  // Single weeks have their own accounts. The 30 dollars were booked to the season, so the week
  // still has all 200, and the season's account is unchanged when the type is switched back.
  expect(after('waiverType', 'week budget')).toBe(200)
  wait(7)
  expect(after('waiverType', 'season budget')).toBe(170)
})

test('of two claims with the same player to drop, a team wins only one, even if it has room', () => {
  const { claim, kicker, last, league, leagues, reasonFor, wait } = openContest('standings')
  // The second player on the bench: the first one has to stay, because both claims name him as the
  // player to drop.
  const [, leaving = ''] = playersIn(last, BENCH)
  // Frees a place on the roster and puts a second player on waivers. The losing claim thus can't
  // fail for lack of room.
  leagues.dropPlayer({ ...actOf(league, last), dropPlayerId: leaving })
  claim(last, 0, kicker)
  claim(last, 0, leaving)
  wait(1)
  expect([reasonFor(last, kicker), reasonFor(last, leaving)]).toEqual([
    '',
    expect.stringContaining('for another claim'),
  ])
})

test('a claim can’t drop a player whom the team has promised in a trade since', () => {
  const { claim, kicker, last, leader, league, leagues, reasonFor, wait } =
    openContest('season budget')
  claim(last, 50)
  const [trader, tradee] = [last, leader].map((team) => {
    // The first player on the bench, and so the same one whom the claim above would drop.
    const playerIds = playersIn(team, BENCH).slice(0, 1)
    return { teamId: team.id, playerIds, draftPicks: [], dropPlayerIds: [] }
  })
  if (!trader || !tradee) throw new Error('Nobody trades')
  leagues.proposeTrade({ ...actOf(league, last), comments: '', tradee, trader })
  const tradeId = leagues.trades(league.id).at(-1)?.id ?? ''
  // The trade is accepted but under review, so the player is still on his old team when the claim
  // is decided.
  leagues.acceptTrade({ ...actOf(league, leader), dropPlayerIds: [], tradeId })
  wait(1)
  expect(reasonFor(last)).toContain('is already in a trade under review')
  expect(leagues.ownerOf(league.id, kicker)).toBeNull()
  wait(2)
  // Looks at a late week, because a trade may take effect only in the week after its review.
  expect(leagues.ownerOf(league.id, trader.playerIds[0] ?? '', 17)).toBe(leader.id)
})

test.each([
  ['still wins', 'left the team', false],
  ['loses', 'been replaced', true],
])('a claim %s if the player to drop has %s', (_outcome, _change, isReplaced) => {
  const { league, leagues, season, wait } = open('season budget')
  league.settings.undroppableList = '0'
  const [team, other] = league.teams
  const [kicker = ''] = other ? playersIn(other, KICKER) : []
  if (!team || !other) throw new Error('The league has too few teams')
  const [dropPlayerId = ''] = playersIn(team, BENCH)
  const act = actOf(league, team)
  leagues.dropPlayer({ ...actOf(league, other), dropPlayerId: kicker })
  leagues.claimPlayer({ ...act, addPlayerId: kicker, budget: 50, dropPlayerId })

  // He leaves before the decision, so the claim has nobody to drop but finds his place free.
  leagues.dropPlayer({ ...act, dropPlayerId })
  // Somebody who can be added at once. The player just dropped is on waivers himself, so he isn't
  // chosen.
  const addPlayerId = leagues
    .freeAgents(league.id, 8)
    .find((id) => (league.waivers[id] ?? 0) <= season.now())
  // Fills the free place again. The claim then has neither room nor a player to drop, and the
  // kicker stays without a team.
  if (isReplaced) leagues.addPlayer({ ...act, addPlayerId: addPlayerId ?? '' })
  wait(1)
  expect(leagues.ownerOf(league.id, kicker)).toBe(isReplaced ? null : team.id)
})

// Days are counted from Tuesday, so two days lead to Thursday. In the last row, three days would
// end on Friday morning, when the Thursday game has already locked the player, so his waivers last
// until the next week. Two days end on Thursday at nine, before that game.
test.each([
  ['0', 'Sunday', 'Tuesday'],
  ['1', 'Sunday', 'Wednesday'],
  ['2', 'Sunday', 'Thursday'],
  ['3', 'Sunday', 'Friday'],
  ['2', 'Thursday', 'Thursday'],
  ['3', 'Thursday', 'the next Tuesday'],
] as const)(
  'with a waiver period of %s days, a player with a game on %s who is dropped on Tuesday is free on %s',
  (numWaiverDays, gameDay, freeOn) => {
    const { league, leagues, season } = open('standings')
    Object.assign(league.settings, { numWaiverDays, undroppableList: '0' })
    const { startsAt } = season.week(8)
    const dayOf = (moment: number) => Math.floor((moment - startsAt) / DAY)
    const playsThen = (id: string) => {
      const club = season.player(id)?.clubAbbreviation ?? ''
      // A club without a game counts as kicking off at 0, which gives a negative day that matches
      // no weekday.
      return dayOf(season.gameOfClub(club, 8)?.kickoff ?? 0) === DAYS.indexOf(gameDay)
    }
    const [drop] = league.teams.flatMap((team) =>
      Object.keys(team.rosters[8] ?? {})
        .filter(playsThen)
        .map((dropPlayerId) => ({ ...actOf(league, team), dropPlayerId })),
    )
    if (!drop) throw new Error(`Nobody plays on ${gameDay}`)
    leagues.dropPlayer(drop)
    // The eighth entry has index 7, which is what `dayOf` gives for the morning a week after the
    // first day.
    const days = [...DAYS, 'the next Tuesday']
    expect(days[dayOf(league.waivers[drop.dropPlayerId] ?? 0)]).toBe(freeOn)
  },
)

test('a claim can’t drop a player who is locked when it is decided', () => {
  const { league, leagues, season } = open('standings')
  // Three days put the decision on Friday, after the week's first game has begun.
  Object.assign(league.settings, { numWaiverDays: '3', undroppableList: '0' })
  const locksFirst = (id: string) => {
    const game = season.gameOfClub(season.player(id)?.clubAbbreviation ?? '', 8)
    return game?.kickoff === season.week(8).firstKickoff
  }
  const team = league.teams.find(({ rosters }) => Object.keys(rosters[8] ?? {}).some(locksFirst))
  const other = league.teams.find((one) => one !== team)
  if (!team || !other) throw new Error('Nobody plays first')
  // The claimed player must not play in that first game himself, or his waivers would last until
  // the next week, when the lock is gone.
  const [addPlayerId = ''] = playersIn(other, BENCH).filter((id) => !locksFirst(id))
  leagues.dropPlayer({ ...actOf(league, other), dropPlayerId: addPlayerId })
  const claim = (dropPlayerId = '') =>
    outcome(() =>
      leagues.claimPlayer({ ...actOf(league, team), addPlayerId, budget: 0, dropPlayerId }),
    )
  const own = Object.keys(team.rosters[8] ?? {})
  // Refused on Tuesday already, although the player isn't locked yet: what counts is the time of
  // the decision.
  expect(claim(own.find(locksFirst))).toBe('playerLocked')
  expect(claim(own.find((id) => !locksFirst(id)))).toBe('done')
})

test('if the commissioner gives up waivers, claims keep their day and all others are free', () => {
  const { league, leagues, season, wait } = open('standings')
  league.settings.undroppableList = '0'
  const [team, other] = league.teams
  const [kicker = ''] = other ? playersIn(other, KICKER) : []
  if (!team || !other) throw new Error('The league has too few teams')
  leagues.dropPlayer({ ...actOf(league, other), dropPlayerId: kicker })
  // The first one is dropped by the claim for the kicker. The second one is dropped now, so that
  // the other team can claim him and withdraw.
  const [dropPlayerId = null, withdrawn = ''] = playersIn(team, BENCH)
  leagues.claimPlayer({ ...actOf(league, team), addPlayerId: kicker, budget: 0, dropPlayerId })
  leagues.dropPlayer({ ...actOf(league, team), dropPlayerId: withdrawn })
  leagues.claimPlayer({
    ...actOf(league, other),
    ...{ addPlayerId: withdrawn, budget: 0, dropPlayerId: null },
  })
  const edits = new Map([['numWaiverDays', '0']])
  leagues.editSettings({ edits, leagueId: league.id, userId: league.ownerUserId ?? '' })
  // Settles what the change has caused without letting time pass, so no claim is decided yet.
  wait(0)
  const claimId = leagues
    .waiverClaims(league.id)
    .find((claim) => claim.addPlayerId === withdrawn)?.id
  // Without a claim, nothing keeps this player on waivers any more, so he has to be free at once.
  leagues.withdrawClaim({ ...actOf(league, other), claimId: claimId ?? '' })
  const claimed = leagues
    .waiverClaims(league.id)
    .flatMap(({ addPlayerId, outcome }) => (outcome ? [] : addPlayerId))
  const onWaivers = Object.entries(league.waivers).filter(([, end]) => end > season.now())
  expect(claimed).toContain(kicker)
  expect(claimed).not.toContain(withdrawn)
  // Exactly the players with an undecided claim are still on waivers. Several teams can claim the
  // same player, so duplicates are removed first.
  expect(onWaivers.map(([id]) => id).sort()).toEqual([...new Set(claimed)].sort())

  wait(1)
  expect(leagues.ownerOf(league.id, kicker)).toBe(team.id)
})

test('stars can’t be dropped if the league forbids it, and adds are limited', () => {
  const { league, leagues, season } = open('season budget')
  const starOf = ({ rosters }: LeagueTeam) =>
    Object.keys(rosters[8] ?? {}).find((id) => {
      const player = season.player(id)
      return player && isUndroppable(player)
    })
  const team = league.teams.find(starOf)
  if (!team) throw new Error('Nobody has a star')
  const act = actOf(league, team)
  // Looks for the star at each call. The refused drop has changed nothing, so the second call
  // tries the same player.
  const dropStar = () => leagues.dropPlayer({ ...act, dropPlayerId: starOf(team) ?? '' })
  expect(outcome(dropStar)).toBe('playerUndroppable')
  league.settings.undroppableList = '0'
  expect(outcome(dropStar)).toBe('done')

  league.settings.maxPlayerAddsWeek = '2'
  const add = () => {
    // The bench is read again for each add, because the one before has changed it. Dropping a
    // player each time keeps the roster from being too full, so the third add fails by the weekly
    // limit.
    const [dropPlayerId = ''] = playersIn(team, BENCH)
    const addPlayerId = leagues
      .freeAgents(league.id, 8)
      .find((id) => (league.waivers[id] ?? 0) <= season.now())
    return outcome(() =>
      leagues.addPlayer({ ...act, addPlayerId: addPlayerId ?? '', dropPlayerIds: [dropPlayerId] }),
    )
  }
  expect([add(), add(), add()]).toEqual(['done', 'done', 'maxPlayerAddsWeek'])
})

test('nobody can be added, dropped or claimed for after the end of a season that was shortened', () => {
  const { change, last, league, leagues, season, wait } = openContest('season budget')
  change(['playoffWeeksAndNumTeams', '15-16-4'])
  const act = actOf(league, last)
  // From Tuesday of week 8, eight weeks and six days lead to Monday of week 16, the last day of
  // the shortened season.
  wait(8 * 7 + 6)
  const [late = ''] = leagues.freeAgents(league.id, 16)
  // These waivers would end on Wednesday of week 17. The claim is refused although the season is
  // still on, because its decision would come too late.
  league.waivers[late] = season.now() + 2 * DAY
  const claim = { ...act, addPlayerId: late, budget: 0, dropPlayerId: null }
  expect(outcome(() => leagues.claimPlayer(claim))).toBe('seasonOver')
  // Now it is Tuesday of week 17, so adding and dropping are refused as well.
  wait(1)
  const [addPlayerId = ''] = leagues.freeAgents(league.id, 17)
  const [dropPlayerId = ''] = playersIn(last, BENCH)
  expect(outcome(() => leagues.addPlayer({ ...act, addPlayerId }))).toBe('seasonOver')
  expect(outcome(() => leagues.dropPlayer({ ...act, dropPlayerId }))).toBe('seasonOver')
})
