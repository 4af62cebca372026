/** @jest-environment node */
import { DAY, MINUTE } from '@/util/durations'
import { TRADER } from '../leagues/owners'
import type { League } from '../leagues/types'
import { game, openTestServer } from '../testing/testServer'

/** `TRADER`'s team in one of their leagues. */
const open = async (isWanted: (league: League) => boolean) => {
  // Opens a server for each test instead of sharing one, since these tests move the clock and
  // change leagues.
  const { ask, clock, leagues, signIn } = await openTestServer()
  const league = leagues.leaguesOf(TRADER.userId).find(isWanted)
  const team = league && leagues.teamOf(league.id, TRADER.userId)
  if (!league || !team) throw new Error('The trader has no such league')
  // Signs in again for each request, so the token is also obtained after a test has moved the
  // clock. `query` comes after the ids and can replace them.
  const request = async (method: 'GET' | 'POST', endpoint: string, query = {}) => {
    const token = await signIn(TRADER.email)
    const ids = { leagueId: league.id, teamId: team.id }
    const { data } = await ask(method, game(`v2/league/${endpoint}`, { ...ids, ...query }), {
      token,
    })
    // A refused request has no `games`, and then both `players` and `inLeague` are undefined while
    // `data` has the errors.
    const current = data.games?.[data.systemConfig.currentGameId]
    return { data, players: current?.players, inLeague: current?.leagues[league.id] }
  }
  return { clock, league, leagues, request, team }
}

test('a trade moves players and draft picks, and the feed shows the picks', async () => {
  const { clock, league, leagues, request, team } = await open(
    ({ settings }) => settings.draftPickTrades === 'in-season',
  )
  const picksOf = async (teamId: string) => {
    const { inLeague } = await request('GET', 'draftpicks')
    return inLeague.draftPicks[teamId].map(({ id }: { id: string }) => id)
  }
  // An idea of the coach supplies a partner and one player from each side, so the test needs no
  // fixed names.
  const [idea] = leagues.tradeAdvice(league.id, team.id).ideas
  if (!idea) throw new Error('The trade coach has no ideas')
  const partnerId = idea.tradee.teamId
  // The first pick of one team is offered for the last pick of the other.
  const [best] = await picksOf(team.id)
  const last = (await picksOf(partnerId)).at(-1)
  // `tradeeDraftPicks` is missing on purpose: the first attempt gives a pick and gets none back.
  const proposal = {
    traderTeamId: team.id,
    tradeeTeamId: partnerId,
    traderPlayerIds: idea.trader.player.id,
    tradeePlayerIds: idea.tradee.player.id,
    traderDraftPicks: best,
    traderDropPlayerIds: '',
    traderComments: 'With my best pick',
  }
  // One pick against none is refused. The second request adds the partner's pick, which makes it
  // one for one.
  const unbalanced = await request('POST', 'team/proposetrade', proposal)
  expect(unbalanced.data.errors).toMatchObject([{ id: 'draftPicksUnbalanced' }])
  const { inLeague } = await request('POST', 'team/proposetrade', {
    ...proposal,
    tradeeDraftPicks: last,
  })
  // The reply can contain other offers to or from this team, so the comment identifies the new
  // one.
  const [offered] = Object.values<Record<string, unknown>>(inLeague.trades).filter(
    ({ traderComments }) => traderComments === proposal.traderComments,
  )
  expect(offered).toMatchObject({
    status: 'proposed',
    traderDraftPicks: [{ id: best, teamId: team.id }],
    tradeeDraftPicks: [{ id: last, teamId: partnerId }],
  })
  expect(inLeague.players[idea.tradee.player.id]).toHaveProperty('ranks')

  // No request accepts the offer; after a minute the trade has already been carried out.
  clock.now += MINUTE
  // Each team now has the pick that the other one gave.
  expect(await picksOf(team.id)).toEqual(expect.arrayContaining([last]))
  expect(await picksOf(partnerId)).toEqual(expect.arrayContaining([best]))
  expect(leagues.ownerOf(league.id, idea.tradee.player.id, 17)).toBe(team.id)
  expect(league.feed.at(-1)?.trade?.trader.draftPicks).toMatchObject([{ id: best }])
})

