import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ABTestService } from '@/config/abtests/ABTestService'
import { ABTest } from './ABTest'

test.each([
  ['isn’t in the test', { id: '' }, 'first'],
  ['has the first variant', { id: 'A' }, 'first'],
  ['has the second variant', { id: 'B' }, 'second'],
  ['has an unknown variant', { id: 'C' }, null],
])('the content for a user who %s', (_name, experience, shown) => {
  jest.spyOn(ABTestService.shared, 'getExperience').mockReturnValue(experience)
  render(<ABTest A={() => <Text>first</Text>} B={() => <Text>second</Text>} target="test" />)
  const texts = screen.queryAllByText(/./).map(({ props }) => props.children)
  expect(texts).toEqual(shown ? [shown] : [])
})
