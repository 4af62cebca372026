/*
 * Checks what becomes of a manager's pending business when they leave a team. The shared setup
 * gives one team an agreed trade, an open offer, a vote, a waiver claim and a planned lineup; the
 * tests then remove the manager or delete the account, often let a week pass, and look at what
 * happened. With nobody left these wishes lapse, with a co-manager they are carried out, and
 * locked keepers stay. Other tests cover planned reserve places and applications to leagues.
 */
import { DAY, WEEK } from '@/util/durations'
import { createSeason } from '../season/season'
import { outcome } from '../testing/outcome'
import { createLeagues } from './leagues'
import { CHAMPION, MAIN_USER, NEWCOMER } from './owners'
import { BENCH, fits, mayBeReserved, RESERVE } from './rosters/slots'
import type { LeagueTeam } from './types'

const NOW = 8

/**
 * A league in which a manager has offered a trade, agreed on another, voted against a third, claimed
 * a player and planned a lineup.
 */
const open = () => {
  const clock = { now: Date.UTC(2026, 9, 27, 16) }
  const start = { week: NOW, day: 'Tuesday', time: '12:00' } as const
  const season = createSeason({ clock: () => clock.now, start })
  const leagues = createLeagues(season)
  const league = leagues.all.find(({ name }) => name === 'Sunday Couch Coaches')
  const own = league && leagues.teamOf(league.id, MAIN_USER.userId)
  const [team, partner, third] = league?.teams.filter((one) => one !== own) ?? []
  if (!league || !own || !team || !partner || !third) throw new Error('No league')
  // With review by the league, accepted trades wait for votes, so the agreed one is still pending
  // when open returns, and the team can vote against the disputed one.
  league.settings = { ...league.settings, tradeReviewType: 'league', undroppableList: '0' }
  const { id: leagueId } = league
  const as = ({ id: teamId, ownerUserId: userId }: LeagueTeam) => ({ leagueId, teamId, userId })
  // Collected once, before the offers below, so their players stay in what bench returns and its
  // places keep their meaning. For the team, 0 goes into the agreed trade, 1 into the open offer
  // and 2 is dropped for the claim.
  const promised = leagues
    .trades(leagueId)
    .flatMap(({ tradee, trader }) => [...tradee.playerIds, ...trader.playerIds])
  const bench = ({ rosters }: LeagueTeam) =>
    Object.entries(rosters[NOW] ?? {}).flatMap(([id, place]) =>
      place === BENCH && !promised.includes(id) ? id : [],
    )
  const offer = (from: LeagueTeam, to: LeagueTeam, place: number) => {
    const [trader, tradee] = [from, to].map((one) => ({
      teamId: one.id,
      playerIds: bench(one).slice(place, place + 1),
      draftPicks: [],
      dropPlayerIds: [],
    }))
    if (!trader || !tradee) throw new Error('No sides')
    leagues.proposeTrade({ ...as(from), comments: '', tradee, trader })
    // Relies on a new trade being the last in the list.
    return leagues.trades(leagueId).at(-1)?.id ?? ''
  }
  const accept = (one: LeagueTeam, tradeId: string) =>
    leagues.acceptTrade({ ...as(one), dropPlayerIds: [], tradeId })

  const agreed = offer(team, partner, 0)
  accept(partner, agreed)
  const disputed = offer(partner, third, 1)
  accept(third, disputed)
  leagues.voteAgainstTrade({ ...as(team), tradeId: disputed })
  const offered = offer(team, own, 1)

  // Both ids are read before the drop, which takes the wanted player off the third team's bench.
  // The drop is what makes that player claimable.
  const [dropPlayerId = '', wanted = ''] = [bench(team)[2], bench(third)[2]]
  leagues.dropPlayer({ ...as(third), dropPlayerId: wanted })
  leagues.claimPlayer({ ...as(team), addPlayerId: wanted, budget: 0, dropPlayerId })

  const lineup = team.rosters[NOW + 2] ?? {}
  // Pairs a player in the lineup of week 10 with the first one on the bench of week 8 who fits the
  // same place, and uses the first pair found.
  const swap = Object.entries(lineup).flatMap(([starter, place]) => {
    const substitute = bench(team).find((id) => {
      const player = season.player(id)
      return place !== BENCH && player && fits(player, place)
    })
    return substitute ? [{ [starter]: BENCH, [substitute]: place }] : []
  })[0]
  if (!swap) throw new Error('Nobody to swap')
  leagues.movePlayers({ ...as(team), moves: swap, week: NOW + 2 })

  // This does more than read: offered comes from trying to accept the open offer, so a call while
  // the offer stands would accept it.
  const happened = () => ({
    claimed: team.rosters[NOW + 1]?.[wanted] !== undefined,
    offered: outcome(() => accept(own, offered)),
    planned: Object.keys(swap).every((id) => team.rosters[NOW + 2]?.[id] === swap[id]),
    traded: league.feed.some(({ trade }) => trade?.trader.teamId === team.id && !trade.isVetoed),
    votes: leagues.tradeHistory(leagueId).find(({ id }) => id === disputed)?.votedAgainstTeamIds,
  })
  // The later userId replaces the one from as(one), so the main user does the removing, not the
  // manager who goes.
  const removeManagerOf = (one: LeagueTeam) =>
    leagues.removeManager({
      ...as(one),
      managerUserId: one.ownerUserId,
      userId: MAIN_USER.userId,
    })
  const removeManager = () => removeManagerOf(team)
  const passWeek = () => {
    clock.now += WEEK
    leagues.settle()
  }
  return {
    clock,
    happened,
    league,
    leagues,
    passWeek,
    removeManager,
    removeManagerOf,
    season,
    team,
  }
}
type World = ReturnType<typeof open>

