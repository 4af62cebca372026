/*
 * Checks both the contents and the identity of merged data, since unchanged parts must stay the
 * same objects. `toEqual` compares contents, and `toBe` proves that an object was kept. The tests
 * share `held`, so a merge that changed it would also disturb the tests after it.
 */
import { keepUnchanged, mergeDeep } from './deepMerge'

const held = { a: { list: [1, 2], deep: { x: 1 } }, b: { y: 2 } }

test('newer values replace older ones, and unchanged parts stay the same objects', () => {
  const merged = mergeDeep<object>(held, { a: { deep: { x: 5, z: null } } })
  expect(merged).toEqual({ a: { list: [1, 2], deep: { x: 5, z: null } }, b: { y: 2 } })
  expect(merged).toHaveProperty('b', held.b)
  expect(Object.values(merged)[1]).toBe(held.b)
  expect(held.a.deep.x).toBe(1)
})

test('a merge replaces lists, or joins them with "join"', () => {
  expect(mergeDeep<object>(held, { a: { list: [3] } })).toHaveProperty('a.list', [3])
  expect(mergeDeep<object>(held, { a: { list: [3] } }, 'join')).toHaveProperty('a.list', [1, 2, 3])
  expect(mergeDeep<object>(held, { a: [3] })).toHaveProperty('a', [3])
})

test('unchanged objects and parts are kept, and changed ones are replaced', () => {
  expect(mergeDeep(held, structuredClone(held))).toBe(held)
  expect(keepUnchanged(held, structuredClone(held))).toBe(held)
  const next = keepUnchanged(held, { ...structuredClone(held), b: { y: 3 } })
  expect(next.a).toBe(held.a)
  expect(next.b).toEqual({ y: 3 })
  // Reading `y` from the held record gives undefined too, and both records have one key. Only the
  // check for an own key tells them apart.
  expect(keepUnchanged<object>({ x: undefined }, { y: undefined })).toStrictEqual({ y: undefined })
})

test('data from outside can’t change a prototype', () => {
  // `JSON.parse` creates an own member named `__proto__`, which an object literal wouldn't: there
  // the same key sets the prototype.
  const sent = JSON.parse('{"__proto__": {"isAdministrator": true}}')
  expect(mergeDeep<object>({}, sent)).not.toHaveProperty('isAdministrator')
  expect(keepUnchanged<object>({ a: 1 }, sent)).toStrictEqual({})
  expect({}).not.toHaveProperty('isAdministrator')
})
