/*
 * Checks the record line for counts given as numbers or strings, with ties and without a standing.
 */
import { recordLine } from './recordLine'

test.each([
  [{ losses: 3, rank: 2, ties: 0, wins: 7 }, '7-3 (#2)'],
  [{ losses: '3', rank: 2, ties: '0', wins: '7' }, '7-3 (#2)'],
  [{ losses: 3, rank: 2, ties: 1, wins: 7 }, '7-3-1 (#2)'],
  [undefined, '0-0'],
])('%j reads "%s"', (standing, line) => expect(recordLine(standing)).toBe(line))
