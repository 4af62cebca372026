/*
 * Checks the texts that the summary shows for league settings and roster slots. The settings go
 * through `shapeLeagueSettings` first, so the cases can be written in the form of a server reply.
 */
import { shapeLeagueSettings } from '@/domain/league/settings'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { reduceLeagueSettingsForDisplay, reduceRosterPositionsForDisplay } from './summaryRules'

// Rows are found by their English titles, so the texts must be loaded before any case runs.
beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)

/**
 * The id must match the key 7 in the nested reply.
 */
const settingsWith = (settings: object) =>
  shapeLeagueSettings({
    leagueId: '7',
    settingsResponse: { games: { 1: { leagues: { 7: { settings } } } } },
  })

// "15-17-6" holds the first week, the last week and the number of teams. With the segment size
// "two", the text comes from `playoffsTwo`; "--" gives an empty text.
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
])('%s of %j reads "%s"', (title, settings, text) => {
  const rules = reduceLeagueSettingsForDisplay(settingsWith(settings))
  // A missing row yields undefined, which differs from the empty text that one case expects.
  expect(rules.find((rule) => rule.title === title)?.value).toBe(text)
})

test('a slot that the season doesn’t name goes by its number, and equal names make one row', () => {
  const settings = settingsWith({
    rosterSlots: [
      { rosterSlotId: '20', num: '6' },
      { rosterSlotId: '1', num: '1' },
      { rosterSlotId: '2', num: '2' },
    ],
  })
  // The cast lets a stub with just an abbreviation pass as a full slot.
  const named = { abbr: 'QB' } as never
  const rules = reduceRosterPositionsForDisplay(settings ?? {}, { 1: named, 2: named })
  expect(rules).toEqual([
    { title: 'QB', value: '2' },
    { title: '20', value: '6' },
  ])
})
