/*
 * Runs `getMatchupStats` on small weeks of figures to pin down which groups of the card appear, in
 * which order, and what their cells read.
 */
import { getMatchupStats } from './matchupCard'

const week = { position: 'QB', scoringConfig: undefined, weekAdvancedStats: { targets: '1' } }

const titlesAndStats = (groups: ReturnType<typeof getMatchupStats>) =>
  groups.map(({ title, stats }) => [title, ...stats.map((cell) => `${cell.title} ${cell.stat}`)])

test('the card shows all default figures, and others only if the player scored with them', () => {
  // Attempts are absent, so the pair reads 20/0, and the empty text under 28 counts as no figure.
  const weekStats = { 3: '20', 5: '310', 9: 1, 27: '12', 28: '' }
  expect(titlesAndStats(getMatchupStats({ ...week, weekStats }))).toEqual([
    ['Passing', 'CMP/ATT 20/0', 'PASS YDS 310', 'PASS TD -', 'INT -', 'SACKS -'],
    ['Rushing', 'ATT -', 'RUSH YDS -', 'RUSH TD -', 'FUM -', 'FUM LST -'],
    ['Receiving', 'TGT 1'],
    ['Misc', 'RET YDS 12'],
    ['Bonus', '300-399 PASS YDS 1'],
  ])
  // Receiving goes because `targets` has no rule here, and Misc because both numbers of its rule
  // are 0.
  const stats = { 9: { points: 3, yardsPerPoint: 0 }, 27: { points: 0, yardsPerPoint: 0 } }
  const scored = getMatchupStats({ ...week, scoringConfig: { stats }, weekStats })
  expect(scored.map(({ title }) => title)).toEqual(['Passing', 'Rushing', 'Bonus'])
})

test('passes of a receiver only show if there were any', () => {
  const titles = (weekStats: object) =>
    getMatchupStats({ ...week, position: 'TE', weekStats: { ...weekStats } }).map(
      ({ title }) => title,
    )
  // Even an empty week shows the default groups.
  expect(titles({})).toEqual(['Receiving', 'Rushing'])
  expect(titles({ 2: '1' })).toEqual(['Receiving', 'Rushing', 'Passing'])
})
