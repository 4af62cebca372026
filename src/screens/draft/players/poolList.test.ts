/*
 * Checks the order and the selection of the pool with four small players. Their ids are joined
 * into one string, so '2134' means that player 2 comes first and player 4 last. Object keys that
 * look like whole numbers are listed in ascending order, so the pool's own order here is 1, 2, 3,
 * 4.
 */
import type { DraftPlayers } from '@/domain/draft/types'
import { ALL_POSITIONS, filterPool, sortPool } from './poolList'

const seasons = { previousSeason: '2025', projectedStatSeason: '2026' }

/**
 * The years must match `seasons`: projections are looked up in the coming season and played
 * statistics in the previous one.
 */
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

// By projected points, 300 leads, the two players with 90.5 keep their order, and the player
// without data counts as 0. In column 54, a 0 counts as no figure, so 9 and 21 come before players
// 1 and 4. In the last case player 2 has a rank of 1 but also a `pickId`, which leaves only player
// 3 with a rank.
test.each([
  ['projected points, with equal players in the pool’s order', 'projectedPts', '2134'],
  ['points allowed, the fewest first and players without any last', '54', '3214'],
  ['adaptive rank, which drafted players don’t have', 'valueBasedRank', '3124'],
])('the pool sorts by %s', (_name, statId, order) => {
  expect(idsOf(sortPool(players, statId, seasons))).toBe(order)
})

// The two sources disagree on purpose: sorting by `draftStats` would give '12'.
test('both rank columns sort by the player’s `rank`, which follows the league’s own rules', () => {
  const ranked = (playerId: string, rank: number, draftRank: number) => ({
    draftStats: { season: { 2026: { draftRank } } },
    playerId,
    rank,
  })
  // `draftStats` has the ranks for the usual kind of league.
  const pool = { 1: ranked('1', 2, 1), 2: ranked('2', 1, 9) }
  expect(idsOf(sortPool(pool, 'rank', seasons))).toBe('21')
  expect(idsOf(sortPool(pool, 'draftRank', seasons))).toBe('21')
})

const everybody = { name: '', position: ALL_POSITIONS }
const hidden = { nominatedPlayerId: undefined, showsDrafted: false }

// Player 2 has a `pickId`, so only `showsDrafted` lists him. Player 4 has no name and still passes
// an empty search. 'QUI ' finds Quick and Quinn despite its capitals and the space at its end.
test.each([
  ['players who can still be drafted', everybody, hidden, '134'],
  ['drafted players too, if wanted', everybody, { ...hidden, showsDrafted: true }, '1234'],
  ['no player who is up for auction', everybody, { ...hidden, nominatedPlayerId: '1' }, '34'],
  ['players by part of their name', { ...everybody, name: 'QUI ' }, hidden, '13'],
  ['players by their short name', { ...everybody, name: 'c. quinn' }, hidden, '3'],
  ['players by position', { name: 'qui', position: 'RB' }, hidden, '3'],
])('the pool lists %s', (_name, filters, shown, ids) => {
  expect(idsOf(filterPool(Object.values(players), filters, shown))).toBe(ids)
})
