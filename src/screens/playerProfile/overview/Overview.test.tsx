/*
 * Renders the whole overview tab inside a store and checks the texts on the screen. The base props
 * describe a player of the home club before a game in week 5. overviewWith replaces whole props,
 * so a case that changes player must bring all the player fields it needs. Two tables cover which
 * card appears, and the last test covers the growing news list and a tab out of view.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Provider } from 'react-redux'
import { createVuzazadStore } from '@/store/getStore'
import { Overview } from './Overview'

type Props = ComponentProps<typeof Overview>

const OWLS = { abbr: 'OWL', fullName: 'Oakfield Owls', qorTeamId: 'owls', score: 24 }
const FOXES = { abbr: 'FOX', fullName: 'Fairview Foxes', qorTeamId: 'foxes', score: 17 }

/**
 * The down, yard line and clock are set even before the game, so the cases for a running or
 * finished game change gameStatus alone.
 */
const qorGame = {
  awayTeam: FOXES,
  down: 3,
  gameClock: 'Q3 10:00',
  gameStatus: 'pre_game',
  gameType: 'TBD',
  homeTeam: OWLS,
  network: 'QORN',
  qorGameId: 'game',
  yardLine: 'FOX 20',
  yardsRemaining: 7,
}

const props: Props = {
  connectionType: 'wifi',
  defaultClosedCaptionEnabled: false,
  isFocused: true,
  isLoading: false,
  matchupRanks: [],
  matchupStats: [],
  onSocialMediaCardPress: () => jest.fn(),
  onWatchLiveGamesButtonPress: jest.fn(),
  pageAnalytics: { pageDetail: '', siteSection: '', siteSubsection: '' },
  player: { byeWeek: '9', playerId: '1', qorTeamId: 'owls' },
  playerId: '1',
  points: { actual: 12.5, liveProjected: 18, projected: 15 },
  qorGame,
  showAd: false,
  showPreseasonOutlook: false,
  videos: [],
  week: 5,
}

const store = createVuzazadStore()
const overviewWith = (changes: Partial<Props>) => (
  <Provider store={store}>
    <Overview {...props} {...changes} />
  </Provider>
)

// getByText throws when a text is missing or occurs twice, so each listed text must appear exactly
// once. On bye, week 9 equals byeWeek '9' although one is a number and the other a string.
test.each<[string, Partial<Props>, readonly string[]]>([
  ['before the game', {}, ['WEEK 5 MATCHUP', 'vs Fairview Foxes', 'TBD • QORN', '15.00']],
  ['of the away club', { player: { qorTeamId: 'foxes' } }, ['@ Oakfield Owls']],
  [
    'during the game',
    { qorGame: { ...qorGame, gameStatus: 'active_game' } },
    ['VS', '3rd & 7 • FOX 20', 'Q3 10:00 • QORN', '12.50', 'Live Projections', '18.00'],
  ],
  [
    'after the game',
    { qorGame: { ...qorGame, gameStatus: 'post_game' } },
    ['FINAL', '17', '24', 'Projected', '15.00'],
  ],
  ['on bye', { week: 9 }, ['NO WEEKLY MATCHUP', "Player's team is on bye."]],
  [
    'without a club',
    { player: {}, qorGame: undefined },
    ['Player not currently signed to an QOR team'],
  ],
  [
    'before the season’s first game',
    { player: { outlook: 'He will run.' }, showPreseasonOutlook: true },
    ['PRE-SEASON OUTLOOK', 'He will run.'],
  ],
])('the overview shows a player %s', (_name, changes, texts) => {
  render(overviewWith(changes))
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy()
})

// In the first row the club is known and week 5 isn't the bye week 9, so the matchup card renders
// nothing.
test.each<[string, Partial<Props>]>([
  ['a player whose game isn’t known', { qorGame: undefined }],
  ['before the season’s first game, a player without an outlook', { showPreseasonOutlook: true }],
])('%s has no matchup or outlook card', (_name, changes) => {
  render(overviewWith(changes))
  expect(screen.queryByText(/MATCHUP|OUTLOOK/)).toBeNull()
})

test('"See More" adds four news cards, and a tab out of view keeps its cards', () => {
  // Eight reports make exactly two steps of four, so one press shows them all and removes the
  // button.
  const news = Array.from({ length: 8 }, (_, index) => ({ body: `Report ${index}` }))
  const { rerender } = render(overviewWith({ player: { news } }))
  expect(screen.getAllByText(/^Report/)).toHaveLength(4)
  fireEvent.press(screen.getByRole('button', { name: 'See more' }))
  expect(screen.getAllByText(/^Report/)).toHaveLength(8)
  expect(screen.queryByRole('button', { name: 'See more' })).toBeNull()

  // Out of focus, the new player without news must not reach the screen; back in focus, the same
  // player empties the list.
  rerender(overviewWith({ isFocused: false, player: {} }))
  expect(screen.getAllByText(/^Report/)).toHaveLength(8)
  rerender(overviewWith({ player: {} }))
  expect(screen.queryByText(/^Report/)).toBeNull()
})
