import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ABTestService } from '@/config/abtests/ABTestService'
import { ABTest } from './ABTest'

test.each([
  ['no part', { id: '' }, 'first'],
  ['the first variant', { id: 'A' }, 'first'],
  ['the second variant', { id: 'B' }, 'second'],
  ['one that home doesn’t know', { id: 'C' }, null],
])('who was given %s', (_name, experience, shown) => {
  jest.spyOn(ABTestService.shared, 'getExperience').mockReturnValue(experience)
  render(<ABTest A={() => <Text>first</Text>} B={() => <Text>second</Text>} target="test" />)
  const texts = screen.queryAllByText(/./).map(({ props }) => props.children)
  expect(texts).toEqual(shown ? [shown] : [])
})
