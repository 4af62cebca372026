/*
 * Checks the functions that turn feed items into card props, with plain data and no rendering. All
 * tests read the same sources: one league with two teams, three users, and players about whom more
 * or less is known. The item helper wraps the data of an event in a complete feed item, so each
 * test states just the fields that matter to it. The gaps in the sources are deliberate parts of
 * the tests, so filling them in would change what is proved.
 */
import { QOR_ADMIN_USER } from '@/domain/feed/feedTypes'
import type { FeedItem } from '@/domain/feed/types'
import { reduceUserLeagues } from '@/domain/league/replies'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import {
  type FeedSources,
  getPlayer,
  shapeDiscussionCard,
  shapeLeagueManagerCard,
  shapePlayerFlowCard,
  shapeTeamTransaction,
  shapeTradeSections,
  shapeWaiverCard,
  shapeWaiverPlayers,
} from './cardProps'

/**
 * Users 1 and 2 manage the teams with the same ids. User 3 below has a name but no team.
 */
const teams = {
  1: sampleTeam('1', '1', { name: 'Aces', imageUrl: 'aces.png' }),
  2: sampleTeam('2', '2', { name: 'Bears', imageUrl: 'bears.png' }),
}
/**
 * The league passes through the real reducer, so it has the shape that the selectors expect.
 */
const { leagues } = reduceUserLeagues(
  sampleReply({ [currentGameId]: [sampleLeague('7', { teams })] }),
)

/**
 * Player 5 is fully known, player 6 has just a name, and player 9 is missing. The rank of 1 for
 * 2024 is there to be ignored: a lookup in the wrong season would return 1 instead of 12.
 */
const sources: FeedSources = {
  feed: {
    comments: { c: { body: 'No', createdTimestamp: '', teamId: '2', userId: '2' } },
    playerRanks: { 5: { ranks: { season: { 2025: { rank: 12 }, 2024: { rank: 1 } } } } },
  },
  hidePlayerRank: false,
  league: leagues?.[7],
  players: { 5: { name: 'Al Day', position: 'QB', qorTeamAbbr: 'MRB' }, 6: { name: 'Bo Fay' } },
  season: '2025',
  users: { 1: { id: '1', name: 'Ann' }, 2: { id: '2', name: 'Bob' }, 3: { id: '3', name: 'Cy' } },
}

/**
 * The extra fields are spread last, so they replace the defaults, such as the event type or the
 * comment ids.
 */
const item = (data: FeedItem['data'], more: Partial<FeedItem> = {}): FeedItem => ({
  commentIds: [],
  createdTimestamp: '2025-10-01T12:00:00Z',
  data,
  eventType: 'transaction',
  feedItemId: '1',
  totalCommentCount: 0,
  ...more,
})

const ANN = { managerImageUrl: 'aces.png', managerName: 'Ann', teamName: 'Aces' }
const BOB = { managerImageUrl: 'bears.png', managerName: 'Bob', teamName: 'Bears' }

test('a player has a club, a position and this season’s rank, if they are known', () => {
  expect(getPlayer({ playerId: '5', type: 'add' }, sources)).toMatchObject({
    name: 'Al Day',
    rank: 12,
    teamAndPosition: 'MRB - QB',
  })
  // An unknown player still gives a complete row with empty texts, not undefined.
  const unknown = { name: '', rank: undefined, teamAndPosition: '' }
  expect(getPlayer({ playerId: '9', type: 'add' }, sources)).toMatchObject(unknown)
  // With neither club nor position, the separator " - " must not appear on its own.
  expect(getPlayer({ playerId: '6', type: 'add' }, sources).teamAndPosition).toBe('')
})

test('a discussion quotes its latest reply, if there is one', () => {
  const data = { body: 'Trade?', messageId: 'm', teamId: '1', userId: '1' }
  // Only comment "c" is in the sources, so the quote is found only if the last id is used and not
  // the first.
  const more = { commentIds: ['b', 'c'], totalCommentCount: 2 }
  expect(shapeDiscussionCard(item(data, more), sources)).toMatchObject({
    ...ANN,
    discussionTopic: 'Trade?',
    reply: 'No',
    respondentName: 'Bob',
    respondentTeamName: 'Bears',
    responseCount: 2,
    timestamp: '2025-10-01T12:00:00Z',
  })
  // These are empty strings, not undefined, because the card gets texts in either case.
  const unanswered = { reply: '', respondentName: '', responseCount: 0 }
  expect(shapeDiscussionCard(item(data), sources)).toMatchObject(unanswered)
})

/**
 * Both players are set for each type, so the type alone decides which of them are listed.
 */
const MOVE = { addPlayerId: '5', dropPlayerId: '6', userId: '2' }

