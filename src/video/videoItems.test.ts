/*
 * Checks the two pure helpers of a playlist: the step to a neighbouring video and the address of a
 * video's file. Each table row is one case, with the expected result last.
 */
import { leagueOrigins } from '@/config/environment/hosts'
import { addressOf, neighbourOf } from './videoItems'

// With three videos, back from index 0 gives -1, which is raised to 0 without a loop but wraps to
// (−1 + 3) % 3 = 2 in one.
test.each([
  ['on', { forward: true, index: 0 }, 1],
  ['back', { forward: false, index: 2 }, 1],
  ['back from the first, which begins anew', { forward: false, index: 0 }, 0],
  ['on from the last, which ends it', { forward: true, index: 2 }, null],
  ['on from the last of a loop', { forward: true, index: 2, loop: true }, 0],
  ['back from the first of a loop', { forward: false, index: 0, loop: true }, 2],
])('a playlist goes %s', (_name, step, place) => {
  expect(neighbourOf({ count: 3, ...step })).toBe(place)
})

const { PRODUCTION, STAGING } = leagueOrigins

// The slash and question mark in the id must be escaped, or they would split the path and begin a
// query.
test.each([
  [
    'a media id',
    { mcpID: 'a/b?', url: '/other.webm' },
    false,
    `${PRODUCTION}/videos/files/a%2Fb%3F.webm`,
  ],
  ['a media id of staging', { mcpID: '7' }, true, `${STAGING}/videos/files/7.webm`],
  [
    'a file alone',
    { mcpID: null, url: 'https://qor.example/7.mp4' },
    false,
    'https://qor.example/7.mp4',
  ],
  ['nothing', { title: 'Soon' }, false, ''],
])('a video is found by %s', (_name, video, isStaging, address) => {
  expect(addressOf(video, isStaging)).toBe(address)
})
