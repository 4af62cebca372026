import { readStatus } from './castEvents'
import { statusOf } from './fakeCaster'

const ad = statusOf('Paused', { isAdPlaying: true })
const spanish = { identifier: '1', languageCode: 'es' }
const captioned = statusOf('Playing', { availableTracks: [spanish], currentTrack: spanish })

test.each([
  ['the first picture', statusOf('Loading'), statusOf('Buffering'), ['loaded']],
  ['an ad before it', statusOf('Loading'), ad, ['loaded', 'adStarted']],
  ['the end of an ad', ad, statusOf('Playing'), ['adEnded', 'playhead']],
  ['a pause', statusOf('Playing'), statusOf('Paused'), ['paused']],
  ['its end', statusOf('Paused'), statusOf('Playing'), ['resumed', 'playhead']],
  ['a viewer who turns the television off', ad, statusOf('Stopped'), ['stopped']],
  ['captions', statusOf('Playing'), captioned, ['captionsFound', 'captionsShown', 'playhead']],
  ['what comes after the end', statusOf('Ended'), statusOf('Playing'), []],
  ['a receiver that is gone for a moment', statusOf('Playing'), statusOf('Idle'), []],
])('%s', (_name, before, now, events) => {
  expect(readStatus(before, now, false)).toEqual(events)
})
