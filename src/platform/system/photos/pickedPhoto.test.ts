/*
 * Checks that `pickedPhoto` throws for files it can't use: one by its size of -1, the other by its
 * type, although its size is valid.
 */
import { pickedPhoto } from './pickedPhoto'

test.each([
  ['a picture that Android can’t decode', { height: -1, uri: 'file:1', width: -1 }],
  ['a video', { height: 720, type: 'video', uri: 'blob:1', width: 1280 } as const],
])('%s is refused', (_name, file) => {
  expect(() => pickedPhoto({ assets: [file], canceled: false })).toThrow(
    'This photo can’t be opened',
  )
})
