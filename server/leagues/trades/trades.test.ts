/*
 * Runs whole trades through `createLeagues`, from offer and acceptance to review, votes and the
 * resulting rosters and feed. `open` picks a trade that is already accepted and returns helpers
 * around it, and each test then acts through `leagues` and compares owners, feed items or the rule
 * id that `outcome` reports. Settings, teams and rosters are live objects, so tests change them
 * directly to set up a case. Time stands still until `endReview` moves the clock.
 */
import { WEEK } from '@/util/durations'
import { range } from '@/util/values'
import { createSeason } from '../../season/season'
import { outcome } from '../../testing/outcome'
import { createLeagues } from '../leagues'
import { isLocked } from '../rosters/locks'
import { roomIn } from '../rosters/room'
import { BENCH } from '../rosters/slots'
import { idsIn } from './tradeRules'
import type { Trade } from './trades'

/** October 26 hasn't ended in Hawaii. */
const NOW = Date.UTC(2026, 9, 27, 9)

/** A league with an accepted trade that is still under review. */
const open = (tradeReviewType = 'commish') => {
  // The season reads the time through this object, so a later change to `clock.now` reaches
  // everything built on it.
  const clock = { now: NOW }
  const season = createSeason({ clock: () => clock.now })
  const leagues = createLeagues(season)
  const reviewed = leagues.all
    .flatMap(({ id }) => leagues.trades(id))
    .find(({ status }) => status === 'accepted')
  if (!reviewed) throw new Error('No trade is under review')
  const { leagueId, tradee, trader } = reviewed
  const { settings, teams } = leagues.league(leagueId)
  settings.tradeReviewType = tradeReviewType
  // The owner is looked up at each call, so a test that clears `ownerUserId` also changes what
  // this returns until it is restored.
  const act = (teamId: string) => {
    const { ownerUserId: userId } = leagues.team(leagueId, teamId)
    return { leagueId, teamId, userId, tradeId: reviewed.id }
  }
  const others = teams.flatMap(({ id }) => ([tradee.teamId, trader.teamId].includes(id) ? [] : id))
  // Owners of the first player on each side, trader's first. Before the trade this equals the two
  // team ids in that order, and afterwards the same ids reversed.
  const ownersOf = (week: number) =>
    [trader, tradee].map(({ playerIds: [first = ''] }) => leagues.ownerOf(leagueId, first, week))
  /** Another trade between the same teams, with players who aren't in any trade. */
  const next = [trader, tradee].map((side) => {
    const { rosters } = leagues.team(leagueId, side.teamId)
    const ids = Object.keys(rosters[season.currentWeek()] ?? {})
    // Promised players have to be left out, or a new offer would be refused with `promised` before
    // the rule under test is reached.
    const promised = leagues
      .trades(leagueId)
      .flatMap((one) => [...one.trader.playerIds, ...one.tradee.playerIds])
    return { ...side, playerIds: ids.filter((id) => !promised.includes(id)).slice(0, 1) }
  })
  // The clock has to move before settling. Settling at the unchanged time leaves the trade under
  // review, as the first test shows.
  const endReview = () => {
    clock.now += WEEK
    leagues.settle()
  }
  const another = { comments: '', trader: next[0] ?? trader, tradee: next[1] ?? tradee }
  return { act, another, endReview, leagues, others, ownersOf, reviewed, season, tradee, trader }
}

