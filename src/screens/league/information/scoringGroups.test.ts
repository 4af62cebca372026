/*
 * Checks that scoring values are grouped under the right titles, and that statistics without a
 * place in the league drop out.
 */
import { sampleSettings } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import type { Rule } from './RuleSection'
import { reduceScoringSettingsForDisplay } from './scoringGroups'

beforeAll(speakEnglish)

/**
 * Rows become an object, so the comparison ignores their order within a group; the order of the
 * groups still counts.
 */
const rowsOf = (rules: readonly Rule[]) =>
  Object.fromEntries(rules.map(({ title, value }) => [title, value]))

const stat = (name: string, positionCategory: string, more: object = {}) => ({
  abbr: '',
  groupName: undefined,
  id: '',
  isBonus: false,
  name,
  positionCategory,
  scoringType: 'points',
  shortName: '',
  ...more,
})
/**
 * Category D is missing here on purpose of the test data's statistic 70, which is the one that
 * uses it.
 */
const config = {
  positionCategories: {
    DT: { name: 'Defensive Team', positionCategory: 'DT' },
    O: { name: 'Offense', positionCategory: 'O' },
  },
  rosterSlots: {},
  stats: {
    5: stat('Passing Yards', 'O', { groupName: 'Passing', scoringType: 'yards_per_point' }),
    6: stat('Passing Touchdowns', 'O', { groupName: 'Passing' }),
    45: stat('Sacks', 'DT'),
    70: stat('Tackles', 'D'),
  },
}

// Statistic 70 drops out because D isn't among the league's positions, and 99 because `config`
// doesn't know it. Statistics 5 and 6 share the group name "Passing", while 45 has none and goes
// under its category's name, "Defensive Team".
test('the scoring is grouped, and only has statistics of the league’s positions', () => {
  const settings = sampleSettings({
    positionCategories: ['O', 'DT'],
    scoring: { stats: { 5: '25', 6: '4', 45: '1', 70: '1', 99: '1' } },
  })
  const groups = reduceScoringSettingsForDisplay(settings, config)
  expect(groups.map(({ rules, title }) => [title, rowsOf(rules)])).toEqual([
    ['Passing', { 'Passing Touchdowns': '4 Points', 'Passing Yards': '25 Yds Per Point' }],
    ['Defensive Team', { Sacks: '1 Points' }],
  ])
})
