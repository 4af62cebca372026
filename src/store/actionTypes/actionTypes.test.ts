/*
 * Collects the types from all modules in this folder and looks for duplicates, since reducers tell
 * actions apart by type.
 */
import { readdirSync } from 'node:fs'
import { join } from 'node:path'

test('no two actions share a type', () => {
  const areas = readdirSync(__dirname).filter((file) => !file.includes('.test.'))
  const types = areas.flatMap((file) => {
    const tables: Record<string, Record<string, string>> = require(join(__dirname, file))
    return Object.values(tables).flatMap((table) => Object.values(table))
  })
  // Fails if the search finds too little.
  expect(types.length).toBeGreaterThan(400)
  expect(types.filter((type, index) => types.indexOf(type) !== index)).toEqual([])
})
