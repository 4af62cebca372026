import { act, fireEvent, screen } from '@testing-library/react-native'

// Every test in a file that imports these steps runs on fake timers.
beforeEach(() => jest.useFakeTimers())

export const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

/** Waits for replies and short animations. Two taps this far apart don't count as a double tap. */
export const settle = () => pass(1000)

export const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }))
  await settle()
}
