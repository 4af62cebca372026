/*
 * Checks the texts that a league's settings turn into: general rules, draft, roster places and
 * scoring. `settingsOf` wraps raw settings in a server-like reply and sends them through
 * `shapeLeagueSettings`, so the builders get the shape they expect. `rowsOf` then turns the
 * resulting rows into an object of title and value. The titles compared are the English ones, so
 * the language has to be set up before any test runs.
 */
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { shapeLeagueSettings } from '@/domain/league/settings'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import {
  reduceDraftInfoForDisplay,
  reduceLeagueSettingsForDisplay,
  reduceRosterPositionsForDisplay,
} from './leagueRuleRows'
import { reduceScoringSettingsForDisplay } from './scoringGroups'

beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)

/**
 * `settings` goes inside the league, `league` beside it, as `draftDateTime` does below. A sample
 * that can't be shaped throws here, so a broken fixture isn't mistaken for a missing row.
 */
const settingsOf = (settings: object, league: object = {}) => {
  const settingsResponse = sampleReply({
    [currentGameId]: [sampleLeague('7', { ...league, settings })],
  })
  const shaped = shapeLeagueSettings({ leagueId: '7', settingsResponse })
  if (!shaped) throw new Error('The league has no settings')
  return shaped
}

const option = (options: Readonly<Record<string, string>>) => ({ options })
/**
 * The empty key is what an unset or empty setting looks up: `maxPlayerTradesSeason: ''` reads 'No
 * Limit'. Settings without an entry here give no row.
 */
const catalogue = {
  keeperLockType: option({ draft_date: 'At the Draft', other_date: 'On a Date' }),
  maxPlayerTradesSeason: option({ '': 'No Limit', 2: '2 trades' }),
  numKeeperPlayers: option({ 0: '0 players', 3: '3 players' }),
}

/**
 * Drops the order and `isVerbatim`, and of two rows with one title keeps the later value.
 */
const rowsOf = (rules: readonly { readonly title: string; readonly value: string }[]) =>
  Object.fromEntries(rules.map(({ title, value }) => [title, value]))

// Name, raw settings, rows that must appear, and one title that must not. The '0' in the first
// case has to become the number 0 in shaping, because the keeper rows compare strictly with 0.
test.each([
  ['keeps nobody', { numKeeperPlayers: '0' }, { 'Keeper Settings': 'None' }, 'Keeper Lock Type'],
  [
    'keeps players until the draft',
    { keeperLockDate: '2026-08-20', keeperLockType: 'draft_date', numKeeperPlayers: '3' },
    { 'Keeper Lock Type': 'At the Draft', 'Keeper Settings': '3 players' },
    'Keeper Lock Date',
  ],
  [
    'keeps players until a day',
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
    'has no playoffs, and trades without limit',
    { maxPlayerTradesSeason: '', playoffSegmentSize: 'one', playoffs: '--' },
    { 'Max Trades per Season': 'No Limit' },
    'Playoffs',
  ],
])('a league that %s', (_name, settings, rows, absent) => {
  const rules = rowsOf(reduceLeagueSettingsForDisplay(settingsOf(settings), catalogue))
  // Other rows may be there too, since some rules have a text even when unset. That is why the
  // absent title needs a check of its own.
  expect(rules).toMatchObject(rows)
  expect(rules).not.toHaveProperty(absent)
})

// The time is shown in the zone of the machine: 18:00 UTC on the 6th is already the 7th in zones
// six or more hours ahead, so both days pass. A day alone must not shift.
test.each([
  ['a time', '2026-09-06T18:00:00Z', /^Sep 0[67], \d+:\d\d [AP]M \S+$/, 'Draft Date & Time'],
  ['a day alone', undefined, /^Sep 06$/, 'Draft Date'],
])('a draft with %s', (_name, draftDateTime, text, title) => {
  const settings = settingsOf({ draftDate: '2026-09-06', draftType: 'live' }, { draftDateTime })
  // The draft format isn't set, so an exact comparison also proves that it has no row.
  expect(rowsOf(reduceDraftInfoForDisplay(settings))).toEqual({
    'Draft Type': 'live',
    [title]: expect.stringMatching(text),
  })
})

const slot = (name: string) => ({
  abbr: '',
  name,
  playerPositions: [],
  pluralDisplayName: '',
  positionCategory: '',
  rosterSlotId: '',
})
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
 * Has gaps on purpose: no slot 9, no stat 99, and no category 'D' for stat 70.
 */
const config = {
  positionCategories: {
    DT: { name: 'Defensive Team', positionCategory: 'DT' },
    O: { name: 'Offense', positionCategory: 'O' },
  },
  rosterSlots: { 1: slot('Quarterback'), 3: slot('Wide Receiver') },
  stats: {
    5: stat('Passing Yards', 'O', { groupName: 'Passing', scoringType: 'yards_per_point' }),
    6: stat('Passing Touchdowns', 'O', { groupName: 'Passing' }),
    45: stat('Sacks', 'DT'),
    70: stat('Tackles', 'D'),
  },
}

test('places are named with how many there are, and how many have to be filled', () => {
  // Slot 1 has no limits, slot 3 has both, and slot 9 has one. As the config doesn't know slot 9,
  // its id stands in for the name.
  const rosterSlots = {
    1: { rosterSlotId: '1', num: '1' },
    3: { rosterSlotId: '3', num: '2', min: '1', max: '3' },
    9: { rosterSlotId: '9', num: '5', max: '6' },
  }
  const rules = reduceRosterPositionsForDisplay(settingsOf({ rosterSlots }), config)
  expect(rowsOf(rules)).toEqual({
    Quarterback: '1',
    'Wide Receiver': '2 (Min 1, Max 3)',
    9: '5 (Max 6)',
  })
})

test('only what the league’s own positions do is listed, by kind of play', () => {
  // Stat 70 belongs to 'D', which isn't among the league's positions, and 99 is unknown, so
  // neither may appear. Sacks have no group name and come under the name of their position
  // category.
  const settings = settingsOf({
    positionCategories: ['O', 'DT'],
    scoring: { stats: { 5: '25', 6: '4', 45: '1', 70: '1', 99: '1' } },
  })
  const groups = reduceScoringSettingsForDisplay(settings, config)
  expect(groups.map(({ rules, title }) => [title, rowsOf(rules)])).toEqual([
    ['Passing', { 'Passing Touchdowns': '4 Points', 'Passing Yards': '25 Yds Per Point' }],
    ['Defensive Team', { Sacks: '1 Points' }],
  ])
})
