import { getImageFile } from './imageFile'

const uri = 'content://media/1'

test.each([
  ['a file behind a "content:" address', { path: '/storage/1.jpg', uri }, 'file:///storage/1.jpg'],
  ['one that lies nobody knows where', { uri }, uri],
  ['a file with an address of its own', { path: '/storage/1.jpg', uri: 'blob:1' }, 'blob:1'],
])('%s', (_name, picked, address) => {
  const file = getImageFile({ fileName: '', type: '', ...picked })
  expect(file).toEqual({ name: 'upload', type: 'jpeg', uri: address })
})