// The vote counts sit on both sides of the limit. With eight other teams half is 4, so four votes
// aren't more than half (4 > 4 is false), while the fifth stops the trade (5 > 4).
test.each([
  ['takes effect when the review is over', 0, false],
  ['goes through if half of the other teams vote against it', 4, false],
  ['is stopped once more than half of the other teams have voted against it', 5, true],
])('an accepted trade %s', (_, votes, isVetoed) => {
  const { act, endReview, leagues, others, ownersOf, reviewed, season, tradee, trader } =
    open('league')
  const before = [trader.teamId, tradee.teamId]
  leagues.settle()
  expect(ownersOf(17)).toEqual(before)

  for (const teamId of others.slice(0, votes)) leagues.voteAgainstTrade(act(teamId))
  // The deciding vote closes the trade at once, without waiting for the review to end, so it's
  // missing from the open trades already.
  expect(leagues.trades(reviewed.leagueId).some(({ id }) => id === reviewed.id)).toBe(!isVetoed)
  endReview()

  const after = isVetoed ? before : before.toReversed()
  // A trade changes rosters from its first week on. The week before the current one therefore
  // keeps its old owners even when the trade went through.
  expect([ownersOf(season.currentWeek() - 1), ownersOf(17)]).toEqual([before, after])
  const { feed } = leagues.league(reviewed.leagueId)
  // Closing a trade copies its sides but keeps the `playerIds` array, so comparing by identity
  // finds this very trade in the feed.
  const told = feed.find((item) => item.trade?.trader.playerIds === trader.playerIds)
  expect(told?.trade).toMatchObject({ isVetoed })
  expect(leagues.trades(reviewed.leagueId)).not.toContainEqual(
    expect.objectContaining({ id: reviewed.id }),
  )
})

test('the wrong manager can’t decide on a trade, and offers need players who can be traded', () => {
  const { act, another, leagues, others, reviewed, tradee, trader } = open('league')
  const offer = (change: Partial<Trade>) => () =>
    leagues.proposeTrade({ ...act(trader.teamId), ...another, ...change })
  const { managerUserIds } = leagues.league(reviewed.leagueId)
  const outsider = others.find((id) => !managerUserIds.includes(act(id).userId)) ?? ''
  const nothing = { ...tradee, playerIds: [] }

  expect(outcome(() => leagues.voteAgainstTrade(act(trader.teamId)))).toBe('notAllowed')
  expect(outcome(() => leagues.approveTrade(act(outsider)))).toBe('notCommissioner')
  expect(outcome(offer({ tradee: nothing }))).toBe('tradeIncomplete')
  // An offer is refused even if the missing player is on the other side, because the rosters of
  // both teams are worked out when it's made.
  expect(outcome(offer({ tradee: { ...another.tradee, teamId: outsider } }))).toBe('playerNotOwned')
  expect(outcome(offer({ tradee }))).toBe('promised')

  const partner = leagues.team(reviewed.leagueId, tradee.teamId)
  const { ownerUserId } = partner
  // An empty owner id is what makes a team unmanaged. It has to be put back, as the offers and the
  // answer below need a managed partner.
  partner.ownerUserId = ''
  expect(outcome(offer({}))).toBe('managerMissing')
  partner.ownerUserId = ownerUserId

  expect(outcome(offer({}))).toBe('done')
  // Comments don't count when offers are compared: the same teams and players make it a repeated
  // offer.
  expect(outcome(offer({ comments: 'Deal?' }))).toBe('alreadyOffered')
  const tradeId = leagues.trades(reviewed.leagueId).at(-1)?.id ?? ''
  const answer = (teamId: string) => () =>
    leagues.acceptTrade({ ...act(teamId), tradeId, dropPlayerIds: [] })
  expect(outcome(answer(trader.teamId))).toBe('notYourTeam')
  expect(outcome(answer(tradee.teamId))).toBe('done')
})

// The trade under review counts towards the season limit before it's carried out, so a limit of 1
// is already used up. A limit of 0 refuses offers without counting.
test.each([
  ['on the day of the deadline', { tradeDeadlineDate: '2026-10-26' }, 'done'],
  ['after the deadline', { tradeDeadlineDate: '2026-10-25' }, 'tradeDeadlineDate'],
  ['in a league without trades', { maxPlayerTradesSeason: '0' }, 'maxPlayerTradesSeason'],
  [
    'from a team that has made its last trade',
    { maxPlayerTradesSeason: '1' },
    'maxPlayerTradesSeason',
  ],
])('an offer %s follows the league’s trade rules', (_, settings, expected) => {
  const { act, another, leagues, reviewed, trader } = open()
  Object.assign(leagues.league(reviewed.leagueId).settings, settings)
  const proposal = { ...act(trader.teamId), ...another }
  expect(outcome(() => leagues.proposeTrade(proposal))).toBe(expected)
  expect(leagues.settings(reviewed.leagueId).isTradeDeadlineOver).toBe(
    expected === 'tradeDeadlineDate' ? '1' : '0',
  )
})

