/*
 * Checks which screen edges the layout keeps clear, with and without a full-screen player.
 */
import { render, screen } from '@testing-library/react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { WatchLayout } from './WatchLayout'

test.each([
  ['the channels end above Android’s navigation bar', false, ['left', 'right', 'bottom']],
  ['a full-screen picture extends behind the navigation bar', true, []],
])('%s', (_name, isAlone, edges) => {
  render(<WatchLayout channels={null} isAlone={isAlone} matchups={null} player={null} />)
  // `edges` depends on `isAlone` alone, so the empty slots don't affect the result.
  expect(screen.UNSAFE_getByType(SafeAreaView).props.edges).toEqual(edges)
})
