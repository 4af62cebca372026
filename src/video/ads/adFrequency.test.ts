/*
 * Plays through four videos per case and compares the answers of `shouldShowAd` with the expected
 * pattern. The count of watched videos and the content-first flag live in storage, so both are
 * reset between cases.
 */
import {
  incrementVideoWatched,
  resetContentFirstShown,
  resetVideosWatched,
  shouldShowAd,
} from './adFrequency'

type Question = Parameters<typeof shouldShowAd>[0]

/** Whether an ad comes before each of the first four videos on a new device. */
const watchFour = async (question: Question) => {
  await resetVideosWatched()
  const ads: boolean[] = []
  for (let video = 0; video < 4; video += 1) {
    // Asks before counting, so the four questions see the counts 0, 1, 2 and 3. With a threshold
    // of 2, the counts 0 and 2 bring an ad.
    ads.push(await shouldShowAd(question))
    await incrementVideoWatched()
  }
  return ads
}

// A flag left over from an earlier case would give the first video an ad in the `contentFirst`
// case.
beforeEach(resetContentFirstShown)

test.each([
  ['every second video has an ad', { adThreshold: 2 }, [true, false, true, false]],
  [
    'the first video in a video player can be without an ad',
    { adThreshold: 1, contentFirst: true },
    [false, true, true, true],
  ],
  ['the first story has no ad', { adThreshold: 3, isStories: true }, [false, false, false, true]],
  ['no frequency means no ads', {}, [false, false, false, false]],
  [
    'when ads are disabled, the ad of the link that opened the app doesn’t come either',
    { adThreshold: 1, disableAds: true, overrideWithSenderFrequency: true },
    [false, false, false, false],
  ],
])('%s', async (_name, question, ads) => {
  expect(await watchFour(question)).toEqual(ads)
})
