/*
 * Checks which texts the cards draw and in what order, and that a dismissed `PromoTile` stays
 * hidden.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Analytics } from '@/config/analytics/Analytics'
import { syncStorage } from '@/platform/storage/storage'
import { ArticleCard } from './ArticleCard'
import { PromoTile } from './PromoTile'
import { VideoCard } from './VideoCard'

/**
 * Has no time zone, and JavaScript's `Date` reads such a date-time as local time.
 */
const DAY = '2023-09-05T20:00:00'
const PICTURE = 'https://pictures.example/1.png'

// The order follows the layout: a video's time stands on the picture, so "1:05" comes before the
// headline. Without a picture the same 65 seconds leave no text.
test.each<[string, ReactElement, readonly string[]]>([
  [
    'an article',
    <ArticleCard authorName="Ann" date={DAY} key="1" title="News" />,
    ['News', 'Tuesday, Sep 5', ' • By Ann'],
  ],
  [
    'an article without a date',
    <ArticleCard authorName="Ann" key="1" title="News" />,
    ['News', ' • By Ann'],
  ],
  ['an article with an invalid date', <ArticleCard date="soon" key="1" title="News" />, ['News']],
  [
    'a video',
    <VideoCard date={DAY} imageUrl={PICTURE} key="1" runTimeSecs={65} title="Film" />,
    ['1:05', 'Film', 'Tuesday, Sep 5'],
  ],
  ['a video of unknown length', <VideoCard imageUrl={PICTURE} key="1" title="Film" />, ['Film']],
  ['a video without a picture', <VideoCard key="1" runTimeSecs={65} title="Film" />, ['Film']],
])('the texts of %s', (_name, card, texts) => {
  render(card)
  // The pattern matches any text with at least one character. Comparing `children` keeps the exact
  // string, including the space that starts " • By Ann".
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts)
})

const isShown = () => screen.queryByTestId('promoTile') !== null

test('a dismissed promotion stays away, and the dismissal is tracked once', () => {
  const trackAction = jest.spyOn(Analytics.shared, 'trackAction').mockReturnValue()
  const closeTrackingParams = { linkModule: 'Offer', linkName: 'Close', linkType: 'Button' }
  const tile = <PromoTile closeTrackingParams={closeTrackingParams} storageKey="offer" />
  // A stored value other than the dismissal must not hide the tile.
  syncStorage.setItem('offer', 'seen')
  const { unmount } = render(tile)
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }))
  expect(isShown()).toBe(false)
  // Rendering again after the unmount creates new state, so the second check can pass only through
  // the storage.
  unmount()
  render(tile)
  expect(isShown()).toBe(false)
  // One inner array means one call, although the tile was mounted twice.
  expect(trackAction.mock.calls).toEqual([[closeTrackingParams]])
})

test('a promotion without a storage key never shows', () => {
  render(<PromoTile description="Win" />)
  expect(isShown()).toBe(false)
})
