/*
 * Renders the card in four phases of a game and compares its accessibility label and possession
 * mark with the expected ones.
 */
import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getStore } from '@/store/getStore'
import { GameCard } from './GameCard'

const game = {
  awayTeam: { possession: true, record: '2-1', score: 17, teamAbbr: 'HBR' },
  gameClock: '04:25',
  gameDateAndTime: '2031-10-05T13:00:00',
  gameId: '1',
  gameType: 'SCHEDULED',
  halftime: false,
  homeTeam: { possession: false, record: '3-0', score: 24, teamAbbr: 'MRB' },
  ingame: true,
  period: 3,
  postgame: false,
  pregame: false,
  qorGameCenterUrl: undefined,
}

// Each row is merged over `game`, where `ingame` stays true, so the other phases must take
// precedence over the running clock. The away team has the ball throughout, yet the mark is
// expected in play alone.
test.each([
  ['in play', {}, 'HBR 17 at MRB 24, 3rd 4:25', true],
  ['at halftime', { halftime: true }, 'HBR 17 at MRB 24, Halftime', false],
  ['that is over', { postgame: true }, 'HBR 17 at MRB 24, Final', false],
  ['that hasn’t begun', { pregame: true }, 'HBR 2-1 at MRB 3-0, Sunday 1:00PM', false],
])('the card of a game %s shows its state and any possession', (_name, phase, label, hasBall) => {
  render(
    <Provider store={getStore()}>
      <GameCard {...game} {...phase} onPress={jest.fn()} />
    </Provider>,
  )
  expect(screen.getByRole('button', { name: label })).toBeTruthy()
  expect(screen.queryAllByTestId('hasBall')).toHaveLength(hasBall ? 1 : 0)
})
