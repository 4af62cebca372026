/*
 * Checks the texts that league settings turn into, in three steps: which rows remain after
 * `hasValue`, how single rows read, and what is listed without settings. The first uses
 * `WHOLE_RULES` with a catalogue of option texts, the other two `MAIN_RULES` without one.
 */
import { sampleSettings } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import type { Rule } from './RuleSection'
import { hasValue, MAIN_RULES, reduceLeagueSettingsForDisplay, WHOLE_RULES } from './settingRows'

beforeAll(speakEnglish)

const option = (options: Readonly<Record<string, string>>) => ({ options })
/**
 * Maps a stored value to its text for each setting. JavaScript turns number keys into strings, so
 * the stored '3' finds "3 players".
 */
const catalogue = {
  keeperLockType: option({ draft_date: 'At the Draft', other_date: 'On a Date' }),
  maxPlayerTradesSeason: option({ '': 'No Limit', 2: '2 trades' }),
  numKeeperPlayers: option({ 0: '0 players', 3: '3 players' }),
}

const rowsOf = (rules: readonly Rule[]) =>
  Object.fromEntries(rules.map(({ title, value }) => [title, value]))

// Each case has a name, the settings, rows that must appear, and a title that must not. The keeper
// cases show how rows depend on each other: the same lock date is hidden for 'draft_date' and
// shown for 'other_date', and '0' keepers reads "None" despite the catalogue's "0 players". In
// '14-17-4' the first two numbers are weeks and the last is the number of teams.
test.each([
  ['has no keepers', { numKeeperPlayers: '0' }, { 'Keeper Settings': 'None' }, 'Keeper Lock Type'],
  [
    'locks keepers at the draft',
    { keeperLockDate: '2026-08-20', keeperLockType: 'draft_date', numKeeperPlayers: '3' },
    { 'Keeper Lock Type': 'At the Draft', 'Keeper Settings': '3 players' },
    'Keeper Lock Date',
  ],
  [
    'locks keepers on a date',
    { keeperLockDate: '2026-08-20', keeperLockType: 'other_date', numKeeperPlayers: '3' },
    { 'Keeper Lock Date': 'August 20, 2026' },
    'Allow Draft Pick Trades',
  ],
  [
    'plays two-week playoffs',
    { playoffSegmentSize: 'two', playoffs: '--', playoffsTwo: '14-17-4' },
    { Playoffs: 'Weeks 14 - 17 - 4 teams', 'Weeks Per Playoff Matchup': '2 Weeks (All Weeks)' },
    'Waiver Period',
  ],
  [
    'has no playoffs and no limit on trades',
    { maxPlayerTradesSeason: '', playoffSegmentSize: 'one', playoffs: '--' },
    { 'Max Trades per Season': 'No Limit' },
    'Playoffs',
  ],
])('only rules with a value are shown for a league that %s', (_name, settings, rows, absent) => {
  const rules = rowsOf(
    reduceLeagueSettingsForDisplay({
      catalogue,
      rows: WHOLE_RULES,
      settings: sampleSettings(settings),
    }).filter(hasValue),
  )
  // Compares the listed rows and ignores others, so a case needn't name the whole set of rules.
  expect(rules).toMatchObject(rows)
  // `toHaveProperty` reads a dot in a string as a path, so the absent titles must not contain one.
  expect(rules).not.toHaveProperty(absent)
})

// With a segment size of 'two' the playoffs text comes from `playoffsTwo`, even though `playoffs`
// is '--'.
test.each([
  ['Playoffs', { playoffs: '15-17-6', playoffSegmentSize: 'one' }, 'Weeks 15 - 17 - 6 teams'],
  [
    'Playoffs',
    { playoffs: '--', playoffSegmentSize: 'two', playoffsTwo: '14-17-4' },
    'Weeks 14 - 17 - 4 teams',
  ],
  ['Playoffs', { playoffs: '--', playoffSegmentSize: 'one' }, ''],
  ['Free Agent Lock Type', { waiverLock: '1' }, 'Yes (Player Locks At Game Time)'],
  ['Undroppable List', { undroppableList: '1' }, 'QOR.com'],
  ['Undroppable List', {}, 'None'],
])('the rule "%s" for %j reads "%s"', (title, settings, text) => {
  const rules = reduceLeagueSettingsForDisplay({
    rows: MAIN_RULES,
    settings: sampleSettings(settings),
    withoutList: 'None',
  })
  // A missing row gives undefined, which differs from an empty text, so the case without playoffs
  // also proves that its row is listed.
  expect(rules.find((rule) => rule.title === title)?.value).toBe(text)
})

test('before the rules have loaded, all rows are listed, though some are empty', () => {
  // Without `withoutList`, the undroppable list reads "No" here instead of "None".
  const rules = reduceLeagueSettingsForDisplay({ rows: MAIN_RULES, settings: undefined })
  // `toEqual` fixes the whole list, so a row added to `MAIN_RULES` has to be added here too.
  expect(rowsOf(rules)).toEqual({
    'Allow Matchup Ties': 'No',
    Divisions: 'No',
    'Free Agent Lock Type': 'No',
    Playoffs: '',
    'Roster Lock Type': 'Game Time',
    'Standings Tiebreaker': 'head to head',
    'Start of Season': '',
    Teams: '0',
    'Undroppable List': 'No',
    'Weeks Per Playoff Matchup': '',
    'Winners League': 'No',
  })
})
