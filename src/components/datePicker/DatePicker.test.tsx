/*
 * Checks `DatePicker` against a mocked platform picker: what it shows, what it asks for and when
 * it reports a choice.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { pickDateTime } from '@/platform/system/dateTimePicker'
import { DatePicker } from './DatePicker'

jest.mock('@/platform/system/dateTimePicker')

// Clears calls and answers, as the last test expects no call at all.
beforeEach(() => jest.mocked(pickDateTime).mockReset())

/**
 * Months count from 0, so 8 is September. Five past midnight tests that hour 0 reads as 12 AM.
 */
const KICKOFF = new Date(2026, 8, 10, 0, 5)

test.each([
  ['date', '09/10/2026'],
  ['time', '12:05 AM'],
] as const)(
  'a %s is shown as %s, and choosing another one only calls `valueChanged`',
  async (mode, shown) => {
    const picked = new Date(2026, 8, 11)
    const valueChanged = jest.fn()
    const answer = jest.mocked(pickDateTime).mockResolvedValue(undefined)
    render(<DatePicker mode={mode} selectedValue={KICKOFF} valueChanged={valueChanged} />)
    const field = screen.getByRole('button')

    // The handler awaits the picker, so an async `act` lets it finish before the checks. The
    // answer undefined must report nothing.
    await act(async () => fireEvent.press(field))
    expect(valueChanged).not.toHaveBeenCalled()
    answer.mockResolvedValue(picked)
    await act(async () => fireEvent.press(field))
    expect(pickDateTime).toHaveBeenLastCalledWith({ display: 'spinner', mode, value: KICKOFF })
    expect(valueChanged.mock.calls).toEqual([[picked]])
    // The old value still shows, because the parent hasn't passed a new `selectedValue`.
    expect(screen.getByText(shown)).toBeOnTheScreen()
  },
)

test('a disabled field doesn’t open the picker', () => {
  render(<DatePicker enabled={false} selectedValue={KICKOFF} valueChanged={jest.fn()} />)
  fireEvent.press(screen.getByRole('button'))
  expect(pickDateTime).not.toHaveBeenCalled()
})
