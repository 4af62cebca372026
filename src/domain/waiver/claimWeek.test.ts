import { getClaimWeek } from './claimWeek'

const gameOn = (gameDateAndTime: string) => ({ gameDateAndTime })
const qorState = {
  qorGames: { thursday: gameOn('2025-10-09T20:15:00'), monday: gameOn('2025-10-13T20:15:00') },
  qorSchedule: { 2025: { 6: ['thursday', 'monday'] } },
}

test.each([
  ['on the morning before the games', '2025-10-07', 6, 6],
  ['after them', '2025-10-14', 6, 7],
  ['when nobody knows the games', '2025-10-14', 5, 5],
])('a claim that is decided %s', (_name, waiverEndDate, week, expected) =>
  expect(getClaimWeek({ qorState, season: '2025', waiverEndDate, week })).toBe(expected),
)
