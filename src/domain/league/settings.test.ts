/*
 * Tests how `shapeLeagueSettings` turns a reply's loosely typed settings into numbers, booleans
 * and maps, and which defaults fill the gaps. Each case goes through `settingsOf`, which puts the
 * raw settings into a sample league with id 7 and shapes the reply for that id.
 */
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { shapeLeagueSettings } from './settings'

const settingsOf = (settings: object) =>
  shapeLeagueSettings({
    leagueId: '7',
    settingsResponse: sampleReply({ [currentGameId]: [sampleLeague('7', { settings })] }),
  })

test('missing settings get defaults; `draftStatus` and `numTeams` come from the league', () => {
  // The start week is NaN when it is missing but 0 when it is an empty string, as a case below
  // shows; `hasPlayoffs` is false for both, so it is the one to check.
  expect(settingsOf({})).toMatchObject({
    leagueId: '7',
    allowsTrades: true,
    allowsWaivers: false,
    draftStatus: 'postdraft',
    endWeek: 1,
    hasDivisions: false,
    hasPlayoffs: false,
    isFinalPlacesUpdated: false,
    leagueManagerUserIds: [],
    maxPlayerTradesSeason: null,
    maxTeams: 0,
    numTeams: 10,
    numWaiverDays: 0,
    playoffsStartWeek: Number.NaN,
    rosterSlots: {},
    scoring: { fractionalPts: false, negativePts: false, stats: {} },
    startWeek: 1,
  })
})

// Similar inputs can differ in meaning: '0' trades forbids trading, while '' becomes null, no
// limit, and allows it. One division counts as none. A score that isn't a number becomes 0, and
// the list of roster slots becomes a map by slot id.
test.each([
  [{ maxPlayerTradesSeason: '0' }, { maxPlayerTradesSeason: 0, allowsTrades: false }],
  [{ maxPlayerTradesSeason: '5' }, { maxPlayerTradesSeason: 5, allowsTrades: true }],
  [{ maxPlayerTradesSeason: '' }, { maxPlayerTradesSeason: null, allowsTrades: true }],
  [{ numWaiverDays: '2' }, { numWaiverDays: 2, allowsWaivers: true }],
  [{ waiverLock: 'Yes' }, { isWaiverLock: true }],
  [{ waiverLock: '0' }, { isWaiverLock: false }],
  [{ numDivisions: '2' }, { numDivisions: 2, hasDivisions: true }],
  [{ numDivisions: '1' }, { hasDivisions: false }],
  [{ playoffsStartWeek: '15' }, { hasPlayoffs: true, playoffsStartWeek: 15 }],
  [{ playoffsStartWeek: '' }, { hasPlayoffs: false, playoffsStartWeek: 0 }],
  [{ undroppableList: 1 }, { undroppableList: true }],
  [{ undroppableList: '2' }, { undroppableList: false }],
  [{ isFinalPlacesUpdated: '0' }, { isFinalPlacesUpdated: false }],
  [
    { scoring: { stats: { 5: '0.5', 6: '-2', 7: 'x', '': '1' } } },
    { scoring: { stats: { 5: 0.5, 6: -2, 7: 0 } } },
  ],
  [
    { rosterSlots: [{ rosterSlotId: 1, min: '0', max: '2' }] },
    { rosterSlots: { 1: { id: '1', min: 0, max: 2, num: null } } },
  ],
])('the settings %j become %j', (sent, settings) => {
  expect(settingsOf(sent)).toMatchObject(settings)
})

// Undefined lets callers tell an absent league from one whose settings are all defaults.
test('a reply without the league gives no settings', () => {
  expect(shapeLeagueSettings({ leagueId: '8', settingsResponse: sampleReply({}) })).toBeUndefined()
})
