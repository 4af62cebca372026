/*
 * Runs `getSuggestionCards` on the reducers' initial state, filled with four players, and checks
 * which suggested swaps become cards. `cardsOf` supplies league 7, team 1 and a slot for running
 * backs, so each test varies only the suggestions, the closed cards or the state.
 */
import { rootReducer } from '@/store/rootReducer'
import type { Suggestion, Suggestions } from './dashboardLoads'
import { getSuggestionCards } from './suggestionCards'

/**
 * Each player has the same projection for week 7, the current week in `slices`. The cards show it
 * as 11.20.
 */
const POINTS = { season: { 2025: {} }, week: { 2025: { 7: { pts: 11.2 } } } }

/**
 * Suggestions name people, not players, so `globalEntityIds` below has to lead from `person-1`
 * back to player 1.
 */
const player = (playerId: string, position: string) => ({
  name: `Player ${playerId}`,
  playerId,
  position,
  projectedStats: POINTS,
  qorGlobalEntityId: `person-${playerId}`,
})

/**
 * Player 3 is the only one with a `waiverEndDate`, which is why the expected offer is CLAIM for
 * him and ADD for player 2. Player 4 doesn't fit the slot.
 */
const PLAYERS = {
  1: player('1', 'RB'),
  2: player('2', 'RB'),
  3: { ...player('3', 'RB'), waiverEndDate: '2025-10-15T08:00:00Z' },
  4: player('4', 'QB'),
}

const start = rootReducer(undefined, { type: 'START' })
const slices = {
  ...start,
  gameState: { ...start.gameState, vuzazad: { currentSeason: '2025', currentWeek: 7 } },
  playerState: {
    ...start.playerState,
    globalEntityIds: Object.fromEntries(Object.keys(PLAYERS).map((id) => [`person-${id}`, id])),
    players: PLAYERS,
  },
}

const RUNNING_BACK = {
  abbr: 'RB',
  name: 'Running Back',
  playerPositions: ['RB'],
  pluralDisplayName: 'Running Backs',
  positionCategory: 'O',
  rosterSlotId: '2',
}

const swap = (addId: string, dropId: string, gain: number): Suggestion => ({
  addId: `person-${addId}`,
  dropId: `person-${dropId}`,
  gain,
})

const cardsOf = (suggestions: Suggestions, dismissed: readonly string[] = [], state = slices) =>
  getSuggestionCards(
    { dismissed, leagueId: '7', slot: RUNNING_BACK, suggestions, teamId: '1' },
    state,
  )

// In the first case, player 4 has the largest gain, 9, but is a quarterback, so player 2 is taken
// with 3.25. Player 3 also fits, but comes later. The gain in team wins isn't formatted as points,
// and has no figure to compare with.
test.each<[string, Suggestions, (string | undefined)[]]>([
  [
    'the first player who fits the slot, for each metric',
    {
      'Starter Points': [swap('4', '1', 9), swap('2', '1', 3.25), swap('3', '1', 2)],
      'Team Wins': [swap('3', '1', 0.5)],
    },
    ['2 for 1: +3.25 against 11.20, ADD', '3 for 1: +0.5 against -, CLAIM'],
  ],
  [
    'nobody if the first player who fits brings no gain',
    { 'Bench Points': [swap('2', '1', 0), swap('3', '1', 2)] },
    [],
  ],
  ['nobody if the player to drop is unknown', { 'Bench Points': [swap('2', 'unknown', 4)] }, []],
])('the cards for a slot suggest %s', (_name, suggestions, offers) => {
  const told = cardsOf(suggestions).map(
    ({ addition, replacement, replacementValue, starter, starterValue }) =>
      `${replacement.playerId} for ${starter.playerId}: ${replacementValue} against ${starterValue}, ${addition}`,
  )
  expect(told).toEqual(offers)
})

/**
 * Both metrics suggest the same swap, so only the metric's title tells the ids of the two cards
 * apart.
 */
const OFFER: Suggestions = {
  'Starter Points': [swap('3', '1', 3)],
  'Team Wins': [swap('3', '1', 0.5)],
}

test('a closed card stays closed, and the same swap for another metric still shows', () => {
  const [closed, other] = cardsOf(OFFER)
  expect(cardsOf(OFFER, [closed?.id ?? '']).map(({ id }) => id)).toEqual([other?.id])
})

// Without a `dropPlayerId`, a pending claim for player 3 rules out both cards, whoever would be
// dropped. A completed claim rules out neither.
test.each([
  ['a swap with a pending claim isn’t suggested', 'pending', '1', 0],
  ['a player claimed for a free place isn’t suggested', 'pending', null, 0],
  ['a swap with a decided claim is suggested again', 'completed', '1', 2],
])('%s', (_name, status, dropPlayerId, count) => {
  const claim = { addPlayerId: '3', dropPlayerId, otherWaiverRequestIds: [], status }
  const team = { waiverRequestIds: ['9'], waiverRequests: { 9: claim } }
  const league = { teams: { 1: team }, waiverRequestIds: [], waiverRequests: {} }
  const waiverState = { ...slices.waiverState, leagues: { 7: league } }
  expect(cardsOf(OFFER, [], { ...slices, waiverState })).toHaveLength(count)
})
