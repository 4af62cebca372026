import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { askedEndpoints, backend, openStore } from '@/api/vuzazad/actions/fakeBackend'
import { NavigationService } from '@/navigation/NavigationService'
import { LiveDraftLobbyScreen } from './LiveDraftLobbyScreen'

jest.mock('@/navigation/NavigationService')
jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

const QUEUE = 'game/joinlivedraftlobbyqueue'
const LEAVE = 'game/leavelivedraftlobbyqueue'

beforeEach(() => {
  jest.clearAllMocks()
  jest.useFakeTimers()
})

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
const answer = (attributes: object | 503) => {
  const reply = attributes === 503 ? 503 : { data: { attributes } }
  backend({ [LEAVE]: { data: { attributes: {} } }, [QUEUE]: reply })
}

const enter = async () => {
  const view = render(
    <Provider store={openStore()}>
      <LiveDraftLobbyScreen draftFormat="standard" />
    </Provider>,
  )
  await pass(0)
  return view
}

test('the user waits until the league is full, through a lost answer, and goes to its draft', async () => {
  answer({ numOpenSlotsRemaining: 7, status: 'waiting' })
  const { unmount } = await enter()
  expect(screen.getByText('3 of 10 teams are filled')).toBeOnTheScreen()

  answer(503)
  await pass(10)
  expect(screen.getByText(/Trying again/)).toBeOnTheScreen()

  answer({ numOpenSlotsRemaining: 0, status: 'waiting' })
  await pass(10)
  expect(screen.getByText('Creating league, please wait up to 1 minute')).toBeOnTheScreen()
  expect(screen.queryByText(/Trying again/)).toBeNull()
  expect(NavigationService.navigate).not.toHaveBeenCalled()

  answer({ leagueId: '9001', numOpenSlotsRemaining: 0, status: 'ready' })
  await pass(10)
  expect(NavigationService.navigate).toHaveBeenCalledWith('draft-client-navigator', {
    leagueId: '9001',
  })
  unmount()
  await pass(20)
  expect(askedEndpoints().slice(-2)).toEqual([QUEUE, LEAVE])
})

test('who leaves at once is taken out of the queue, and into no draft', async () => {
  answer({ leagueId: '9001', numOpenSlotsRemaining: 0, status: 'ready' })
  const view = render(
    <Provider store={openStore()}>
      <LiveDraftLobbyScreen draftFormat="standard" />
    </Provider>,
  )
  view.unmount()
  await pass(20)
  expect(askedEndpoints().at(-1)).toBe(LEAVE)
  expect(NavigationService.navigate).not.toHaveBeenCalled()
})
