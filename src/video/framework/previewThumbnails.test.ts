/*
 * Checks which sheet and which place on it belong to a time in the video, and that times outside
 * the video have no picture. The sheets are built by the real `getPrimaryPreviewMatrices`, so the
 * tests also cover their addresses, including the dropped query.
 */
import { getPrimaryPreviewMatrices, getPrimaryThumbnailData } from './previewThumbnails'

const previews = { n: 30, thp: 90, twp: 160, url: 'https://pictures.test/film?token=1' }
const previewMatrices = { matrices: getPrimaryPreviewMatrices(previews), previews }

// 30 pictures over 300 seconds give one per 10 seconds. Time 265 is picture 26, the second on
// sheet M1; `x` counts downwards and `y` to the right, hence 0 and 160.
test.each([
  ['the first picture', 0, 'M0', { x: 0, y: 0 }],
  ['a picture in the second row', 62, 'M0', { x: 90, y: 160 }],
  ['a picture on the next sheet', 265, 'M1', { x: 0, y: 160 }],
])('%s is found', (_name, previewTime, sheet, place) => {
  const found = getPrimaryThumbnailData({ duration: 300, previewMatrices, previewTime })
  expect(found?.previewMatrix.url).toBe(`https://pictures.test/film-${sheet}.jpg`)
  expect(found?.previewLayout).toEqual({ height: 90, width: 160, ...place })
})

test.each([
  ['before the start', 300, -1],
  ['after the end', 300, 301],
  ['of a video without a length', 0, 0],
])('there is no preview picture %s', (_name, duration, previewTime) => {
  expect(getPrimaryThumbnailData({ duration, previewMatrices, previewTime })).toBeUndefined()
})
