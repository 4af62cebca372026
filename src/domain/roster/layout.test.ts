/*
 * Tests how players are laid out in a league's slots, how two teams are paired in rows, and how
 * changes between two rosters are marked. The sample league has four starter slots (QB, RB, RB,
 * W/R), two on the bench and one in the reserve, and the expected lists depend on these numbers.
 */
import { entry, rosterSlots, sampleSettings } from '@/testing/league/sampleRoster'
import { getMatchupRoster, getTeamRoster, isUnderMaxRosterSize } from './layout'
import type { TeamRosterSlot } from './types'
import { updateRoster } from './updateRoster'

const leagueSettings = sampleSettings()
/**
 * An empty slot has no player id, so `trim` leaves just the abbreviation, such as `RB`.
 */
const shown = (slots: readonly TeamRosterSlot[]) =>
  slots.map(({ slot, slotConfig }) => `${slotConfig.abbr} ${slot.playerId}`.trim())

test('players fill the league’s slots in order, and only the bench shows surplus players', () => {
  // Has no player but isn't editable, which tells it apart from the free slot that `getTeamRoster`
  // would fill in itself.
  const locked = entry('21', '', { isEditable: false })
  const { bench, reserve, starters } = getTeamRoster({
    leagueSettings,
    roster: [
      entry('20', 'sub 1'),
      entry('2', 'back 1'),
      entry('1', 'passer'),
      entry('1', 'second passer'),
      entry('20', 'sub 2'),
      entry('20', 'sub 3'),
      entry('8', 'defence'),
      locked,
    ],
    rosterSlots,
  })
  // `second passer` finds the only QB slot taken, and the league has no slot for `defence`, so
  // neither is shown.
  expect(shown(starters)).toEqual(['QB passer', 'RB back 1', 'RB', 'W/R'])
  expect(starters[2]?.slot).toMatchObject({ isEditable: true, playerId: '', rosterSlotId: '2' })
  expect(shown(bench)).toEqual(['BN sub 1', 'BN sub 2', 'BN sub 3'])
  expect(reserve.map(({ slot }) => slot)).toEqual([locked])
})

test('the reserve doesn’t count towards the size of a roster', () => {
  // Five players for six places outside the reserve. The first id is '0', which still counts
  // because it is a non-empty string.
  const roster = ['1', '2', '2', '5', '20'].map((slot, index) => entry(slot, String(index)))
  const isUnder = (...more: typeof roster) =>
    isUnderMaxRosterSize({
      leagueSettings,
      teamRoster: getTeamRoster({ leagueSettings, roster: [...roster, ...more], rosterSlots }),
    })
  expect(isUnder(entry('21', 'hurt'))).toBe(true)
  expect(isUnder(entry('20', 'sub'))).toBe(false)
})

test('a matchup’s roster has a row for each slot of the home team', () => {
  const { bench, playerIds, starters } = getMatchupRoster({
    awayTeamRoster: [entry('1', 'away passer'), entry('20', 'away sub')],
    homeTeamRoster: [
      entry('1', 'home passer'),
      entry('20', 'a'),
      entry('20', 'b'),
      entry('20', 'c'),
    ],
    leagueSettings,
    matchup: {
      awayTeamId: '2',
      homeTeamId: '1',
      id: { leagueId: '7', season: '2026', teamId: '1', week: 3 },
      matchupId: 'm',
      matchupRecap: null,
    },
    rosterSlots,
  })
  expect(starters[0]).toMatchObject({
    awaySlot: { playerId: 'away passer' },
    awayTeamId: '2',
    homeSlot: { playerId: 'home passer' },
    rosterSlotConfig: { abbr: 'QB' },
  })
  expect(playerIds.starters).toEqual(['home passer', 'away passer'])
  // The home bench has three rows because of its surplus player. The away bench has two slots, the
  // second one free (''), and nothing for the third row (undefined).
  expect(bench.map(({ awaySlot }) => awaySlot?.playerId)).toEqual(['away sub', '', undefined])
})

test('a change marks players who are new or have moved, and a first load marks nobody', () => {
  const roster = [entry('1', 'a'), entry('2', 'b'), entry('20', 'c'), entry('20', 'd')]
  const nextRoster = [
    entry('1', 'a'),
    entry('2', 'c'),
    entry('20', 'b'),
    entry('20', 'd'),
    entry('20', 'new'),
    entry('21', ''),
  ]
  // `b` and `c` trade places and `new` wasn't there before, while `a` and `d` keep their slots.
  const marked = updateRoster({ nextRoster, roster, updateType: 'swapped' })
  expect(marked.filter(({ updateType }) => updateType).map(({ playerId }) => playerId)).toEqual([
    'c',
    'b',
    'new',
  ])
  // `toBe` asks for the very same array, not for an equal copy.
  expect(updateRoster({ nextRoster, roster: [], updateType: 'swapped' })).toBe(nextRoster)
})
