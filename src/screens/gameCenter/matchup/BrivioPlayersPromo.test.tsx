/*
 * Tests the promo card in two ways. The first test draws the unconnected component with players
 * picked by the real selection code, which leaves out the store, the stream and the feature
 * switch. The second renders the connected component with a store and lets time run until the
 * stream has ended.
 */
import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { FeatureService } from '@/config/features/FeatureService'
import { getInitialPlayerState } from '@/domain/player/playerSlice'
import { getInitialQorState } from '@/domain/qor/qorSlice'
import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { openStore } from '@/testing/fakeBackend'
import { entry } from '@/testing/league/sampleRoster'
import { pass } from '@/testing/steps'
import { HOUR, MINUTE } from '@/util/durations'
import { range } from '@/util/values'
import { BaseBrivioPlayersPromo, BrivioPlayersPromo } from './BrivioPlayersPromo'
import { getBrivioPlayers } from './brivioPlayers'

/**
 * These players share the team that has the ball in the game below, so whether one is shown
 * depends on his roster slot.
 */
const players = Object.fromEntries(
  range(1, 6).map((number) => {
    const playerId = `${number}`
    return [playerId, { name: `Player ${number}`, playerId, position: 'WR', qorTeamId: '1' }]
  }),
)
const game = {
  awayTeam: { hasPossession: true, qorTeamId: '1' },
  gameClock: 'Q2 3:12',
  gameStatus: 'active_game',
  isOffenseInBrivio: true,
}

/**
 * Player 6 is in slot 20 in each roster, yet the case without starters expects nobody. He
 * therefore stands for a player who must not be counted.
 */
const draw = (starters: readonly string[]) => {
  const ready = getBrivioPlayers({
    playerState: { ...getInitialPlayerState(), players },
    qorState: {
      ...getInitialQorState(),
      qorGames: { 9: game },
      qorSchedule: { 2025: { 5: ['9'] } },
    },
    roster: [entry('20', '6'), ...starters.map((playerId) => entry('5', playerId))],
    season: '2025',
    week: 5,
  })
  render(<BaseBrivioPlayersPromo isFocused players={ready} />)
}

test.each([
  ['none', [], 'None of your players are in the Brivio', ['No Players']],
  ['one', ['3'], 'You have a player in the Brivio', ['Player 3']],
  ['five', ['1', '2', '3', '4', '5'], 'You have players in the Brivio', ['Player 1', 'Player 2']],
])('the card shows the user’s starters near the goal line: %s', (_name, starters, text, faces) => {
  draw(starters)
  expect(screen.getByText(text)).toBeOnTheScreen()
  // The pattern counts the faces by their labels, so a third face would fail the case with five
  // players. The label of the counter does not match it.
  expect(screen.getAllByLabelText(/^(No Players|Player \d)$/)).toHaveLength(faces.length)
  for (const face of faces) expect(screen.getByLabelText(face)).toBeOnTheScreen()
  // Five starters leave 5 - 2 = 3 behind the two faces. With two or fewer there is no counter.
  expect(screen.queryAllByText('3+')).toHaveLength(starters.length > 2 ? 1 : 0)
})

test('on an open screen, the card goes when the channel ends', async () => {
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)
  // The stream began an hour ago and ends in an hour, so it is on air at the first render.
  const startTime = new Date(Date.now() - HOUR).toISOString()
  const endTime = new Date(Date.now() + HOUR).toISOString()
  const store = openStore()
  store.dispatch({
    type: liveVideoActions.GET_LIVE_STREAM_DATA_SUCCESS,
    payload: { liveStreams: [{ endTime, hostNetwork: 'QORBX', startTime }] },
  })
  const id = { leagueId: '7', season: '2025', teamId: '1', userId: '1', week: 5 }
  render(
    <Provider store={store}>
      <BrivioPlayersPromo id={id} />
    </Provider>,
  )
  // Looks for the ending that the card's texts share, so the number of players does not matter. An
  // empty view that keeps the card's place counts as not shown.
  const isShown = () => screen.queryByText(/in the Brivio$/) !== null
  expect(isShown()).toBe(true)
  // The extra minute takes the clock past `endTime` instead of stopping right on it.
  await pass(HOUR + MINUTE)
  expect(isShown()).toBe(false)
})
