import { act, fireEvent, screen } from '@testing-library/react-native'
import { FlatList, ScrollView } from 'react-native'
import { picked, say } from '@/api/draft/fakeDraft'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { openDraftTab } from '../frame/openDraftTab'
import { DraftBoardScreen } from './DraftBoardScreen'

jest.mock('@/navigation/navigationFunctions')
jest.mock('@/platform/network/webSocket')

beforeEach(() => jest.useFakeTimers())

test('the board follows the draft until the user looks elsewhere, and again when he wants', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset')
  await openDraftTab(DraftBoardScreen)
  expect(screen.getByText('YOUR TURN!')).toBeOnTheScreen()
  expect(screen.getByText('Picks away')).toBeOnTheScreen()

  act(() => say(picked(1, 1, 'a')))
  expect(screen.getByText('Picks away')).toBeOnTheScreen()
  const [board] = screen.UNSAFE_getAllByType(ScrollView)
  if (board) fireEvent(board, 'scrollEndDrag')
  scroll.mockClear()
  act(() => say(picked(2, 2, 'b')))
  expect(scroll).not.toHaveBeenCalled()
  fireEvent.press(screen.getByLabelText('Follow the draft'))
  expect(scroll).toHaveBeenCalled()
  expect(screen.queryByLabelText('Follow the draft')).toBeNull()
})

test('a drafted player opens beside the others of his round', async () => {
  await openDraftTab(DraftBoardScreen)
  act(() => say(picked(1, 1, 'b'), picked(2, 2, 'a')))
  fireEvent.press(screen.getByLabelText('Player A. Quick'))
  expect(jest.mocked(debouncedNavigate).mock.lastCall?.[1]).toMatchObject({
    params: { draft: true, focusedPlayer: 'a', players: [{ playerId: 'b' }, { playerId: 'a' }] },
  })
})
