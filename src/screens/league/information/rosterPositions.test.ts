/*
 * Checks how roster slots become rows, in the full form with names and limits and in the brief
 * form with abbreviations.
 */
import { sampleSettings } from '@/testing/league/sampleReply'
import { reduceRosterPositionsForDisplay } from './rosterPositions'

const slot = (name: string, abbr: string) => ({
  abbr,
  name,
  playerPositions: [],
  pluralDisplayName: '',
  positionCategory: '',
  rosterSlotId: '',
})
/**
 * Slots 1 and 2 share an abbreviation but not a name, so they collide in the brief form and stay
 * apart in the full one.
 */
const known = {
  1: slot('Quarterback', 'QB'),
  2: slot('Second Quarterback', 'QB'),
  3: slot('Wide Receiver', 'WR'),
}

const read = (rosterSlots: object, isBrief: boolean) =>
  reduceRosterPositionsForDisplay({
    isBrief,
    known,
    rosterSlots: sampleSettings({ rosterSlots }).rosterSlots,
  }).map(({ title, value }) => [title, value])

test('each position shows its number of places and its limits', () => {
  // Slot 9 isn't in `known`, so its id becomes the title. It has no minimum, so just the maximum
  // is in brackets.
  const rosterSlots = {
    1: { rosterSlotId: '1', num: '1' },
    3: { rosterSlotId: '3', num: '2', min: '1', max: '3' },
    9: { rosterSlotId: '9', num: '5', max: '6' },
  }
  expect(read(rosterSlots, false)).toEqual([
    ['Quarterback', '1'],
    ['Wide Receiver', '2 (Min 1, Max 3)'],
    ['9', '5 (Max 6)'],
  ])
})

test('an unknown slot shows its id; of slots with the same abbreviation, the last is shown', () => {
  // Slot 1 sets QB to "1" and slot 2 replaces that with "2". The rows are expected by ascending
  // id, not in the order of this array.
  const rosterSlots = [
    { rosterSlotId: '20', num: '6' },
    { rosterSlotId: '1', num: '1' },
    { rosterSlotId: '2', num: '2' },
  ]
  expect(read(rosterSlots, true)).toEqual([
    ['QB', '2'],
    ['20', '6'],
  ])
})
