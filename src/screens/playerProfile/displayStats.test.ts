/*
 * Checks which figures a profile's header shows, and in which form, during a season, before it and
 * without a previous one.
 */
import { getDisplayStats } from './displayStats'

/**
 * Some figures are numbers and others text, as with the ranks 3 and '12'. The 0 for
 * `percentStarted` is the case that must end up as a dash.
 */
const player = {
  byeWeek: '9',
  position: 'rb',
  ranks: { season: { 2024: { rank: 7 }, 2025: { projectedRank: 3, rank: '12' } } },
  researchStats: {
    season: { 2025: { averageDraftPosition: 4.5 } },
    week: { 2025: { 5: { percentRostered: 98, percentStarted: 0 } } },
  },
  stats: { season: { 2024: { pts: 201.4 }, 2025: { averagePts: 14.2 } } },
}

test.each([
  ['during the season', true, '2024', 'BYE WK 9, AVG PTS 14.20, RB RNK 12, ROST % 98.0, START % -'],
  [
    'before the season',
    false,
    '2024',
    'BYE WK 9, ADP 4.50, PROJ RNK 3, 2024 RNK 7, 2024 PTS 201.40',
  ],
  [
    'without a previous season',
    false,
    undefined,
    'BYE WK 9, ADP 4.50, PROJ RNK 3, SEASON RNK -, SEASON PTS -',
  ],
])('the figures in the header %s', (_name, seasonStarted, previousSeason, expected) => {
  const shown = getDisplayStats({
    currentSeason: '2025',
    currentWeek: 5,
    player,
    previousSeason,
    seasonStarted,
  })
  // Joining titles and values into one text also checks their order.
  expect(shown.map(({ stat, title }) => `${title} ${stat}`).join(', ')).toBe(expected)
})
