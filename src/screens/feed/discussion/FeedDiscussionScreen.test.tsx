/*
 * Runs the discussion screen against a fake backend and a real store, and checks loading,
 * replying, scrolling and leaving. Each test first sets the backend's answers, then opens the
 * discussion and acts as the user would. Steps that wait for answers need settle before the next
 * check, and pass moves on to the later loads of new replies.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { scrollToListEnd } from '@/components/scroll/scrollToListEnd'
import { NavigationService } from '@/navigation/NavigationService'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { showScreen } from '@/testing/showScreen'
import { pass, settle } from '@/testing/steps'
import { FeedDiscussionScreen } from './FeedDiscussionScreen'

// Replaced so that a test can tell whether the screen asked the list to scroll.
jest.mock('@/components/scroll/scrollToListEnd', () => ({ scrollToListEnd: jest.fn() }))

/**
 * Opens message 3 in league 7. The returned turn renders the same screen again with another focus,
 * as if the user left it or came back.
 */
const openDiscussion = async () => {
  const store = openStore()
  store.dispatch(setLeagueId('7'))
  const discussion = (isFocused: boolean) => (
    <Provider store={store}>
      <FeedDiscussionScreen isFocused={isFocused} messageId="3" />
    </Provider>
  )
  const { rerender } = render(discussion(true))
  await settle()
  return { ...store, turn: (isFocused: boolean) => rerender(discussion(isFocused)) }
}

/** Writes and posts a reply. Returns the text field. */
const reply = (text: string) => {
  const field = screen.getByPlaceholderText('Reply')
  // The focus has to come first, because the screen ignores text that changes while the user isn't
  // writing.
  fireEvent(field, 'focus')
  fireEvent.changeText(field, text)
  fireEvent.press(screen.getByRole('button', { name: 'Post' }))
  return field
}

const message = { body: 'Who starts?', commentCount: 1, id: '3' }
/**
 * The ids must match the league and message that openDiscussion uses, or the screen wouldn't find
 * the message.
 */
const found = { games: { 9: { leagues: { 7: { messages: [message] } } } } }

test('if a discussion can’t load, an error is shown, and "Try again" loads it', async () => {
  backend({ 'league/messages': 404 })
  await openDiscussion()
  expect(screen.getByText('Error loading discussion')).toBeTruthy()
  // One request and not two: if the message fails, its replies aren't asked for.
  expect(requests()).toHaveLength(1)

  backend({ 'league/messages': found, 'league/messagecomments': [{ body: 'I do.', id: '4' }] })
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  await settle()
  expect(screen.getByText('Who starts?')).toBeTruthy()
  expect(screen.getByText('I do.')).toBeTruthy()
})

test('a failed reply stays in the field, with an error until the field is tapped', async () => {
  backend({ 'league/messages': found, 'league/messagecomments': [], 'league/postmessage': 404 })
  await openDiscussion()
  const field = reply('I do.')
  await settle()
  expect(screen.getByText('Error posting message')).toBeTruthy()
  // The text must survive the failure, so that the user can send it again.
  expect(field.props.value).toBe('I do.')
  fireEvent(field, 'focus')
  expect(screen.queryByText('Error posting message')).toBeNull()
})

test('the list scrolls to the user’s new reply, but not to later ones of others', async () => {
  // The single reply equals the comment count of 1. With a reply missing, the screen would wait
  // for that page instead of loading news, and the last check would fail.
  const posted = { 'league/messagecomments': [{ id: '4' }], 'league/postmessage': {} }
  backend({ 'league/messages': found, ...posted })
  await openDiscussion()
  reply('I do.')
  await settle()
  // The event rises from the header to the list around it, which handles the change of its content
  // size.
  const grow = (height: number) =>
    fireEvent(screen.getByText('Who starts?'), 'contentSizeChange', 400, height)
  grow(900)
  expect(scrollToListEnd).toHaveBeenCalled()
  // Forgets the scroll for the user's own reply, so that the last check counts later ones alone.
  jest.mocked(scrollToListEnd).mockClear()
  // By now the screen has looked for new replies, which ends the scrolling to the end.
  await pass(30_000)
  grow(1000)
  expect(scrollToListEnd).not.toHaveBeenCalled()
})

test('if a reply fails after the user has left, a notice appears and the text is kept', async () => {
  backend({ 'league/messages': found, 'league/messagecomments': [], 'league/postmessage': 404 })
  showScreen('discussion')
  const { getState } = await openDiscussion()
  reply('Not my kicker.')
  // Leaves while the reply is still being sent, so settle comes after this and not before.
  showScreen('draft-room')
  await settle()
  // The error on the screen itself would go unseen, so it has to be an alert in the store.
  expect(getState().flowState.alerts).toMatchObject([{ message: 'Error posting message' }])
  screen.unmount()

  // The screen is mounted anew with a newly opened store, and the text is still there.
  await openDiscussion()
  expect(screen.getByPlaceholderText('Reply').props.value).toBe('Not my kicker.')
})

test('a discussion closes if the user returns to it after selecting another league', async () => {
  const goBack = jest.spyOn(NavigationService, 'goBack')
  backend({ 'league/messages': found, 'league/messagecomments': [] })
  const { dispatch, turn } = await openDiscussion()
  turn(false)
  act(() => void dispatch(setLeagueId('8')))
  // While the screen is out of focus, the change of league alone must not navigate.
  expect(goBack).not.toHaveBeenCalled()
  turn(true)
  // Rendering again in focus must not go back a second time.
  turn(true)
  expect(goBack).toHaveBeenCalledTimes(1)
})