test('a trade falls through if a team has no room any more, and the feed names the team', () => {
  const { endReview, leagues, ownersOf, reviewed, season, tradee, trader } = open()
  const league = leagues.league(reviewed.leagueId)
  const full = leagues.team(league.id, tradee.teamId)
  const before = ownersOf(17)
  // Free agents bring the team one player above its limit.
  const others = leagues.freeAgents(league.id, season.currentWeek())
  for (const [week, roster] of Object.entries(full.rosters)) {
    // With room for two, three players are added. The lower bound of 0 makes sure that at least
    // one is added even if the roster is over its limit already.
    const room = Math.max(0, roomIn(league, roster))
    const more = others.slice(0, room + 1).map((id) => [id, BENCH])
    full.rosters[Number(week)] = { ...roster, ...Object.fromEntries(more) }
  }
  endReview()
  expect(ownersOf(17)).toEqual(before)
  const notice = league.feed.find(({ kind }) => kind === 'notice')
  expect(notice?.body).toContain(`There’s no room on "${full.name}"`)
  // The checks fail before rosters are replaced and before the trade is announced, so the feed
  // gets a notice but no trade item.
  expect(league.feed.some(({ trade }) => trade?.trader.playerIds === trader.playerIds)).toBe(false)
})

test('an offer ends if one of its players leaves the team, even if only in a later week', () => {
  const { act, another, leagues, reviewed, trader } = open()
  leagues.proposeTrade({ ...act(trader.teamId), ...another })
  // `propose` keeps the `trader` object of the offer, which tells this offer apart from others in
  // the league.
  const offers = () =>
    leagues.trades(reviewed.leagueId).filter((trade) => trade.trader === another.trader)
  expect(offers()).toHaveLength(1)
  const [leaving = ''] = another.trader.playerIds
  const { rosters } = leagues.team(reviewed.leagueId, trader.teamId)
  // Takes the player out of the rosters after week 8 only. The offer has to go although he is
  // still on the team in week 8.
  for (const [week, { [leaving]: _, ...staying }] of Object.entries(rosters)) {
    if (Number(week) > 8) rosters[Number(week)] = staying
  }
  expect(offers()).toHaveLength(0)
})

test('players in an accepted trade can’t leave their team in another way', () => {
  const { act, another, leagues, reviewed, season, trader } = open()
  leagues.league(reviewed.leagueId).settings.undroppableList = '0'
  const [promised = ''] = trader.playerIds
  const own = act(trader.teamId)
  const [addPlayerId = ''] = leagues.freeAgents(reviewed.leagueId, season.currentWeek())
  // Naming him as a drop in a new offer counts as well, since promised players are looked for
  // among the drops, too.
  const dropping = { ...another.trader, dropPlayerIds: [promised] }
  const ways = [
    () => leagues.dropPlayer({ ...own, dropPlayerId: promised }),
    () => leagues.addPlayer({ ...own, addPlayerId, dropPlayerIds: [promised] }),
    () => leagues.proposeTrade({ ...own, ...another, trader: dropping }),
  ]
  expect(ways.map(outcome)).toEqual(['promised', 'promised', 'promised'])
})

