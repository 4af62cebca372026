/*
 * Runs the waiting room against a fake server and checks what the user sees, which requests are
 * sent and when the draft opens. Each test sets the server's answer, mounts the screen and lets
 * time pass, so the polling in waitForDraft runs as it does in use.
 */
import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { attribution } from '@/platform/services/attribution'
import { keepAwake } from '@/platform/system/keepAwake'
import { askedEndpoints, backend, openStore } from '@/testing/fakeBackend'
import { pass } from '@/testing/steps'
import { SECOND } from '@/util/durations'
import { LiveDraftLobbyScreen } from './LiveDraftLobbyScreen'

jest.mock('@/navigation/NavigationService')
jest.mock('@/platform/system/keepAwake')

const QUEUE = 'game/joinlivedraftlobbyqueue'
const LEAVE = 'game/leavelivedraftlobbyqueue'

beforeEach(() => jest.clearAllMocks())

/**
 * Sets the answer for the queue requests that follow, where 503 makes them fail. Leaving the queue
 * works in either case.
 */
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

test('the draft opens once its league is ready, even if an earlier request failed', async () => {
  const tell = jest.spyOn(attribution, 'sendEventWithPayload')
  answer({ numOpenSlotsRemaining: 7, status: 'waiting' })
  const { unmount } = await enter()
  // 10 teams less 7 open places makes 3.
  expect(screen.getByText('3 of 10 teams are filled')).toBeOnTheScreen()

  answer(503)
  // waitForDraft pauses for 10 seconds after an answer, so each such step lets the next request go
  // out.
  await pass(10 * SECOND)
  expect(screen.getByText(/Reconnecting/)).toBeOnTheScreen()

  answer({ numOpenSlotsRemaining: 0, status: 'waiting' })
  await pass(10 * SECOND)
  expect(screen.getByText('Creating league, please wait up to 1 minute')).toBeOnTheScreen()
  expect(screen.queryByText(/Reconnecting/)).toBeNull()
  // A full league isn't enough: without the status 'ready', its draft can't be opened yet.
  expect(NavigationService.navigate).not.toHaveBeenCalled()

  answer({ leagueId: '9001', numOpenSlotsRemaining: 0, status: 'ready' })
  await pass(10 * SECOND)
  expect(NavigationService.navigate).toHaveBeenCalledWith('draft-client-navigator', {
    leagueId: '9001',
  })
  // The join is reported once, when the league is ready, and not for each answer.
  expect(tell.mock.calls).toEqual([['Join public league', {}]])
  unmount()
  await pass(20 * SECOND)
  // Two more pauses pass after the unmount, yet the request to leave is still the last one, so the
  // polling has stopped.
  expect(askedEndpoints().slice(-2)).toEqual([QUEUE, LEAVE])
})

test('the display stays on while the user waits', async () => {
  // keepAwake returns the function that lets the display sleep again, and the screen must call it
  // when it goes.
  const letSleep = jest.fn()
  jest.mocked(keepAwake).mockReturnValue(letSleep)
  answer({ numOpenSlotsRemaining: 7, status: 'waiting' })
  const { unmount } = await enter()
  // Several answers arrive in this minute, and none of them may ask for the display again or
  // release it.
  await pass(60 * SECOND)
  expect(keepAwake).toHaveBeenCalledTimes(1)
  expect(letSleep).not.toHaveBeenCalled()
  unmount()
  expect(letSleep).toHaveBeenCalledTimes(1)
})

test('a user who leaves at once is removed from the queue, and no draft opens', async () => {
  answer({ leagueId: '9001', numOpenSlotsRemaining: 0, status: 'ready' })
  const view = render(
    <Provider store={openStore()}>
      <LiveDraftLobbyScreen draftFormat="standard" />
    </Provider>,
  )
  // There is no wait before this, unlike in `enter`, so the screen is gone before an answer has
  // been handled. Even 'ready' must then open nothing.
  view.unmount()
  await pass(20 * SECOND)
  expect(askedEndpoints().at(-1)).toBe(LEAVE)
  expect(NavigationService.navigate).not.toHaveBeenCalled()
})
