/*
 * Checks what the slot shows for a viewer's country: ad, picture, blank box or nothing.
 * `BasePresBy` is tested without its focus wrapper, and the mocked banner draws nothing, so an ad
 * is recognised by the call and not by the screen.
 */
import { act, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import type { BannerProps } from '../ads/BannerView'
import { BasePresBy } from './PresBy'

const mockBanner = jest.fn((_props: BannerProps) => null)
// Jest moves this call above the constants, so the factory must not read `mockBanner` at once; the
// wrapper reads it when the banner is drawn.
jest.mock('../ads/BlingBanner', () => ({
  BlingBanner: (props: BannerProps) => mockBanner(props),
}))
beforeEach(() => mockBanner.mockClear())

const domesticConfig = { adUnitId: '/hero' }
const pictures = (country: string) => ({ [country]: { alt: 'Brewery', src: { uri: 'brewery' } } })

test.each<[string, ComponentProps<typeof BasePresBy>, 'ad' | 'picture' | 'blank box' | 'nothing']>([
  ['an American viewer', { country: 'US', domesticConfig }, 'ad'],
  [
    'an American viewer, with a picture for the US',
    { country: 'US', domesticConfig, internationalConfig: pictures('US') },
    'picture',
  ],
  ['a British viewer', { country: 'GB', internationalConfig: pictures('GB') }, 'picture'],
  [
    'a British viewer, with a picture for Germany only',
    { country: 'GB', domesticConfig, internationalConfig: pictures('DE') },
    'blank box',
  ],
  ['an unknown country', { domesticConfig, internationalConfig: pictures('GB') }, 'nothing'],
  ['a country without sponsors', { country: 'GB' }, 'nothing'],
])('the sponsor’s slot for %s', (_name, props, shown) => {
  render(<BasePresBy {...props} />)
  expect(mockBanner).toHaveBeenCalledTimes(shown === 'ad' ? 1 : 0)
  expect(screen.queryAllByLabelText('Brewery')).toHaveLength(shown === 'picture' ? 1 : 0)
  // An ad leaves the tree as empty as nothing does. A blank box is an `Image` without a source, so
  // the tree isn't null.
  expect(screen.toJSON() !== null).toBe(shown === 'picture' || shown === 'blank box')
})

test('after a failed ad, the slot stays empty, even for a new ad', () => {
  jest.useFakeTimers()
  const { rerender } = render(<BasePresBy country="US" domesticConfig={domesticConfig} />)
  mockBanner.mock.lastCall?.[0].onAdFailedToLoad?.()
  // The failure is stored in the next animation frame, which 20 ms of fake time is enough to
  // reach.
  act(() => jest.advanceTimersByTime(20))
  mockBanner.mockClear()
  rerender(<BasePresBy country="US" domesticConfig={{ ...domesticConfig, refreshKey: 2 }} />)
  expect(mockBanner).not.toHaveBeenCalled()
  jest.useRealTimers()
})
