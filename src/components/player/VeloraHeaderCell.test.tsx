import { fireEvent, render, screen } from '@testing-library/react-native'
import { FeatureService } from '@/config/features/FeatureService'
import { NavigationService } from '@/navigation/NavigationService'
import { trackingValues } from '@/tracking/trackingValues'
import { VeloraHeaderCell } from './VeloraHeaderCell'

test('the premium column’s header opens the premium tools, which know where it stood', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate')
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)
  const { addPlayerSubmitBidWaiverClaim: analytics } = trackingValues.view
  render(<VeloraHeaderCell analytics={analytics} height={40} width={54} />)
  fireEvent.press(screen.getByRole('button', { name: 'Velora' }))
  expect(navigate).toHaveBeenCalledWith('velora-dashboard-navigator', {
    screen: 'velora-dashboard',
    params: { fromAnalytics: analytics },
  })
})

test('with the tools switched off it leads nowhere', () => {
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(false)
  render(<VeloraHeaderCell />)
  expect(screen.queryByRole('button')).toBeNull()
})
