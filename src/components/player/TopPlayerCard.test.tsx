/*
 * Checks, for a player on a team, on waivers and without a team, which badge `TopPlayerCard`
 * shows, what its button is called and that a press arrives once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getStore } from '@/store/getStore'
import { TopPlayerCard } from './TopPlayerCard'

const player = { name: 'Ann Archer', qorGlobalEntityId: 'a', shortName: 'A. Archer' }

// The odd spaces in the labels come from joining four pieces of which some are empty. With 0
// points, no score is spoken.
test.each([
  [{ points: 12.5, teamName: 'Gulls' }, 'A. Archer, Ann Archer Gulls  12.5 points scored', null],
  [{ points: 0, teamName: 'Waivers' }, 'A. Archer, Ann Archer Waivers  ', 'waivers'],
  [
    { teamName: 'Free Agent', transactionNumAdds: '1,204' },
    'A. Archer, Ann Archer Free Agent Added by vuzazad players 1,204 times ',
    'freeAgent',
  ],
])('the badge and the button of %j: "%s"', (card, label, badge) => {
  const onPress = jest.fn()
  render(
    <Provider store={getStore()}>
      <TopPlayerCard {...card} onPress={onPress} player={player} rank={1} />
    </Provider>,
  )
  // Looks for both badges, so a wrong or a second one fails too.
  const badges = ['waivers', 'freeAgent'].filter((id) => screen.queryByTestId(id))
  expect(badges).toEqual(badge ? [badge] : [])
  fireEvent.press(screen.getByLabelText(label))
  expect(onPress).toHaveBeenCalledTimes(1)
})
