/*
 * Tests the list of players during a fake draft: queueing, picking, nominating, searching and
 * opening a profile. `say` plays the backend's messages, and the frames the app has sent are read
 * from `newest().sent`. The tests depend on the order of turns: the user has picks 1 and 4, team 2
 * has picks 2 and 3.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Keyboard } from 'react-native'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { newest, picked, say } from '@/testing/draft/fakeDraft'
import { openDraftTab } from '@/testing/draft/openDraftTab'
import { pass } from '@/testing/steps'
import { DraftPlayersScreen } from './DraftPlayersScreen'

jest.mock('@/navigation/navigationFunctions')

/**
 * `getAllByLabelText` throws if nothing has the label, so a missing button fails the test here and
 * isn't skipped.
 */
const pressFirst = (label: string) => {
  const [button] = screen.getAllByLabelText(label)
  if (button) fireEvent.press(button)
}

const open = async (draftFormat?: string) => {
  await openDraftTab(DraftPlayersScreen, draftFormat)
  // No real layout happens in a test, so the table is told its size by hand.
  fireEvent(screen.getByTestId('statsTable'), 'layout', {
    nativeEvent: { layout: { height: 800, width: 400 } },
  })
}

test('between turns, a press queues a player and another press removes them', async () => {
  await open()
  act(() => say(picked(1, 1, 'c')))
  await pass(400)
  pressFirst('Queue player')
  expect(newest().sent.at(-1)).toEqual({ op: 'change_queue', player_id: 'd', qrank: 0 })
  // The label changes to “Unqueue player” after the backend's answer. A `qrank` of 0 queues the
  // player, and −1 removes them.
  act(() => say({ op: 'queue_changed', player_id: 'd', qrank: 0 }))
  await pass(300)
  pressFirst('Unqueue player')
  expect(newest().sent.at(-1)).toEqual({ op: 'change_queue', player_id: 'd', qrank: -1 })
})

// The same button sends another operation in an auction, and the first player in the list differs
// too: `d` in a standard draft, `a` in an auction.
test.each([
  ['standard', { op: 'pick_player', player_id: 'd', number: 1 }],
  ['auction', { op: 'nominate_player', player_id: 'a', number: 1 }],
])('on the user’s turn (%s draft), a press picks or nominates', async (draftFormat, frame) => {
  await open(draftFormat)
  pressFirst('Pick')
  expect(newest().sent.at(-1)).toEqual(frame)
})

test('players can’t be drafted in the first moment of a turn', async () => {
  await open()
  // Pausing and resuming starts the turn's first moment again, without any pick being made.
  act(() => say({ op: 'pause', value: true }))
  act(() => say({ op: 'pause', value: false }))
  expect(screen.queryByLabelText('Pick')).toBeNull()
  await pass(400)
  expect(screen.getAllByLabelText('Pick')).not.toHaveLength(0)
})

test('a repeated press on a player doesn’t pick another one in the user’s next turn', async () => {
  await open()
  pressFirst('Pick')
  act(() => say(picked(1, 1, 'd')))
  act(() => say(picked(2, 2, 'b')))
  act(() => say(picked(3, 2, 'c')))
  // After a pick of the user's own, the buttons stay away for longer than after a pause: they are
  // still missing at 1100 ms and are back by 1200 ms.
  await pass(1100)
  expect(screen.queryByLabelText('Pick')).toBeNull()
  await pass(100)
  expect(screen.getAllByLabelText('Pick')).not.toHaveLength(0)
})

test('a search ends when the user picks, or if it finds nobody as their turn begins', async () => {
  await open()
  // Looks the field up anew at each use, so that its current value is read.
  const field = () => screen.getByLabelText('Search players by name')
  fireEvent.changeText(field(), 'abel')
  pressFirst('Pick')
  expect(field().props.value).toBe('')
  act(() => say(picked(1, 1, 'a')))
  fireEvent.changeText(field(), 'ben')
  // It isn't the user's turn yet after pick 2, so the search stays. Pick 3 begins their turn, and
  // a search that finds nobody is cleared.
  act(() => say(picked(2, 2, 'b')))
  expect(field().props.value).toBe('ben')
  act(() => say(picked(3, 2, 'c')))
  expect(field().props.value).toBe('')
})

test('drafting a player closes the keyboard, and the user can search again at once', async () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss')
  await open()
  const field = screen.getByLabelText('Search players by name')
  fireEvent.changeText(field, 'abel')
  expect(screen.getByText('SEARCH RESULTS')).toBeOnTheScreen()
  fireEvent.press(screen.getByLabelText('Cancel'))
  expect(screen.getByText('PLAYERS')).toBeOnTheScreen()

  fireEvent.changeText(field, 'abel')
  // Neither typing nor Cancel has closed the keyboard so far, so the one call counted below comes
  // from the pick.
  expect(closeKeyboard).not.toHaveBeenCalled()
  pressFirst('Pick')
  expect(closeKeyboard).toHaveBeenCalledTimes(1)
  fireEvent.changeText(field, 'nobody')
  expect(screen.getByText('No players found')).toBeOnTheScreen()
})

test('a player’s profile opens in a carousel of the players found', async () => {
  await open()
  fireEvent.changeText(screen.getByLabelText('Search players by name'), 'abel')
  fireEvent.press(screen.getByLabelText('A. Quick, Abel Quick - Click to view player info'))
  // The second argument holds the route's params. `toMatchObject` ignores extra fields but
  // compares the length of arrays, so `players` must hold the one player found and nobody else.
  expect(jest.mocked(debouncedNavigate).mock.lastCall?.[1]).toMatchObject({
    params: { draft: true, focusedPlayer: 'a', players: [{ playerId: 'a' }] },
  })
})
