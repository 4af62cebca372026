import { syncStorage } from '@/platform/storage/storage'
import { _setGUID, getGUID } from './cachedGuid'
import { getGUID as getStoredGUID } from './guid'

test('the cached device id stays until a restart, even if a new one is stored', () => {
  const guid = getGUID()
  expect(guid).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/)
  expect(getStoredGUID()).toBe(guid)

  syncStorage.setItem('other', 'another device')
  _setGUID('a new id')
  _setGUID('')
  expect([getGUID(), getGUID('other'), getStoredGUID()]).toEqual([guid, guid, 'a new id'])
})
