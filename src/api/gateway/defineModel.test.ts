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

const game = { parts: [], kickoff: null, day: null }

test.each([
  ['null', null, null],
  ['what is absent', undefined, undefined],
  ['undeclared members', { ...game, extra: 1, status: 'DELAYED' }, { ...game, status: 'DELAYED' }],
  ['null and absent values', { ...game, id: null }, { ...game, id: null }],
  ['null where it counts as absent', { ...game, notes: null, moved: null }, game],
  ['words of the language', { ...game, long: 45 }, { ...game, _long: 45 }],
  [
    'records in a circle',
    { ...game, parts: [{ game }, null] },
    { ...game, parts: [{ game }, null] },
  ],
  ['a text in place of a record', { ...game, home: 'Hawks' }, { ...game, home: {} }],
  [
    'dates',
    { ...game, kickoff: '2024-09-06T00:20:00Z', day: '2024-09-05' },
    { ...game, kickoff: new Date(Date.UTC(2024, 8, 6, 0, 20)), day: new Date('2024-09-05') },
  ],
])('a record decodes %s', (_name, json, record) => {
  expect(model.GameFromJSON(json)).toStrictEqual(record)
})

test('a decoded record is written as it came', () => {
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

test.each([
  ['without its list', {}, 'Game lacks its list parts'],
  ['with null for a list', { parts: null }, 'Game lacks its list parts'],
  ['in a list', { parts: [{ game: 'no record' }] }, 'Game lacks its list parts'],
])('a record %s is refused by name', (_name, json, message) => {
  expect(() => model.GameFromJSON(json)).toThrow(new TypeError(message))
})

test('a missing date is an invalid one, which can’t be written', () => {
  const decoded = model.GameFromJSON({ parts: [], day: null })
  expect(decoded?.kickoff?.getTime()).toBeNaN()
  expect(() => model.GameToJSON(decoded)).toThrow('Invalid time value')
  expect(model.TransferFromJSON({ date: null })).toEqual({ date: new Date(0) })
})

test('a record whose members are all optional drops every null', () => {
  expect(model.FilmFromJSON({ title: null, films: [{ title: 'A', films: null }] })).toStrictEqual({
    films: [{ title: 'A' }],
  })
})

test('a union reads the record that its type names', () => {
  expect(model.PlayFromJSON({ type: 'Run', yards: 4, by: {} })).toEqual({ type: 'Run', yards: 4 })
  for (const type of ['run', 'toString', undefined]) {
    const message = `No variant of Play exists with 'type=${type}'`
    expect(() => model.PlayFromJSON({ type })).toThrow(message)
  }
})

test('codes stand under their names in capitals and are never checked', () => {
  expect(model.GameStatusEnum).toEqual({ PLANNED: 'PLANNED', IN_PLAY: 'InPlay' })
  expect(model.Side).toEqual({ LEFT: 'Left', RIGHT_END2: 'RightEnd2' })
  expect(model.SideFromJSON('Top')).toBe('Top')
})

test('a row can’t name a record that isn’t there', () => {
  // @ts-expect-error There is no record Clob.
  const { GameFromJSON } = defineModel({ Game: 'home:Clob' }, shared)
  expect(() => GameFromJSON({ home: {} })).toThrow('There is no ClobFromJSON')
})

test('a row can’t hold a word without meaning', () => {
  expect(() => defineModel({ Game: 'id home!' })).toThrow('"home!" in the row of Game')
})

test('only the members of the row can be read', () => {
  // @ts-expect-error A club has a name.
  expect(shared.ClubFromJSON({ nam: 'Hawks' })?.nam).toBeUndefined()
  const unknown: string = 'id'
  // @ts-expect-error The compiler couldn't tell which members there are.
  expect(defineModel({ Game: `${unknown} home` }).GameFromJSON({ id: 1 })).toEqual({ id: 1 })
})
