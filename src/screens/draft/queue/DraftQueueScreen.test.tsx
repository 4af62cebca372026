/*
 * The tests play the draft server: `say` delivers its messages, and `newest().sent` holds what the
 * screen has sent back. They check that the queue follows the server's order in the end, that the
 * row buttons send the right commands, and that a drag can't leave the page locked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { VirtualizedScrollView } from '@/components/scroll/VirtualizedScrollView'
import { newest, picked, say } from '@/testing/draft/fakeDraft'
import { openDraftTab } from '@/testing/draft/openDraftTab'
import { pass } from '@/testing/steps'
import { DraftQueueScreen } from './DraftQueueScreen'

jest.mock('@/navigation/navigationFunctions')

const queued = (player_id: string, qrank: number) => ({ op: 'queue_changed', player_id, qrank })

/**
 * Takes the fourth item from the end of each row's label. That is enough to compare the order of
 * the rows before and after a move.
 */
const names = () =>
  screen.getAllByLabelText(/^Player info for/).map((row) => row.props.accessibilityLabel.at(-4))

const moveFirstDown = () => {
  const [handle] = screen.getAllByLabelText('Start reorder')
  if (handle) {
    fireEvent(handle, 'accessibilityAction', { nativeEvent: { actionName: 'down' } })
  }
}

test('a moved player goes back if the server doesn’t confirm the new order', async () => {
  await openDraftTab(DraftQueueScreen)
  expect(screen.getByText('No players in your queue')).toBeOnTheScreen()
  act(() => say(queued('a', 0), queued('b', 1)))
  const before = names()

  moveFirstDown()
  expect(newest().sent.at(-1)).toEqual({ op: 'change_queue', player_id: 'a', qrank: 1 })
  expect(names()).toEqual(before.toReversed())
  // The server stays silent for the 3000 ms that the screen waits, so the user's own order is
  // dropped.
  await pass(3000)
  expect(names()).toEqual(before)

  moveFirstDown()
  // This time the confirmation comes within the wait. When the user's own order is dropped, the
  // server's order is the same.
  act(() => say(queued('a', 1)))
  await pass(3000)
  expect(names()).toEqual(before.toReversed())
})

test('a queued player can be drafted on the user’s turn, and removed during a pause', async () => {
  await openDraftTab(DraftQueueScreen)
  act(() => say(queued('b', 0)))
  fireEvent.press(screen.getByLabelText('Add Player'))
  expect(newest().sent.at(-1)).toMatchObject({ op: 'pick_player', player_id: 'b' })

  act(() => say({ op: 'pause', value: true }, { op: 'failure', message: 'The draft is paused.' }))
  await pass(400)
  fireEvent.press(screen.getByLabelText('Remove Player'))
  expect(newest().sent.at(-1)).toEqual({ op: 'change_queue', player_id: 'b', qrank: -1 })
})

test('the page can scroll again once another team drafts the dragged player', async () => {
  await openDraftTab(DraftQueueScreen)
  const canScroll = () => screen.UNSAFE_getByType(VirtualizedScrollView).props.scrollEnabled
  act(() => say(queued('a', 0), queued('b', 1)))
  const [handle] = screen.getAllByLabelText('Start reorder')
  // Begins a drag that is never released, so only the player's leaving the queue can unlock the
  // page.
  if (handle) fireEvent(handle, 'startShouldSetResponderCapture')
  expect(canScroll()).toBe(false)
  act(() => say(picked(1, 2, 'a')))
  expect(canScroll()).toBe(true)
})