test.each([
  ['approveTrade', 1],
  ['vetoTrade', 0],
] as const)(
  'after `%s`, the feed shows %s dropped players with their names',
  async (rule, count) => {
    // The trade has to wait for a review, or there would be nothing to approve or veto.
    const { league, leagues, request, team } = await open(
      ({ settings }) => settings.tradeReviewType === 'league',
    )
    // Looks for an offer to this team in which the other side gives more than one player.
    const offer = leagues
      .trades(league.id)
      .find(({ tradee, trader }) => tradee.teamId === team.id && trader.playerIds.length > 1)
    const tradeId = offer?.id ?? ''
    // The dropped player must not be one that the team trades away.
    const [dropPlayerId = ''] = Object.keys(team.rosters[league.calendar.endWeek] ?? {}).filter(
      (id) => !offer?.tradee.playerIds.includes(id),
    )
    // Switches the list off, so that the choice of player can't make the drop fail.
    league.settings.undroppableList = '0'
    const accepted = { tradeId, tradeeDropPlayerIds: dropPlayerId }
    expect((await request('POST', 'team/accepttrade', accepted)).data.errors).toBeUndefined()
    // Goes straight to `leagues`, as the league's owner, because the signed-in user is the trader.
    leagues[rule]({ leagueId: league.id, tradeId, userId: league.ownerUserId ?? '' })

    const { inLeague, players } = await request('GET', 'feed')
    const { data } = inLeague.feedItems[inLeague.searchResults.leagueFeed.feedItemIds[0]]
    // An approved trade carries out the drop, so the list has the one id. After a veto nobody was
    // dropped and `slice(0, 0)` expects an empty list.
    expect(data.tradeeDropPlayer).toEqual([dropPlayerId].slice(0, count))
    // Each id that the feed item mentions needs a record in `players`, or it would have no name to
    // show.
    const named = [data.traderPlayerIds, data.tradeePlayerIds, data.tradeeDropPlayer].flat()
    expect(Object.keys(players)).toEqual(expect.arrayContaining(named))
  },
)

test('only a team’s managers can load the trades proposed to it', async () => {
  const { league, request, team } = await open(() => true)
  // Any other team in the league will do; its id replaces the trader's own in the request.
  const other = league.teams.find(({ id }) => id !== team.id)
  const { data } = await request('GET', 'team/proposedtrades', { teamId: other?.id })
  expect(data.errors).toMatchObject([{ id: 'notYourTeam' }])
})

test('a trade happens the day after its `reviewEndDate`', async () => {
  const { clock, request } = await open(({ settings }) => settings.tradeReviewType === 'league')
  const accepted = async () => {
    const { inLeague, players } = await request('GET', 'acceptedtrades')
    return { players, trades: Object.values<Record<string, string>>(inLeague.trades) }
  }
  const { players, trades } = await accepted()
  const [trade] = trades
  // The reply has to include the records of the traded players.
  expect(Object.keys(players)).toEqual(expect.arrayContaining([trade?.traderPlayerIds].flat()))
  // The reply gives a date one day before the review ends, so adding a day gives the real end.
  const dayOfTrade = Date.parse(trade?.reviewEndDate ?? '') + DAY

  // Sets the clock before it asks, and looks for the trade by id because other accepted trades may
  // be listed.
  const isWaiting = async (moment: number) => {
    clock.now = moment
    return (await accepted()).trades.some(({ tradeId }) => tradeId === trade?.tradeId)
  }
  // The trade still waits a minute before the end, and a day after it is no longer among the
  // accepted ones.
  expect(await isWaiting(dayOfTrade - MINUTE)).toBe(true)
  expect(await isWaiting(dayOfTrade + DAY)).toBe(false)
})
