import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { FeatureService } from '@/config/features/FeatureService'
import { withNavigationFocus } from '@/navigation/withNavigationFocus'
import { keptView } from './keptView'

test('an open screen follows a feature that is switched on, even in what it remembers', async () => {
  const features = FeatureService.shared
  await features.start()
  const getText = keptView((name: string) => `${name}: ${features.isKeyEnabled('trades')}`)
  const Screen = withNavigationFocus(() => <Text>{getText('Trades')}</Text>)
  render(<Screen />)
  expect(screen.getByText('Trades: false')).toBeOnTheScreen()
  await act(() => features.toggleKey('trades', true))
  expect(screen.getByText('Trades: true')).toBeOnTheScreen()
})
