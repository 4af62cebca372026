/*
 * Feeds pairs of statuses to `readStatus` and compares the events, order included.
 */
import { statusOf } from '@/testing/video/fakeCaster'
import { readStatus } from './castEvents'

/**
 * `Paused` together with `isAdPlaying` is how an ad is recognised, so this status must not yield
 * `paused`.
 */
const ad = statusOf('Paused', { isAdPlaying: true })
const spanish = { identifier: '1', languageCode: 'es' }
const captioned = statusOf('Playing', { availableTracks: [spanish], currentTrack: spanish })

test.each([
  ['the start of the video', statusOf('Loading'), statusOf('Buffering'), ['loaded']],
  [
    'a video that was already paused',
    statusOf('Loading'),
    statusOf('Paused'),
    ['loaded', 'paused'],
  ],
  ['an ad before the video', statusOf('Loading'), ad, ['loaded', 'adStarted']],
  ['the end of an ad', ad, statusOf('Playing'), ['adEnded', 'playhead']],
  ['a pause', statusOf('Playing'), statusOf('Paused'), ['paused']],
  ['the end of a pause', statusOf('Paused'), statusOf('Playing'), ['resumed', 'playhead']],
  ['a stop during an ad', ad, statusOf('Stopped'), ['stopped']],
  ['captions', statusOf('Playing'), captioned, ['captionsFound', 'captionsShown', 'playhead']],
  ['nothing after the end of the video', statusOf('Ended'), statusOf('Playing'), []],
  ['nothing while the receiver is idle', statusOf('Playing'), statusOf('Idle'), []],
])('the player in the app learns of %s', (_name, before, now, events) => {
  // With `false`, captions aren't known yet: `captioned` therefore gives `captionsFound`, then
  // `captionsShown` for its new track, then `playhead` for playing on.
  expect(readStatus(before, now, false)).toEqual(events)
})
