import * as disk from '@react-native-async-storage/async-storage'
import { syncStorage, textStorage } from './storage'

test('texts that must be at hand at once are back after a restart', async () => {
  syncStorage.setItem('guid', 'abc')
  syncStorage.setItem('gone', 'x')
  syncStorage.removeItem('gone')
  await textStorage.getItem('anything')

  jest.resetModules()
  jest.doMock('@react-native-async-storage/async-storage', () => disk)
  const restarted: typeof import('./storage') = require('./storage')
  await restarted.loadStorage()
  expect(restarted.syncStorage.getItem('guid')).toBe('abc')
  expect(restarted.syncStorage.getItem('gone')).toBeNull()
})
