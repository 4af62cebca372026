/*
 * Runs the shared draft clock on fake timers and follows the displayed seconds through a start, a
 * pause and a resume.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { getInitialDraftState } from '@/domain/draft/draftSlice'
import { draftTimer } from '@/screens/draft/room/draftTimer'
import { DraftTimer, DraftTimerConsumer } from './DraftTimerContext'

jest.useFakeTimers()
// The timer belongs to a module, not to the rendered tree, so it has to be stopped separately.
afterEach(draftTimer.stop)

test('the clock goes below zero, stops while it is paused, and then catches up', () => {
  let clock: Pick<typeof draftTimer, 'pauseTimer'> | undefined
  render(
    <DraftTimer>
      <DraftTimerConsumer>
        {(shared) => {
          clock = shared
          return <Text>{shared.seconds}</Text>
        }}
      </DraftTimerConsumer>
    </DraftTimer>,
  )
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))
  screen.getByText('0')
  // The pick ends 92 000 - 90 000 ms from the current time, so the clock starts at 2.
  const times = { currentPickTime: 92_000, currentTime: 90_000, currentTimestamp: new Date() }
  act(() => draftTimer.resetTimer({ ...getInitialDraftState(), ...times }))
  screen.getByText('2')
  pass(3)
  screen.getByText('-1')
  act(() => clock?.pauseTimer(true))
  pass(5)
  screen.getByText('-1')
  act(() => clock?.pauseTimer(false))
  pass(1)
  // The 5 s of the pause count after all: 2 - (3 + 5 + 1) = -7.
  screen.getByText('-7')
})
