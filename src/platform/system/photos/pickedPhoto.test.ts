import { pickedPhoto } from './pickedPhoto'

test('a picture that Android can’t decode is refused', () => {
  const assets = [{ height: -1, uri: 'file:1', width: -1 }]
  expect(() => pickedPhoto({ assets, canceled: false })).toThrow('This photo can’t be opened')
})
