import type { DraftPlayers } from '@/domain/draft/types'
import { ALL_POSITIONS, filterPool, sortPool } from './poolList'

const seasons = { previousSeason: '2025', projectedStatSeason: '2026' }

const figures = (projected: object, played: object) => ({
  projectedStats: { season: { 2026: { ...projected } } },
  stats: { season: { 2025: { ...played } } },
})

const players: DraftPlayers = {
  1: { playerId: '1', name: 'Abel Quick', position: 'QB', ...figures({ pts: '90.5' }, { 54: 0 }) },
  2: {
    playerId: '2',
    name: 'Ben Slow',
    pickId: 1,
    position: 'RB',
    ...figures({ pts: 300, valueBasedRank: 1 }, { 54: 21 }),
  },
  3: {
    playerId: '3',
    firstName: 'Cal',
    lastName: 'Quinn',
    name: 'Cal Quinn',
    position: 'RB',
    ...figures({ pts: '90.5', valueBasedRank: 2 }, { 54: 9 }),
  },
  // A player without any data.
  4: { playerId: '4' },
}

const idsOf = (found: readonly { readonly playerId: string }[]) =>
  found.map(({ playerId }) => playerId).join('')

test.each([
  ['the most points first, equals as they come', 'projectedPts', '2134'],
  ['the fewest points allowed first, nobody’s last', '54', '3214'],
  ['an adaptive rank ends with the pick', 'valueBasedRank', '3124'],
])('%s', (_name, statId, order) => {
  expect(idsOf(sortPool(players, statId, seasons))).toBe(order)
})

test('the first list follows the column of ranks, which are the draft’s own', () => {
  const ranked = (playerId: string, rank: number, draftRank: number) => ({
    draftStats: { season: { 2026: { draftRank } } },
    playerId,
    rank,
  })
  // In a small league they differ from those of most leagues.
  const pool = { 1: ranked('1', 2, 1), 2: ranked('2', 1, 9) }
  expect(idsOf(sortPool(pool, 'rank', seasons))).toBe('21')
  expect(idsOf(sortPool(pool, 'draftRank', seasons))).toBe('21')
})

const everybody = { name: '', position: ALL_POSITIONS }
const hidden = { nominatedPlayerId: undefined, showsDrafted: false }

test.each([
  ['whoever is left', everybody, hidden, '134'],
  ['the drafted as well', everybody, { ...hidden, showsDrafted: true }, '1234'],
  ['nobody who is for sale', everybody, { ...hidden, nominatedPlayerId: '1' }, '34'],
  ['a part of the name', { ...everybody, name: 'QUI ' }, hidden, '13'],
  ['a name as the list writes it', { ...everybody, name: 'c. quinn' }, hidden, '3'],
  ['a position', { name: 'qui', position: 'RB' }, hidden, '3'],
])('the pool lists %s', (_name, filters, shown, ids) => {
  expect(idsOf(filterPool(Object.values(players), filters, shown))).toBe(ids)
})
