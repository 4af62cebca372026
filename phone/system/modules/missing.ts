/**
 * Native modules and members that the app looked up but this phone lacks. The error of a failed
 * test step lists the last ones.
 */
export const missingMembers = new Set<string>()

/** Wraps a module, to record look-ups of members that it lacks. */
export const recordingMissing = <Members extends object>(name: string, members: Members): Members =>
  new Proxy(members, {
    get: (_, member) => {
      if (!(member in members)) missingMembers.add(`${name}.${String(member)}`)
      return Reflect.get(members, member)
    },
  })
