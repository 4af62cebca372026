/*
 * Renders the roster of one matchup from a hand-built Redux state and checks taps, spoken labels,
 * empty places and redraws. The fixtures share their ids: league 7, week 4, teams 5 (away) and 6
 * (home), players 1 to 3. The tests go through `open`, which returns the store and a `redraw`
 * function for the test that counts drawn cards.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { rootReducer } from '@/store/rootReducer'
import type { RootState } from '@/store/types'
import { entry, rosterSlots, sampleSettings } from '@/testing/league/sampleRoster'
import * as playerCard from './MatchupPlayerCard'
import { MatchupRoster } from './MatchupRoster'

/**
 * Key of the stats, the schedule and the matchup's id. They have to agree, or the points and the
 * game aren't found.
 */
const season = '2031'
const start = rootReducer(undefined, { type: 'start' })

const player = (playerId: string, lastName: string, qorTeamId: string) => ({
  firstName: 'Al',
  lastName,
  name: `Al ${lastName}`,
  playerId,
  position: 'RB',
  qorTeamAbbr: qorTeamId === '1' ? 'HBR' : 'MRB',
  qorTeamId,
})

/**
 * Builds the stats of week 4: the first amount belongs to player 1, the second to player 2 and so
 * on, each under stat id 6. `touchdowns(1, 2, 3)` gives player 3 three touchdowns, which are 18
 * points at 6 points each.
 */
const touchdowns = (...amounts: number[]) => ({
  [season]: { 4: Object.fromEntries(amounts.map((amount, index) => [index + 1, { 6: amount }])) },
})

/**
 * Ames and Cole play for the away team 5, Bohm for the home team 6. Their clubs meet in the same
 * running game, in which only Ames is on the field.
 */
const state: RootState = {
  ...start,
  playerState: {
    ...start.playerState,
    players: {
      1: player('1', 'Ames', '1'),
      2: player('2', 'Bohm', '2'),
      3: player('3', 'Cole', '1'),
    },
  },
  playerStatsState: {
    ...start.playerStatsState,
    stats: touchdowns(1, 2, 3),
  },
  qorState: {
    ...start.qorState,
    qorGames: {
      g1: {
        awayTeam: { opponentAbbr: '@HBR', qorTeamId: '2', score: 17 },
        gameClock: 'Q3 12:34',
        gameStatus: 'active_game',
        homeTeam: { opponentAbbr: 'MRB', qorTeamId: '1', score: 24 },
        onTheFieldPlayers: ['1'],
      },
    },
    qorSchedule: { [season]: { 4: ['g1'] } },
  },
  teamRosterState: {
    ...start.teamRosterState,
    teamRosters: {
      7: {
        5: { 4: [entry('2', '1'), entry('20', '3')] },
        6: { 4: [entry('2', '2')] },
      },
    },
  },
}

const gameConfig = { positionCategories: {}, rosterSlots, stats: {} }
const rule = {
  abbr: 'TD',
  groupName: undefined,
  id: '6',
  isBonus: false,
  name: 'Touchdowns',
  points: 6,
  positionCategory: 'O',
  scoringType: 'points',
  shortName: 'TD',
  yardsPerPoint: 0,
}
const scoringConfig = {
  fractionalPts: true,
  negativePts: true,
  starterSlots: [],
  stats: { 6: rule },
}
const matchup = {
  awayTeamId: '5',
  homeTeamId: '6',
  id: { leagueId: '7', season, teamId: '5', week: 4 },
  matchupId: 'm',
  matchupRecap: null,
}

const open = (props: Partial<ComponentProps<typeof MatchupRoster>> = {}) => {
  // An action that carries a `state` replaces the whole state; others, such as Redux's own first
  // action, keep it. So a test can set new points without the real reducers.
  const store = createStore(
    (now: RootState = state, next: { type: string; state?: RootState }) => next.state ?? now,
  )
  // Created once per `open`, so that a redraw passes the same settings object. `adConfig`, in
  // contrast, is a new object with equal content on each draw.
  const leagueSettings = sampleSettings()
  const draw = () => (
    <Provider store={store}>
      <MatchupRoster
        adConfig={{ title: 'landing' }}
        gameConfig={gameConfig}
        leagueSettings={leagueSettings}
        matchup={matchup}
        scoringConfig={scoringConfig}
        {...props}
      />
    </Provider>
  )
  const { rerender } = render(draw())
  return { redraw: () => rerender(draw()), store }
}

test('a tap on a player reports that player and all players on the same roster', () => {
  const onPlayerTap = jest.fn()
  open({ onPlayerTap })
  fireEvent.press(screen.getByText('A. Cole'))
  // Bohm is missing here, since he is on the other team's roster.
  expect(onPlayerTap).toHaveBeenCalledWith({
    focusedPlayer: '3',
    players: [
      { firstName: 'Al', lastName: 'Ames', playerId: '1' },
      { firstName: 'Al', lastName: 'Cole', playerId: '3' },
    ],
  })
})

test('a card describes the player, the points and the game, and says if he is on the field', () => {
  open()
  // One touchdown at 6 points gives the "6.00".
  const ames = 'A. Ames, Al Ames RB 6.00 points 0.00 projected points HBR 24 vs MRB 17 Q3 12:34'
  expect(screen.getByLabelText(ames)).toBeOnTheScreen()
  expect(screen.getAllByText('ON FIELD')).toHaveLength(1)
  expect(screen.getAllByText('SIDELINE')).toHaveLength(2)
})

// In the sample league, a team has places for four starters, two on the bench and one in reserve.
test.each<[string, Partial<ComponentProps<typeof MatchupRoster>>, Record<string, number>]>([
  ['say "Empty" after the draft, except in reserve', {}, { Empty: 9, RES: 2 }],
  ['show their slot before the draft', { predraft: true }, { BN: 3, Empty: 0, QB: 2, RES: 2 }],
  [
    'are shown for only one team if it has no opponent',
    { matchup: { ...matchup, homeTeamId: '' } },
    { Empty: 4, RES: 1 },
  ],
  ['aren’t shown without a matchup', { matchup: null }, { Empty: 0, STARTERS: 0 }],
])('empty places %s', (_name, props, counts) => {
  open(props)
  // `queryAllByText` returns an empty list instead of throwing, so texts that must be absent can
  // be counted as 0. Both teams have 12 places outside of reserve, and three players leave 9 of
  // them empty.
  const shown = Object.keys(counts).map((text) => [text, screen.queryAllByText(text).length])
  expect(Object.fromEntries(shown)).toEqual(counts)
})

test('new points only redraw the card of their player', () => {
  const draw = jest.spyOn(playerCard, 'MatchupPlayerCard')
  const { redraw, store } = open()
  // Forgets the calls of the first render, so that only later draws count.
  draw.mockClear()
  redraw()
  expect(draw).not.toHaveBeenCalled()

  const playerStatsState = { ...state.playerStatsState, stats: touchdowns(1, 2, 4) }
  const next = { ...state, playerStatsState }
  // `act` also waits for the deferred render, in which the new points reach the cards.
  act(() => {
    store.dispatch({ state: next, type: 'points' })
  })
  // Cole goes from 3 to 4 touchdowns, thus from 18 to 24 points. The cards of Ames and Bohm get
  // equal props and are skipped.
  expect(draw.mock.calls.map(([{ playerId }]) => playerId)).toEqual(['3'])
  expect(within(screen.getByLabelText(' 24.00 Points')).getByText('24')).toBeOnTheScreen()
})