test.each([
  ['is removed', ({ removeManager }: World) => removeManager()],
  ['deletes their account', ({ leagues, team }: World) => leagues.leaveLeagues(team.ownerUserId)],
])('after the last manager %s, nothing happens that they wanted', (_, leave) => {
  const world = open()
  const { happened, league, leagues, passWeek, team } = world
  leave(world)
  expect(happened()).toMatchObject({ offered: 'tradeNotFound', planned: false, votes: [] })
  expect(league.feed.at(-1)?.body).toMatch(/fell through\. ".+" no longer has a manager/)
  const { id: leagueId, password } = league
  leagues.joinLeague({ leagueId, password: password ?? '', userId: NEWCOMER.userId })
  expect(team.ownerUserId).toBe(NEWCOMER.userId)
  // The offer, the plan and the vote are gone at once, but a claim or an agreed trade would show
  // only after settling. By then the newcomer has the team and must not inherit either.
  passWeek()
  expect(happened()).toMatchObject({ claimed: false, planned: false, traded: false })
})

test('a successor’s starter isn’t in reserve because the former manager has planned it', () => {
  const { league, leagues, removeManagerOf, season } = open()
  // Looks for a player who could be in reserve but isn't, on a team other than the main user's,
  // since the main user is the one who removes the manager.
  const [injured] = league.teams.flatMap((team) =>
    Object.entries(team.rosters[NOW] ?? {}).flatMap(([id, place]) => {
      const player = season.player(id)
      const isWanted = place !== RESERVE && player && mayBeReserved(player)
      return isWanted && team.ownerUserId !== MAIN_USER.userId ? { id, team } : []
    }),
  )
  if (!injured) throw new Error('Nobody is injured')
  const { id, team } = injured
  const before = { ...team.rosters }
  const act = { leagueId: league.id, teamId: team.id, userId: team.ownerUserId }
  leagues.movePlayers({ ...act, moves: { [id]: RESERVE }, week: NOW + 2 })
  // A move planned for week 10 carries over to week 11, so removing the manager has to undo the
  // later weeks, too.
  expect(team.rosters[NOW + 3]?.[id]).toBe(RESERVE)
  removeManagerOf(team)
  expect(team.rosters).toEqual(before)
})

test('keepers stay with a team whose manager leaves after they have locked', () => {
  const { clock, league, leagues, removeManagerOf, season, team } = open()
  const keeperLockDate = new Date(season.now() + DAY).toISOString().slice(0, 10)
  league.settings = {
    ...{ ...league.settings, keeperLockDate, keeperLockType: 'other_date' },
    numKeeperPlayers: '1',
  }
  const [partner] = league.teams.filter(
    ({ ownerUserId }) => ![MAIN_USER.userId, team.ownerUserId].includes(ownerUserId),
  )
  if (!partner) throw new Error('No other team')
  const keep = ({ id: teamId, ownerUserId: userId, rosters }: LeagueTeam) => {
    const playerIds = Object.keys(rosters[league.calendar.endWeek] ?? {}).slice(0, 1)
    leagues.keepers.choose({ leagueId: league.id, playerIds, teamId, userId })
    return playerIds
  }
  const kept = keep(team)
  keep(partner)
  removeManagerOf(partner)
  // The partner's manager left before the lock at the end of tomorrow, so that choice is dropped.
  // Three days later the lock has passed, and the team's choice outlasts its manager.
  clock.now += 3 * DAY
  removeManagerOf(team)
  expect([partner.keeperIds, team.keeperIds]).toEqual([undefined, kept])
})

test('a co-manager who stays gets what both of them wanted', () => {
  const { happened, passWeek, removeManager, team } = open()
  // The owner is no longer the last manager, so the removal leaves the claim, plan, trade and vote
  // in force.
  team.coManagerUserIds = [CHAMPION.userId]
  removeManager()
  passWeek()
  expect(happened()).toMatchObject({ claimed: true, planned: true, traded: true })
  expect(happened().votes).toEqual([team.id])
})

test('a user who deletes their account gets no team from an application', () => {
  const { leagues, passWeek } = open()
  const { userId } = NEWCOMER
  // The filter itself does the applying: each listed league gets an application, and those that
  // take it remain. The check for a non-empty list keeps the test from passing without any
  // application.
  const applied = leagues
    .listed()
    .map(({ league }) => league.id)
    .filter(
      (leagueId) => outcome(() => leagues.applyToLeague({ leagueId, note: '', userId })) === 'done',
    )
  expect(applied.length).toBeGreaterThan(0)
  leagues.leaveLeagues(userId)
  passWeek()
  expect(applied.filter((leagueId) => leagues.teamOf(leagueId, userId))).toEqual([])
})
