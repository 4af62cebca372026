/*
 * Renders the picture component and checks the address it asks for, its accessibility role and its
 * retry after a lost network. The hosts and the connection are mocked, and a point counts as two
 * pixels, so the expected addresses follow from the sizes in each test. `ordered` builds such an
 * address, and `shownUri` reads the one on screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { PixelRatio } from 'react-native'
import { onConnectionChange } from '@/platform/network/connectivity'
import { Image } from './Image'

jest.mock('@/config/environment/hosts', () => ({ cdnDomain: 'https://composer.test' }))
jest.mock('@/platform/network/connectivity', () => ({ onConnectionChange: jest.fn() }))
jest.spyOn(PixelRatio, 'getPixelSizeForLayoutSize').mockImplementation((points) => points * 2)

const PHOTO = 'https://photos.test/a.png'
const ordered = (options: string) => `https://composer.test/image/fetch/${options}/${PHOTO}`
const shownUri = () => screen.getByTestId('photo').props.source.uri

test('a picture whose style has no size in points is requested once its box is measured', () => {
  render(<Image source={PHOTO} style={{ width: '100%' }} testID="photo" />)
  expect(screen.queryByTestId('photo')).toBeNull()
  // The measured 49.6 points round to 50 and double to `h_100`. The width of 100 becomes `w_200`.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height: 49.6, width: 100 } } })
  expect(shownUri()).toBe(ordered('q_60,h_100,w_200,c_fill'))
})

test('a new size in the style replaces the old one', () => {
  render(<Image source={PHOTO} style={{ height: 10, width: 20 }} testID="photo" />)
  expect(shownUri()).toBe(ordered('q_60,h_20,w_40,c_fill'))
  // The new style has no height, so the old height must go as well and just `w_60` remains.
  screen.rerender(<Image source={PHOTO} style={{ width: 30 }} testID="photo" />)
  expect(shownUri()).toBe(ordered('q_60,w_60,c_fill'))
})

test('only a picture with a label has a role', () => {
  render(<Image accessibilityLabel="Mascot" source={7} />)
  expect(screen.getByRole('image', { name: 'Mascot' })).toBeTruthy()
  screen.rerender(<Image alt="Stadium" source={7} />)
  expect(screen.getByRole('image', { name: 'Stadium' })).toBeTruthy()
  screen.rerender(<Image source={7} />)
  expect(screen.queryByRole('image')).toBeNull()
})

test('a picture that failed is requested again only when a lost network has returned', () => {
  const listeners = new Set<Parameters<typeof onConnectionChange>[0]>()
  // `act` is needed because a listener can set state. The copied list keeps the round the same
  // while listeners remove themselves.
  const tell = (isConnected: boolean) =>
    act(() => {
      for (const listener of [...listeners]) listener({ isConnected, type: '' })
    })
  jest.mocked(onConnectionChange).mockImplementation((listener) => {
    listeners.add(listener)
    // Reports the current state as soon as someone subscribes. This first `true` must not count as
    // a return of the network.
    listener({ isConnected: true, type: '' })
    return () => void listeners.delete(listener)
  })
  render(<Image source={PHOTO} style={{ width: 30 }} testID="photo" />)
  const first = screen.getByTestId('photo')
  fireEvent(first, 'error')
  tell(true)
  tell(false)
  expect(screen.getByTestId('photo')).toBe(first)
  tell(true)
  // A retry changes the `key`, so React mounts a new element although the address is the same.
  expect(screen.getByTestId('photo')).not.toBe(first)
  expect(listeners.size).toBe(0)
})
