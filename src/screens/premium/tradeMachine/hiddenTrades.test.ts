/*
 * Checks that hidden trades are kept per team and week, and that unusable entries are removed.
 */
import { syncStorage } from '@/platform/storage/storage'
import { readHiddenTrades, saveHiddenTrades } from './hiddenTrades'

const id = { leagueId: '7', season: '2025', teamId: '1', userId: '1', week: 5 }
/**
 * Spelled out, so that the tests can reach the stored entry directly.
 */
const key = 'trademachine-7-1'

test('hidden trades stay hidden until the week ends', () => {
  saveHiddenTrades(id, new Set(['a', 'b']))
  expect([...readHiddenTrades(id)]).toEqual(['a', 'b'])
  expect([...readHiddenTrades({ ...id, teamId: '2' })]).toEqual([])
  expect([...readHiddenTrades({ ...id, week: 6 })]).toEqual([])
  // Reading for week 6 has deleted the entry, so week 5 finds nothing either.
  expect([...readHiddenTrades(id)]).toEqual([])
})

// The last case has its week as text, which doesn't equal the number 5.
test.each(['null', '[]', '{"season":"2025"', '{"season":"2025","week":"5","trades":["a"]}'])(
  'an invalid entry is deleted: %s',
  (text) => {
    syncStorage.setItem(key, text)
    expect([...readHiddenTrades(id)]).toEqual([])
    expect(syncStorage.getItem(key)).toBeNull()
  },
)
