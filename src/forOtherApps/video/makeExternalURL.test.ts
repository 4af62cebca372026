/*
 * Checks the JSON for each platform: the shared `DESCRIBED` plus the members that the platform
 * adds.
 */
import { makeExternalURL } from './makeExternalURL'

const FILM = {
  customMetadata: { week: 3, show: 'Recap' },
  durationSecs: 90,
  heartbeatAnalytics: { show: 'Highlights' },
  id: 'f1',
  title: 'Kickoff',
  uploadId: 'u1',
  url: 'https://films.test/kick.m3u8',
}
const DESCRIBED = {
  duration: 90,
  video_format: 'hls',
  url: FILM.url,
  episode_id: 'f1',
  def_title: 'Kickoff',
}

// `FILM` doesn't set `live`, so it counts as a recording. On iOS, `show` from `heartbeatAnalytics`
// replaces the one in `customMetadata`.
test.each([
  ['android', { isClip: true, isVod: true, upload_id: 'u1', videoJson: FILM.customMetadata }],
  [
    'ios',
    { isClip: true, isVOD: '1', upload_id: 'u1', videoJson: { week: 3, show: 'Highlights' } },
  ],
  ['web', { live: false, videoJson: FILM.customMetadata }],
] as const)('the player on %s gets its own form of a stream', (platform, form) => {
  expect(JSON.parse(makeExternalURL(FILM, platform))).toEqual({ ...DESCRIBED, ...form })
})
