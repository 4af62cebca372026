/*
 * Applies edits to a league's divisions as the form would, then compares the resulting names and
 * teams with the expected ones. Each case runs from divisionValues through followDivisions to
 * toDivisions, so it tests the three together.
 */
import type { VuzazadLeague } from '@/domain/league/types'
import { shownValues } from '../frame/useEditor'
import { type DivisionValues, divisionValues, followDivisions, toDivisions } from './divisionRules'

/**
 * Holds only the fields that the rules read, hence the cast.
 */
const leagueWith = (divisions: object, teams: Readonly<Record<string, string>>) =>
  ({
    divisions: Object.fromEntries(
      Object.entries(divisions).map(([id, name]) => [id, { id, name, teamIds: [] }]),
    ),
    teams: Object.fromEntries(
      Object.entries(teams).map(([id, divisionId]) => [id, { id, divisionId }]),
    ),
  }) as unknown as VuzazadLeague

const after = (league: VuzazadLeague, edits: readonly Partial<DivisionValues>[]) =>
  edits.reduce<DivisionValues>((shown, edit) => {
    // followDivisions takes one changed field, so each edit must have exactly one key; further
    // keys wouldn't be announced to it.
    const [field] = Object.keys(edit) as (keyof DivisionValues)[]
    // What follows from an edit is spread over the edit itself, so it wins. The result is the
    // starting point of the next edit.
    return field ? shownValues(shown, { ...edit, ...followDivisions(edit, field, shown) }) : shown
  }, divisionValues(league))

const three = leagueWith({ 1: 'North', 2: 'South', 3: 'West' }, { 1: '1', 2: '2', 3: '3', 4: '3' })
const one = leagueWith({ 1: 'Division 1' }, { 1: '1', 2: '1' })

// Expected divisions are written as name → team ids. For ids 7 and 9, the new key is 10: objects
// list whole-number keys in ascending order, so a smaller key would come before the others. Its
// name uses the count, "Division 3".
test.each<[string, VuzazadLeague, readonly Partial<DivisionValues>[], object]>([
  [
    'removing a division moves its teams to the first one',
    three,
    [{ numDivisions: 2 }],
    { North: ['1', '3', '4'], South: ['2'] },
  ],
  [
    'a new division comes last, whatever ids the others have',
    leagueWith({ 7: 'North', 9: 'South' }, { 1: '7', 2: '9' }),
    [{ numDivisions: 3 }],
    { North: ['1'], South: ['2'], 'Division 3': [] },
  ],
  [
    'switching divisions off leaves one',
    three,
    [{ divisionsEnabled: false }],
    { 'Division 1': ['1', '2', '3', '4'] },
  ],
  [
    'switching divisions on adds a second one without teams',
    one,
    [{ divisionsEnabled: true }],
    { 'Division 1': ['1', '2'], 'Division 2': [] },
  ],
  [
    'switching divisions on moves teams to the first one, unless they are in division 2',
    leagueWith({ 5: 'All' }, { 1: '5', 2: '2' }),
    [{ divisionsEnabled: true }],
    { 'Division 1': ['1'], 'Division 2': ['2'] },
  ],
  [
    'a renamed division keeps its teams',
    three,
    [{ divisionNames: { 1: 'Polar', 2: 'South', 3: 'West' } }, { numDivisions: 2 }],
    { Polar: ['1', '3', '4'], South: ['2'] },
  ],
])('%s', (_name, league, edits, divisions) => {
  // Pairs in a list, unlike an object, make the comparison depend on the order of the divisions
  // too.
  const dealt = toDivisions(after(league, edits)).map(({ name, teamIds }) => [name, teamIds])
  expect(dealt).toEqual(Object.entries(divisions))
})
