import { defineModel } from './defineModel'

const shared = defineModel({ Club: 'id name' })

const model = defineModel(
  {
    Game: `id home:Club parts:[Part] notes?:[Part] kickoff:time day:day moved?:Club _long
      status=PLANNED|InPlay`,
    Part: 'text game:Game',
    Play: ': Run Kick',
    Run: 'type yards',
    Kick: 'type by:Club',
    Film: '? title films:[Film]',
    Transfer: 'date:day!',
    Side: '= Left RightEnd2',
  },
  shared,
)

/**
 * The smallest game that decodes to itself. `parts` is a list without `?`, so leaving it out
 * throws, and a date left out would appear in the result as an invalid Date, whereas null stays
 * null.
 */
const game = { parts: [], kickoff: null, day: null }

test.each([
  ['null', null, null],
  ['a missing value', undefined, undefined],
  [
    'an unknown status, but no undeclared member',
    { ...game, extra: 1, status: 'DELAYED' },
    { ...game, status: 'DELAYED' },
  ],
  ['null and absent values', { ...game, id: null }, { ...game, id: null }],
  ['null for optional members as missing', { ...game, notes: null, moved: null }, game],
  ['the member `long` as `_long`', { ...game, long: 45 }, { ...game, _long: 45 }],
  [
    'records that contain each other',
    { ...game, parts: [{ game }, null] },
    { ...game, parts: [{ game }, null] },
  ],
  [
    'a string in a record’s place as an empty record',
    { ...game, home: 'Hawks' },
    { ...game, home: {} },
  ],
  [
    'dates',
    { ...game, kickoff: '2024-09-06T00:20:00Z', day: '2024-09-05' },
    { ...game, kickoff: new Date(Date.UTC(2024, 8, 6, 0, 20)), day: new Date('2024-09-05') },
  ],
])('a record decodes %s', (_name, json, record) => {
  // `toStrictEqual` tells an absent member from one that is undefined, so these cases also prove
  // that dropped members leave no key behind.
  expect(model.GameFromJSON(json)).toStrictEqual(record)
})

test('encoding a decoded record gives the original', () => {
  // The text must be exactly what the encoder writes: `toISOString` gives milliseconds, so a
  // `kickoff` ending in "20:00Z" would come back as "20:00.000Z". The club's `name` stays null
  // because its row has no `?`.
  const json = {
    id: 7,
    home: { id: 'c1', name: null },
    parts: [{ text: 'a', game }],
    kickoff: '2024-09-06T00:20:00.000Z',
    day: '2024-09-05',
    long: 3,
  }
  expect(model.GameToJSON(model.GameFromJSON(json))).toStrictEqual(json)
})

// In the last case the outer list is fine. The string in `game` counts as an empty record, and it
// is this inner game that lacks `parts`.
test.each([
  ['without its list', {}, 'Game lacks its list parts'],
  ['with null for a list', { parts: null }, 'Game lacks its list parts'],
  ['with an invalid part', { parts: [{ game: 'no record' }] }, 'Game lacks its list parts'],
])('a record %s is refused, and the error names the list', (_name, json, message) => {
  expect(() => model.GameFromJSON(json)).toThrow(new TypeError(message))
})

test('a missing date becomes invalid and can’t be encoded; null for a `day!` becomes 1970', () => {
  // `kickoff` is absent here, not null, so `orNull` lets it through to `toDate`, which gives an
  // invalid Date.
  const decoded = model.GameFromJSON({ parts: [], day: null })
  expect(decoded?.kickoff?.getTime()).toBeNaN()
  expect(() => model.GameToJSON(decoded)).toThrow('Invalid time value')
  expect(model.TransferFromJSON({ date: null })).toEqual({ date: new Date(0) })
})

test('a record with only optional members drops every null', () => {
  // Film refers to itself, so the null `films` of the inner film is dropped by the same rule as
  // the outer `title`.
  expect(model.FilmFromJSON({ title: null, films: [{ title: 'A', films: null }] })).toStrictEqual({
    films: [{ title: 'A' }],
  })
})

test('a union decodes the record that its `type` names, and refuses other types', () => {
  expect(model.PlayFromJSON({ type: 'Run', yards: 4, by: {} })).toEqual({ type: 'Run', yards: 4 })
  // `toString` would be found on a plain object, but the variants are in a Map, which has no
  // inherited entries.
  for (const type of ['run', 'toString', undefined]) {
    const message = `No variant of Play exists with 'type=${type}'`
    expect(() => model.PlayFromJSON({ type })).toThrow(message)
  }
})

test('tables of known values have keys in capitals, and other values are accepted', () => {
  // An underscore goes before a capital inside the word but not before a digit: `InPlay` gives
  // `IN_PLAY`, and `RightEnd2` gives `RIGHT_END2`.
  expect(model.GameStatusEnum).toEqual({ PLANNED: 'PLANNED', IN_PLAY: 'InPlay' })
  expect(model.Side).toEqual({ LEFT: 'Left', RIGHT_END2: 'RightEnd2' })
  expect(model.SideFromJSON('Top')).toBe('Top')
})

test('a row can’t name an unknown record', () => {
  // @ts-expect-error There is no record Clob.
  const { GameFromJSON } = defineModel({ Game: 'home:Clob' }, shared)
  // Defining the model succeeds, because a record is looked up only when its codec runs. The error
  // therefore comes with the first decoding.
  expect(() => GameFromJSON({ home: {} })).toThrow('There is no ClobFromJSON')
})

test('a row can’t contain an unreadable word', () => {
  // The pattern allows `!` only in the kind after a colon, as in `day!`. Unlike an unknown record,
  // this fails while the model is being defined.
  expect(() => defineModel({ Game: 'id home!' })).toThrow('"home!" in the row of Game')
})

test('the type has only the members of the row', () => {
  // @ts-expect-error The member is called `name`.
  expect(shared.ClubFromJSON({ nam: 'Hawks' })?.nam).toBeUndefined()
  // The annotation widens the literal to `string`. The row still works at run time, but the
  // compiler can't read its members.
  const unknown: string = 'id'
  // @ts-expect-error The members must be known at compile time.
  expect(defineModel({ Game: `${unknown} home` }).GameFromJSON({ id: 1 })).toEqual({ id: 1 })
})
