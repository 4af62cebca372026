/*
 * Draws `ABTest` with a stubbed experience for each kind of user and checks which variant appears.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ABTestService } from '@/config/abtests/ABTestService'
import { ABTest } from './ABTest'

test.each([
  ['isn’t in the test sees variant A', { id: '' }, 'first'],
  ['has variant A sees it', { id: 'A' }, 'first'],
  ['has variant B sees it', { id: 'B' }, 'second'],
  ['has an unknown variant sees nothing', { id: 'C' }, null],
])('a user who %s', (_name, experience, shown) => {
  jest.spyOn(ABTestService.shared, 'getExperience').mockReturnValue(experience)
  render(<ABTest A={() => <Text>first</Text>} B={() => <Text>second</Text>} target="test" />)
  // Collects all the texts drawn, so one comparison proves both that the right variant is there
  // and that the other isn't.
  const texts = screen.queryAllByText(/./).map(({ props }) => props.children)
  expect(texts).toEqual(shown ? [shown] : [])
})
