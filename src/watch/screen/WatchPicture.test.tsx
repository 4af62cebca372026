/*
 * Checks when `WatchPicture` replaces its player, by drawing it again with other connection types
 * and foreground states. The mocked player shows a number that is taken once per mount, so a
 * higher number proves a new player and the same number proves that the old one went on. Card,
 * stream and `run` stay constant, so they can't cause a restart.
 */
import { render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { useIsInFront } from '@/platform/system/useIsInFront'
import type { ShowCard } from '../channelChangerCard'
import { WatchPicture } from './WatchPicture'

jest.mock('@/platform/system/useIsInFront')

let players = 0

/** Numbers the players, which shows whether one was replaced by a new one. */
const mockPlayer = () => {
  const [number] = useState(() => ++players)
  return <Text>{`Player ${number}`}</Text>
}
// Jest moves this call above the imports, so the factory wraps `mockPlayer` in a function that
// looks it up at render time, when it has been assigned.
jest.mock('./WatchPlayer', () => ({ WatchPlayer: () => mockPlayer() }))

const stream = { mcpObjectId: 'game' }
const card: ShowCard = {
  cardType: 'specialEvent',
  id: 'game',
  image: '',
  startTime: 0,
  video: stream,
}
const nothing = () => undefined
const channels = {
  cards: [card],
  chosen: { card, stream },
  closePicker: nothing,
  onClose: nothing,
  onError: nothing,
  onProgramBoundary: nothing,
  onVideoStart: nothing,
  openCard: undefined,
  run: 0,
  watch: nothing,
}

const draw = (connectionType: string, isInFront: boolean) => {
  jest.mocked(useIsInFront).mockReturnValue(isInFront)
  return (
    <WatchPicture
      channels={channels}
      connectionType={connectionType}
      hasFailed={false}
      isAlone={false}
      isFocused
      onFullscreenChanged={nothing}
      onReload={nothing}
    />
  )
}

test('a new connection type restarts the player, but not a lost connection, nor while the app is in the background', () => {
  const { rerender } = render(draw('wifi', true))
  rerender(draw('none', true))
  rerender(draw('wifi', true))
  screen.getByText('Player 1')
  rerender(draw('wifi', false))
  rerender(draw('cellular', false))
  screen.getByText('Player 1')
  // The change to mobile data was held back in the background and takes effect now.
  rerender(draw('cellular', true))
  screen.getByText('Player 2')
  rerender(draw('cellular', false))
  screen.getByText('Player 2')
})
