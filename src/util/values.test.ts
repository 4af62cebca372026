import { clamp, format, getOrdinalNumber, ordinal, range, unique } from './values'

test('ranges include both ends and may be empty', () => {
  expect([range(1, 3), range(1, 1), range(3, 1), range(1, Number.NaN)]).toEqual([
    [1, 2, 3],
    [1],
    [],
    [],
  ])
})

test('the first item of each key stays', () => {
  const data = [{ id: 1 }, { id: 2 }, { id: 1 }, { id: 3 }]
  expect(unique({ data, keyExtractor: ({ id }) => id })).toEqual([data[0], data[1], data[3]])
})

test('a number is held within its bounds', () => {
  expect([clamp(5, { min: 1 }), clamp(0, { min: 1 }), clamp(5, { max: 3 })]).toEqual([5, 1, 3])
  expect(() => clamp(1, {})).toThrow('Range: undefined')
  expect(() => clamp(1, { min: 4, max: 2 })).toThrow(
    'minimum value should not exceed maximum value',
  )
})

test.each([
  ['th', [11, 12, 13, 111, 0, 4]],
  ['st', [21, 101, '1']],
  ['nd', [2, 42]],
  ['rd', [3, 23]],
  ['', [2.5, 'x']],
])('the suffix "%s"', (suffix, numbers) => {
  expect(numbers.map(ordinal)).toEqual(numbers.map(() => suffix))
})

test('numbers as people write them', () => {
  expect([getOrdinalNumber(22), getOrdinalNumber(113), getOrdinalNumber(0)]).toEqual([
    '22nd',
    '113th',
    '',
  ])
  expect([format(12345), format(null)]).toEqual(['12,345', null])
})
