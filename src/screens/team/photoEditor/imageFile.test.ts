/*
 * Checks when getImageFile swaps a photo's address for a path: the address must start with
 * "content:" and a path must be known.
 */
import { getImageFile } from './imageFile'

const uri = 'content://media/1'

test.each([
  [
    'a "content:" address is replaced by the file’s path',
    { path: '/storage/1.jpg', uri },
    'file:///storage/1.jpg',
  ],
  ['a "content:" address is kept if there is no path', { uri }, uri],
  ['any other address is kept', { path: '/storage/1.jpg', uri: 'blob:1' }, 'blob:1'],
])('%s', (_name, picked, address) => {
  const file = getImageFile({ fileName: '', type: '', ...picked })
  expect(file).toEqual({ name: 'upload', type: 'jpeg', uri: address })
})
