/*
 * Renders a failed vertical player under fixed insets and checks that its outer view keeps those
 * distances.
 */
import { render, screen } from '@testing-library/react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import { FailedPlayer } from './FailedPlayer'
import { PlayerShell } from './PlayerShell'

test('the buttons of a failed story stay clear of the system’s bars', () => {
  // `isVertical` is what turns the insets into margins here: 24 above and 48 below. Without it,
  // neither margin is set.
  const shell = new PlayerShell({
    analytics: {},
    currentVideoIndex: 0,
    isVertical: true,
    nowPlayingStore: new NowPlayingStoreInstance(),
    playerInstanceId: 'one',
    playlist: [],
  })
  render(
    <SafeAreaInsetsContext value={{ bottom: 48, left: 0, right: 0, top: 24 }}>
      <FailedPlayer shell={shell} />
    </SafeAreaInsetsContext>,
  )
  expect(screen.root).toHaveStyle({ marginBottom: 48, marginTop: 24 })
})
