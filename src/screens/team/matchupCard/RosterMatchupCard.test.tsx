/*
 * Renders the whole matchup card and checks it through what a user can see and press: the closable
 * tip, the label of the lineup method and the bye. Navigation is mocked, and the storage behind
 * the tip is used across two mounts within a test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { FeatureService } from '@/config/features/FeatureService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { RosterMatchupCard } from './RosterMatchupCard'

jest.mock('@/navigation/navigationFunctions', () => ({ debouncedNavigate: jest.fn() }))
// The lineup method is shown only when its feature is on, so the tests would otherwise depend on
// the real setting.
jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)

/**
 * Returns `unmount`, so that a test can close the card and show it again as a new visit would. The
 * default props have no opponent, which makes it a bye week.
 */
const show = async (props: Partial<ComponentProps<typeof RosterMatchupCard>> = {}) => {
  const { unmount } = render(
    <RosterMatchupCard
      myTeam={{ imageUrl: '', teamId: '1', teamName: 'Turf Monsters' }}
      myTeamStats={undefined}
      onWeekChange={jest.fn()}
      showAutoOptimizePromo
      showOptimizePoints
      week={3}
      weekOptions={[]}
      {...props}
    />,
  )
  // Lets the storage's promise settle inside `act`. The tip is hidden until then, so a check
  // straight after the render would miss it.
  await act(async () => undefined)
  return unmount
}

test('a closed tip doesn’t return', async () => {
  const close = await show()
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(screen.queryByText('Did you know?')).toBeNull()
  close()
  // A fresh mount starts with new state, so from here on only the stored flag can keep the tip
  // away.
  await show()
  expect(screen.queryByText('Did you know?')).toBeNull()
})

test.each([
  ['auto_optimize_lineup', 'Auto-Optimize Lineup'],
  ['auto_swap_inactives', 'Auto-Swap Inactives'],
  [null, 'Manual'],
])('the lineup method %p is shown as %s', async (lynrix, text) => {
  await show({ lynrix })
  expect(screen.getByText(text)).toBeOnTheScreen()
})

test('the lineup method opens its settings, and is hidden for other teams', async () => {
  const close = await show()
  fireEvent.press(screen.getByText('Lineup Method'))
  expect(debouncedNavigate).toHaveBeenCalledWith('lynrix')
  close()
  await show({ opponentView: true })
  expect(screen.queryByText('Lineup Method')).toBeNull()
  expect(screen.getByText('BYE')).toBeOnTheScreen()
})
