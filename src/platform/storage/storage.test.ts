/*
 * Tests what `syncStorage` keeps after a restart and after `clear`, in the app and in a browser. A
 * restart is played by loading the module anew over the same disk.
 */
import * as disk from '@react-native-async-storage/async-storage'
import { syncStorage, textStorage } from './storage'

test('`syncStorage` has its texts again after a restart', async () => {
  syncStorage.setItem('guid', 'abc')
  syncStorage.setItem('gone', 'x')
  syncStorage.removeItem('gone')
  // `syncStorage` doesn't wait for its writes, so this awaited call gives them time to reach the
  // disk.
  await textStorage.getItem('anything')

  jest.resetModules()
  jest.doMock('@react-native-async-storage/async-storage', () => disk)
  const restarted: typeof import('./storage') = require('./storage')
  await restarted.loadStorage()
  expect(restarted.syncStorage.getItem('guid')).toBe('abc')
  expect(restarted.syncStorage.getItem('gone')).toBeNull()
})

test('`syncStorage.clear` deletes the app’s texts, but not those of outside services', () => {
  syncStorage.setItem('guid', 'abc')
  syncStorage.setItem('qor.push.device', 'known')
  syncStorage.clear()
  expect([syncStorage.getItem('guid'), syncStorage.getItem('qor.push.device')]).toEqual([
    null,
    'known',
  ])
})

test('in a browser, `syncStorage.clear` keeps the session and the tokens', async () => {
  const page = new Map([['root', 'Robin']])
  const localStorage = {
    getItem: (key: string) => page.get(key) ?? null,
    setItem: (key: string, text: string) => void page.set(key, text),
    removeItem: (key: string) => void page.delete(key),
  }
  // `storage.web` looks up `window.localStorage` at each access, so a replaced `window` is enough.
  const window = jest.replaceProperty(globalThis, 'window', { localStorage } as never)
  const web: typeof import('./storage') = require('./storage.web')
  web.syncStorage.setItem('guid', 'abc')
  web.syncStorage.setItem('ftux-trade', 'hide')
  await web.textStorage.setItem('token', 'young')
  web.syncStorage.clear()
  // "root" and "token" weren't written through `syncStorage`, so its list of keys lacks them and
  // `clear` passes them by.
  expect([...page.keys()].filter((key) => key !== 'qor.syncKeys')).toEqual(['root', 'token'])
  window.restore()
})
