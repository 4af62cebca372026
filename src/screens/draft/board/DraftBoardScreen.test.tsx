/*
 * Plays picks into a fake draft with the board open and checks what the user then sees or opens.
 * `openDraftTab` must finish before `say` sends picks, and `say` runs inside `act` so that the
 * renders it causes are done before the next check.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { FlatList, ScrollView } from 'react-native'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { picked, say } from '@/testing/draft/fakeDraft'
import { openDraftTab } from '@/testing/draft/openDraftTab'
import { DraftBoardScreen } from './DraftBoardScreen'

jest.mock('@/navigation/navigationFunctions')

test('scrolling stops the board from following the draft until a button is pressed', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset')
  await openDraftTab(DraftBoardScreen)
  expect(screen.getByText('YOUR TURN!')).toBeOnTheScreen()
  expect(screen.getByText('Picks away')).toBeOnTheScreen()

  act(() => say(picked(1, 1, 'a')))
  expect(screen.getByText('Picks away')).toBeOnTheScreen()
  const [board] = screen.UNSAFE_getAllByType(ScrollView)
  if (board) fireEvent(board, 'scrollEndDrag')
  // Following pick 1 may already have scrolled the list. Clearing those calls makes the next check
  // speak only of pick 2, which comes after the drag.
  scroll.mockClear()
  act(() => say(picked(2, 2, 'b')))
  expect(scroll).not.toHaveBeenCalled()
  fireEvent.press(screen.getByLabelText('Follow the draft'))
  expect(scroll).toHaveBeenCalled()
  expect(screen.queryByLabelText('Follow the draft')).toBeNull()
})

test('a drafted player’s profile opens in a carousel with the round’s other players', async () => {
  await openDraftTab(DraftBoardScreen)
  // Player b goes first, so the carousel must list b before a, although a is the one pressed.
  act(() => say(picked(1, 1, 'b'), picked(2, 2, 'a')))
  fireEvent.press(screen.getByLabelText('Player A. Quick'))
  expect(jest.mocked(debouncedNavigate).mock.lastCall?.[1]).toMatchObject({
    params: { draft: true, focusedPlayer: 'a', players: [{ playerId: 'b' }, { playerId: 'a' }] },
  })
})