test.each([
  ['add', ['add 5']],
  ['drop', ['drop 6']],
  ['add_drop', ['add 5', 'drop 6']],
])('a transaction of the type "%s" lists the moved players', (type, moved) => {
  const card = shapePlayerFlowCard(item({ ...MOVE, type }), sources)
  expect(card).toMatchObject({ ...BOB, managerAction: type })
  expect(card.players.map((player) => `${player.type} ${player.playerId}`)).toEqual(moved)
})

/**
 * What a card shows when no manager or no team can be named.
 */
const OPERATOR = { managerName: QOR_ADMIN_USER.managerName, teamName: QOR_ADMIN_USER.teamName }
const SIZE = { description: 'Roster Size', fromValue: '15', toValue: '16' }

test('only an administrator’s announcement has the header "League News"', () => {
  const headerOf = (data: FeedItem['data']) =>
    shapeLeagueManagerCard(item(data), sources).headerText
  expect(headerOf({ description: 'Our draft has moved.', userType: 'admin' })).toBe('League News')
  // An administrator's change of a setting has values, so it isn't news.
  expect(headerOf({ ...SIZE, userType: 'admin' })).toBeUndefined()
  expect(headerOf({ description: 'New schedule', userId: '1' })).toBeUndefined()
})

// The third row names user 1 and an administrator at once: the administrator wins, and the user's
// name and team stay hidden. The last row keeps the name of the user but takes the team name of
// the operator.
test.each([
  [{ ...SIZE, userId: '1' }, 'Changed Roster Size from 15 to 16', ANN],
  [{ description: 'New schedule', userId: '1' }, 'New schedule', ANN],
  [{ ...SIZE, userId: '1', userType: 'admin' }, 'Changed Roster Size from 15 to 16', OPERATOR],
  // This manager has left the league.
  [{ userId: '3' }, '', { ...OPERATOR, managerName: 'Cy' }],
])('the change %j reads "%s"', (data, transactionText, { managerName, teamName }) => {
  const card = shapeLeagueManagerCard(item(data), sources)
  expect(card).toMatchObject({ managerName, teamName, transactionText })
})

/**
 * Team 1 gives player 5 and a draft pick, and team 2 gives player 6.
 */
const TRADE = {
  tradeePlayerIds: ['6'],
  tradeeTeamId: '2',
  traderDraftPicks: [{ id: 'p', round: 3, season: '2026', teamId: '1' }],
  traderPlayerIds: ['5'],
  traderTeamId: '1',
}

// The empty drop list of the trader gives no section, which is why three sections come out and not
// four.
test('a trade lists what each side receives, then the players that it drops', () => {
  const sections = shapeTradeSections(
    item({ ...TRADE, type: 'trade_with_drop', tradeeDropPlayer: ['8'], traderDropPlayer: [] }),
    sources,
  )
  // Reduces each section to its title, its own players and the players of its carousel, so that a
  // failure is easy to read.
  const told = sections.map(({ eventPlayers, managerAction, players, teamName }) => [
    `${teamName} ${managerAction}`,
    players.map(({ playerId, type }) => `${type} ${playerId}`),
    eventPlayers.map(({ playerId }) => playerId),
  ])
  expect(told).toEqual([
    ['Bears trade', ['trade 5'], ['5', '6']],
    ['Aces trade', ['trade 6'], ['5', '6']],
    ['Bears trade_with_drop', ['trade_with_drop 8'], ['5', '8']],
  ])
  // Team 2 receives this pick, but the label names team 1, whose id the pick carries.
  const pick = { headerText: '2026 Draft Pick: Round 3', id: 'p', teamName: 'Aces' }
  expect(sections[0]?.draftPicks).toEqual([pick])
})

test('a waiver run shows how many claims it has, and which players moved', () => {
  // The first claim moves two players. The second has no dropped player and must not leave an
  // empty row.
  const claims = [
    item({ ...MOVE, type: 'add_drop', waiverBudget: 12 }),
    item({ addPlayerId: '7', type: 'add', userId: '1' }),
  ]
  const run = item({ week: 5 }, { eventType: 'waiver' })
  const headerOf = (count: number) =>
    shapeWaiverCard({ ...run, waiverItems: claims.slice(0, count) }).headerText
  expect([headerOf(1), headerOf(2)]).toEqual([
    '1 Waiver Claim Processed',
    '2 Waiver Claims Processed',
  ])
  const moved = shapeWaiverPlayers({ ...run, waiverItems: claims }, sources)
  // The order is that of the claims, and within a claim the added player comes before the dropped
  // one.
  expect(moved.map(({ playerId }) => playerId)).toEqual(['5', '6', '7'])
  // The action is "waiver" although the claim has the type "add_drop". The two empty objects check
  // just that there are two players.
  expect(claims.map((claim) => shapeTeamTransaction(claim, sources))).toMatchObject([
    { ...BOB, managerAction: 'waiver', players: [{}, {}], waiverBudget: 12 },
    { ...ANN, players: [{ playerId: '7' }] },
  ])
})
