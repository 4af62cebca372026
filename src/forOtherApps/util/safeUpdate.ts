import { isRecord } from '@/util/values'

type Changes = Readonly<Record<string, unknown>>

const itemsOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : [])
const membersOf = (value: unknown): Changes => (isRecord(value) ? value : {})

/** What to do with the value that a command stands at. */
const COMMANDS = new Map<string, (held: unknown, argument: unknown) => unknown>([
  ['$set', (_, value) => value],
  ['$push', (held, items) => [...itemsOf(held), ...itemsOf(items)]],
  ['$merge', (held, members) => ({ ...membersOf(held), ...membersOf(members) })],
  [
    '$unset',
    (held, names) => {
      const isKept = ([name]: readonly [string, unknown]) => !itemsOf(names).includes(name)
      return Object.fromEntries(Object.entries(membersOf(held)).filter(isKept))
    },
  ],
])

const withMember = (held: unknown, name: string, change: (member: unknown) => unknown) => {
  if (Array.isArray(held)) return Object.assign([...held], { [name]: change(held[Number(name)]) })
  const members = membersOf(held)
  return { ...members, [name]: change(Object.hasOwn(members, name) ? members[name] : undefined) }
}

const apply = (held: unknown, changes: unknown): unknown => {
  if (typeof changes === 'function') return changes(held)
  if (typeof changes !== 'object' || changes === null) {
    throw new Error(`${JSON.stringify(changes)} isn't a change. To store it, use $set`)
  }
  return Object.entries(changes).reduce<unknown>((value, [name, change]) => {
    const run = COMMANDS.get(name)
    if (run) return run(value, change)
    if (name.startsWith('$')) throw new Error(`There is no command ${name}`)
    return withMember(value, name, (member) => apply(member, change))
  }, held || {})
}

/**
 * Changes parts of a record, and adds the records on the way that it lacks. For example
 *
 *     safeUpdate(state, { teams: { 7: { points: { $set: 12 } } } })
 *
 * The commands are `$set`, `$push`, `$merge` and `$unset`. A function gets the held value and returns
 * the new one. `target` itself stays as it was, and the result shares its other parts.
 */
const safeUpdate = <Target>(target: Target, changes: Changes): Target =>
  // The caller's changes keep to the type of the target.
  apply(target, changes) as Target

export default safeUpdate
