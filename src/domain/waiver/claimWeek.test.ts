/*
 * Checks in which week a claimed player joins the team, by comparing the time of the decision with
 * the week's last kickoff.
 */
import { getClaimWeek } from './claimWeek'

const gameOn = (gameDateAndTime: string) => ({ gameDateAndTime })
const qorState = {
  qorGames: { thursday: gameOn('2025-10-09T20:15:00'), monday: gameOn('2025-10-13T20:15:00') },
  qorSchedule: { 2025: { 6: ['thursday', 'monday'] } },
}

// Months count from 0, so 9 is October. October 12, 23:15, plus a day is after Monday's kickoff at
// 20:15.
test.each([
  ['decided before the games takes effect this week', '2025-10-07', 6, 6],
  ['decided after the games takes effect next week', '2025-10-14', 6, 7],
  [
    'decided in the night after the last game takes effect next week',
    new Date(2025, 9, 12, 23, 15).toISOString(),
    6,
    7,
  ],
  ['takes effect this week if no games have loaded', '2025-10-14', 5, 5],
])('a claim %s', (_name, waiverEndDate, week, expected) =>
  expect(getClaimWeek({ qorState, season: '2025', waiverEndDate, week })).toBe(expected),
)
