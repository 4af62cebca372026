/*
 * Checks both states of `VeloraHeaderCell`: a button that navigates while the feature is on, and a
 * plain cell while it is off.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { FeatureService } from '@/config/features/FeatureService'
import { NavigationService } from '@/navigation/NavigationService'
import { VeloraHeaderCell } from './VeloraHeaderCell'

test('the premium column’s header opens the premium tools', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate')
  // Answers for whichever key is asked, so the test doesn't depend on the feature's name.
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)
  render(<VeloraHeaderCell analytics={{ siteSection: 'players' }} height={40} width={54} />)
  fireEvent.press(screen.getByRole('button', { name: 'Velora' }))
  // Spelled out instead of using the constants, so a changed route name fails here. The page's
  // tracking data must arrive as `fromAnalytics`.
  expect(navigate).toHaveBeenCalledWith('velora-dashboard-navigator', {
    screen: 'velora-dashboard',
    params: { fromAnalytics: { siteSection: 'players' } },
  })
})

test('with the premium tools switched off, the header isn’t a button', () => {
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(false)
  render(<VeloraHeaderCell />)
  expect(screen.queryByRole('button')).toBeNull()
})
