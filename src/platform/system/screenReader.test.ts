/** @jest-environment jsdom */
import { announce } from './screenReader.web'

// The text appears 100 ms after the call and leaves 10,000 ms later, so it is there at 1,000 ms
// and gone at 31,000 ms.
test('in a browser, a text for screen readers leaves the page once it has been read', () => {
  jest.useFakeTimers()
  const said = () => [...document.querySelectorAll('[aria-live] p')].map((text) => text.textContent)
  announce('You are on autopick.')
  announce('3 players found')
  jest.advanceTimersByTime(1000)
  expect(said()).toEqual(['You are on autopick.', '3 players found'])
  jest.advanceTimersByTime(30_000)
  expect(said()).toEqual([])
})