test('if the commissioner gives up reviews, accepted trades are carried out at once', () => {
  const { leagues, ownersOf, reviewed, tradee, trader } = open()
  const { feed, managerUserIds } = leagues.league(reviewed.leagueId)
  const change = (rule: string, value: string) =>
    leagues.editSettings({
      edits: new Map([[rule, value]]),
      leagueId: reviewed.leagueId,
      userId: managerUserIds[0] ?? '',
    })
  // Switching between two kinds of review keeps the trade waiting. Only a value that stands for no
  // review, such as the empty one, carries it out.
  change('tradeReviewType', 'league')
  expect(ownersOf(17)).toEqual([trader.teamId, tradee.teamId])
  change('tradeReviewType', '')
  expect(ownersOf(17)).toEqual([tradee.teamId, trader.teamId])
  expect(feed.slice(-2).map(({ kind }) => kind)).toEqual(['setting', 'trade'])
})

test('a player who is traded away can’t be dropped by the same trade', () => {
  // Without reviews, `acceptTrade` carries the trade out immediately, so rosters, waivers and feed
  // can be checked right after it.
  const { act, another, leagues, reviewed, tradee, trader } = open('')
  const { feed, settings, waivers } = leagues.league(reviewed.leagueId)
  settings.undroppableList = '0'
  const [playerId = ''] = another.trader.playerIds
  // The player is on both lists of the same side. He has to reach the other team, stay off waivers
  // and vanish from the drops that the feed reports.
  const dropping = { ...another.trader, dropPlayerIds: [playerId] }
  leagues.proposeTrade({ ...act(trader.teamId), ...another, trader: dropping })
  const tradeId = leagues.trades(reviewed.leagueId).at(-1)?.id ?? ''
  leagues.acceptTrade({ ...act(tradee.teamId), dropPlayerIds: [], tradeId })
  expect(leagues.ownerOf(reviewed.leagueId, playerId, 17)).toBe(tradee.teamId)
  expect(waivers).not.toHaveProperty(playerId)
  expect(feed.at(-1)?.trade?.trader.dropPlayerIds).toEqual([])
})

test('after a trade on a game day, the new quarterback starts from next week on', () => {
  const season = createSeason({ start: { week: 8, day: 'Sunday', time: '20:00' } })
  const leagues = createLeagues(season)
  const league = leagues.all.find(({ phase }) => phase === 'inseason')
  if (!league) throw new Error('No league is playing')
  league.settings.tradeReviewType = 'none'
  const promised = leagues.trades(league.id).flatMap((trade) => idsIn(trade))
  // Collects teams whose quarterback is locked in week 8 and not promised elsewhere. An unlocked
  // one would move in week 8 itself and the test would prove nothing.
  const starters = league.teams.flatMap((team) => {
    const [quarterback] =
      Object.entries(team.rosters[8] ?? {}).find(([, slotId]) => slotId === '1') ?? []
    const player = season.player(quarterback ?? '')
    const isOpen = !player || promised.includes(player.id) || !isLocked(season, league, player, 8)
    return isOpen ? [] : [{ player: player.id, team }]
  })
  const [one, other] = starters
  if (!one || !other) throw new Error('Too few quarterbacks have played')
  const sideOf = ({ player, team }: typeof one) => ({
    teamId: team.id,
    playerIds: [player],
    draftPicks: [],
    dropPlayerIds: [],
  })
  const actOf = ({ team }: typeof one) => ({
    leagueId: league.id,
    teamId: team.id,
    userId: team.ownerUserId,
  })
  leagues.proposeTrade({ ...actOf(one), comments: '', trader: sideOf(one), tradee: sideOf(other) })
  const tradeId = leagues.trades(league.id).at(-1)?.id ?? ''
  leagues.acceptTrade({ ...actOf(other), tradeId, dropPlayerIds: [] })
  const quarterbacks = range(8, league.calendar.endWeek).map(
    (week) =>
      Object.entries(one.team.rosters[week] ?? {}).find(([, slotId]) => slotId === '1')?.[0],
  )
  // Index 0 is week 8, where the old quarterback stays because he is locked. From index 1, week 9,
  // the new one must hold the starting slot, although traded players first arrive on the bench.
  expect(quarterbacks).toEqual(quarterbacks.map((_, index) => (index === 0 ? one : other).player))
})
