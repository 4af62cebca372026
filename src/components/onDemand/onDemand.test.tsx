/*
 * Runs `onDemand` components through a failed first load, once when a screen is opened and once
 * while reading ahead. Both tests count the calls of `load` to show that a success is kept and a
 * failure isn't.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { ErrorBoundary } from '@/components/errorView/ErrorBoundary'
import { createVuzazadStore } from '@/store/getStore'
import { onDemand, readAhead } from './onDemand'

// Makes the device count as idle at once, so `readAhead` doesn't wait between loaders.
jest.mock('@/platform/system/idle', () => ({ whenIdle: async () => undefined }))

const Trades = ({ week }: { week: number }) => <Text>Trades of week {week}</Text>

test('after a failed load, "Try Again" loads the screen, which then stays loaded', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const load = jest.fn(async () => Trades)
  // Only the first call rejects. Later ones resolve with `Trades`.
  load.mockRejectedValueOnce(new Error('No connection'))
  const TradesOnDemand = onDemand(load)
  const tree = (
    <Provider store={createVuzazadStore()}>
      <ErrorBoundary>
        <TradesOnDemand week={7} />
      </ErrorBoundary>
    </Provider>
  )
  render(tree)
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  // Lets the rejected load settle, so that the error boundary replaces the loading view.
  await act(async () => undefined)
  await act(async () => fireEvent.press(screen.getByLabelText('Try again')))
  expect(screen.getByText('Trades of week 7')).toBeOnTheScreen()

  // A newly mounted screen starts with the component that was kept, so no loading view comes first
  // and `load` stays at two calls.
  render(tree)
  expect(screen.getByText('Trades of week 7')).toBeOnTheScreen()
  expect(load).toHaveBeenCalledTimes(2)
})

test('a preloaded screen opens at once, even if its first preload failed', async () => {
  const load = jest.fn(async () => Trades)
  load.mockRejectedValueOnce(new Error('No connection'))
  const TradesOnDemand = onDemand(load)
  await readAhead()
  // The failed loader is still in the set of unread ones, so this second round calls it again.
  // Success then removes it.
  await readAhead()
  render(<TradesOnDemand week={8} />)
  expect(screen.getByText('Trades of week 8')).toBeOnTheScreen()
  expect(load).toHaveBeenCalledTimes(2)
})
