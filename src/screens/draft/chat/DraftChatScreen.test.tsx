import { act, fireEvent, screen } from '@testing-library/react-native'
import { newest, say } from '@/api/draft/fakeDraft'
import { openDraftTab } from '../frame/openDraftTab'
import { DraftChatScreen } from './DraftChatScreen'

jest.mock('@/platform/network/webSocket')

beforeEach(() => jest.useFakeTimers())

const field = () => screen.getByLabelText('modal text field')
const write = (text: string) => {
  fireEvent(field(), 'focus')
  fireEvent.changeText(field(), text)
}
const wait = () => act(() => jest.advanceTimersByTimeAsync(1000))

test('a message leaves its field only with the line, and shows once the server has told it', async () => {
  await openDraftTab(DraftChatScreen)
  write('Good luck')
  newest().isOpen = false
  fireEvent.press(screen.getByLabelText('Post'))
  await wait()
  expect(field()).toHaveProp('value', 'Good luck')

  newest().isOpen = true
  fireEvent.press(screen.getByLabelText('Post'))
  expect(newest().sent.at(-1)).toEqual({ message: 'Good luck', op: 'chat' })
  expect(field()).toHaveProp('value', '')
  expect(screen.getByText('No one is talking')).toBeOnTheScreen()

  act(() =>
    say({ message: 'Good luck', op: 'chat', team: 1 }, { message: 'You too', op: 'chat', team: 2 }),
  )
  expect(screen.getByText('Good luck')).toBeOnTheScreen()
  expect(screen.getByText('You too')).toBeOnTheScreen()
})

test('an ice breaker goes out at once and leaves what is being written', async () => {
  await openDraftTab(DraftChatScreen)
  write('Well')
  await wait()
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  fireEvent.press(screen.getByLabelText('Who else loves draft day default message'))
  expect(newest().sent.at(-1)).toEqual({ message: 'Who else loves draft day?', op: 'chat' })
  expect(field()).toHaveProp('value', 'Well')
})
