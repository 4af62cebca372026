/*
 * Checks how single values of a reply are converted, and then how a table of fields shapes a whole
 * record. A conversion returns `UNREADABLE` for a value of the wrong kind, and the record then
 * leaves that member out. The rule around each conversion decides what happens to missing and
 * empty values.
 */
import {
  amount,
  decimal,
  flag,
  integer,
  isTrue,
  orElse,
  text,
  texts,
  UNREADABLE,
  wholeNumber,
} from './conversions'
import { always, required, shapeRecord, whenPresent, whenSet } from './shapeRecord'

// Each case pairs a sent value with its result. Empty input differs between conversions:
// `wholeNumber` reads '' and null as 0 but undefined as NaN, while `integer` gives undefined for
// '' and null. `integer` and `decimal` read a leading number and ignore what follows, as in
// "-3rd"; `wholeNumber` gives NaN for "12 teams".
test.each([
  [
    'wholeNumber',
    wholeNumber,
    [
      [7, 7],
      [' 12.5 ', 12.5],
      ['', 0],
      [null, 0],
      ['12 teams', Number.NaN],
      [undefined, Number.NaN],
      ['0x10', Number.NaN],
      [[], Number.NaN],
    ],
  ],
  [
    'integer',
    integer,
    [
      ['7', 7],
      [' -3rd', -3],
      ['12.9', 12],
      ['none', undefined],
      ['', undefined],
      [null, undefined],
    ],
  ],
  [
    'decimal',
    decimal,
    [
      ['0.5pts', 0.5],
      ['-2', -2],
      ['.5', 0.5],
      ['1e2', 100],
      ['x', undefined],
    ],
  ],
  [
    'isTrue',
    isTrue,
    [
      ['1', true],
      ['YES', true],
      ['True', true],
      ['0', false],
      ['no', false],
      [undefined, false],
      [0, false],
    ],
  ],
  [
    'flag',
    flag,
    [
      [true, true],
      ['0', false],
      ['1', true],
      [null, null],
      [undefined, undefined],
      [{}, UNREADABLE],
    ],
  ],
  [
    'text',
    text,
    [
      ['a', 'a'],
      [123, '123'],
      ['', ''],
      [null, null],
      [{}, UNREADABLE],
    ],
  ],
  [
    'amount',
    amount,
    [
      ['12.50', '12.50'],
      [3, 3],
      [[], UNREADABLE],
    ],
  ],
  [
    'texts',
    texts,
    [
      [
        ['a', 2, null],
        ['a', '2'],
      ],
      [undefined, []],
      ['', []],
      ['a', UNREADABLE],
    ],
  ],
  [
    'orElse',
    orElse(wholeNumber, 1),
    [
      ['', 1],
      ['x', 1],
      ['0', 1],
      ['17', 17],
    ],
  ],
] as const)('the conversion `%s`', (_name, convert, cases) => {
  // The sent value is on both sides, so a failure shows which input it belongs to.
  for (const [sent, value] of cases) expect([sent, convert(sent)]).toEqual([sent, value])
})

/**
 * `id` is read from `teamId`; the other fields are read under their own names.
 */
const TEAM = {
  id: required(text, 'teamId'),
  name: always(text),
  isActive: always(orElse(flag, false)),
  divisionId: whenSet(text),
  waiverCount: whenPresent(integer),
}

// `toStrictEqual` tells an undefined member from an absent one. A missing `name` is written as
// undefined, but a missing `waiverCount` isn't written at all. An empty `divisionId` is left out,
// while a `waiverCount` of null is present and becomes undefined.
test('the table decides when a field is written', () => {
  expect(shapeRecord(TEAM, { teamId: 5 })).toStrictEqual({
    id: '5',
    name: undefined,
    isActive: false,
  })
  expect(
    shapeRecord(TEAM, { teamId: '5', name: 'Gulls', divisionId: '', waiverCount: null }),
  ).toStrictEqual({ id: '5', name: 'Gulls', isActive: false, waiverCount: undefined })
})

// If the unreadable name were written as undefined, the spread would replace "Gulls" with it.
test('an unreadable member is left out, so that a merge keeps the old value', () => {
  const held = shapeRecord(TEAM, { teamId: '5', name: 'Gulls', divisionId: '2' })
  const next = shapeRecord(TEAM, { teamId: '5', name: { en: 'Gulls' }, divisionId: ['2'] })
  expect({ ...held, ...next }).toEqual(held)
})

// The message names the reply's key, `teamId`, and not the record's `id`. A null counts as missing
// here.
test('the error names a required member that is missing', () => {
  expect(() => shapeRecord(TEAM, { teamId: null })).toThrow("Can't read teamId of the reply")
})
