import { getImageFile } from './imageFile'

const uri = 'content://media/1'

test.each([
  ['a "content:" address with a path', { path: '/storage/1.jpg', uri }, 'file:///storage/1.jpg'],
  ['a "content:" address without a path', { uri }, uri],
  ['any other address', { path: '/storage/1.jpg', uri: 'blob:1' }, 'blob:1'],
])('the file for a picture with %s', (_name, picked, address) => {
  const file = getImageFile({ fileName: '', type: '', ...picked })
  expect(file).toEqual({ name: 'upload', type: 'jpeg', uri: address })
})
