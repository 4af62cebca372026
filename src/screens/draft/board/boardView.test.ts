/*
 * Builds a small draft by hand and checks the rows that `getBoardRows` makes of it, without a
 * store or a screen. The cases cover the order of cells, their titles, the current place and the
 * marks on the user's picks.
 */
import type { LiveDraftPick } from '@/domain/draft/types'
import { getBoardRows, getCurrentPlace } from './boardView'

const BACKWARDS = { custom: false, linear: false, snake: true }

/** The board of a draft with four teams and three rounds. */
const boardOf = (orderType: keyof typeof BACKWARDS, current: number, next?: number) => {
  const picks: Record<string, LiveDraftPick> = {}
  for (let number = 1; number <= 12; number++) {
    const round = Math.ceil(number / 4)
    const column = (number - 1) % 4
    // Snake turns round 2 around: pick 5 has column 0 and goes to team 4, pick 8 to team 1.
    const team = BACKWARDS[orderType] && round === 2 ? 4 - column : column + 1
    picks[number] = { pickNumber: number, round, teamId: String(team) }
  }
  // Teams 3 and 4 are left out of `teams`, so in custom order their cells fall back on the pick
  // number, as in "2.3 (7)".
  return getBoardRows({
    currentPick: picks[current],
    nextUserPick: next ? picks[next] : undefined,
    orderType,
    picksAway: (next ?? current) - current,
    picks: { ...picks, 1: { pickNumber: 1, playerId: 'a', round: 1, teamId: '1' } },
    players: { a: { playerId: 'a' } },
    rounds: [1, 2, 3],
    teamId: '4',
    teams: {
      1: { displayName: 'Ann', name: 'Atlas', teamId: '1' },
      2: { name: 'Bravo', teamId: '2' },
    },
  })
}

test.each([
  ['snake', ['2.4 (8)', '2.3 (7)', '2.2 (6)', '2.1 (5)'], { column: 3, row: 1 }],
  ['linear', ['2.1 (5)', '2.2 (6)', '2.3 (7)', '2.4 (8)'], { column: 0, row: 1 }],
  ['custom', ['2.1 (Ann)', '2.2 (Bravo)', '2.3 (7)', '2.4 (8)'], { column: 0, row: 1 }],
] as const)('the picks of a %s draft are in the correct columns', (orderType, titles, place) => {
  const rows = boardOf(orderType, 5)
  expect(
    rows[1]?.picks.map((pick) => `${pick.round}.${pick.pickNumber} (${pick.pickAltText})`),
  ).toEqual(titles)
  expect(getCurrentPlace(rows)).toEqual(place)
})

test('the board shows drafted players, the user’s picks, and how far away the next one is', () => {
  const picks = boardOf('snake', 2, 4).flatMap((row) => row.picks)
  expect(picks.filter(({ picksAway }) => picksAway !== undefined)).toMatchObject([
    { pickAltText: '4', picksAway: 2, selected: true },
  ])
  // Team 4 picks once in each round: 4, 5 and 12.
  expect(picks.filter(({ selected }) => selected)).toHaveLength(3)
  expect(picks[0]?.player?.playerId).toBe('a')
})
