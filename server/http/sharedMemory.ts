interface Kept<Value> {
  readonly owner: string
  readonly value: Value
  readonly end: ReturnType<typeof setTimeout>
  readonly size: number
}

/**
 * Remembers values of many owners by their names for `life` ms, up to a total size. Beyond it, the
 * owner with the most loses their oldest value, so that nobody pushes out the few that others have.
 */
export const createSharedMemory = <Value>(limit: number, life: number) => {
  const kept = new Map<string, Kept<Value>>()
  /** Owner → size of all their values. */
  const shares = new Map<string, number>()
  let total = 0

  const count = (owner: string, size: number) => {
    const share = (shares.get(owner) ?? 0) + size
    if (share > 0) shares.set(owner, share)
    else shares.delete(owner)
    total += size
  }

  const forget = (name: string) => {
    const one = kept.get(name)
    if (!one) return
    clearTimeout(one.end)
    kept.delete(name)
    count(one.owner, -one.size)
  }

  const ownerWithMost = () => {
    let most = { owner: '', share: 0 }
    for (const [owner, share] of shares) if (share > most.share) most = { owner, share }
    return most.owner
  }

  const makeRoom = () => {
    if (total <= limit) return
    const greedy = ownerWithMost()
    for (const [name, { owner }] of kept) {
      if (owner !== greedy) continue
      forget(name)
      return makeRoom()
    }
  }

  return {
    get: (name: string) => kept.get(name)?.value,
    forget,
    keep: (owner: string, name: string, value: Value, size: number) => {
      forget(name)
      const end = setTimeout(() => forget(name), life).unref()
      kept.set(name, { end, owner, size, value })
      count(owner, size)
      makeRoom()
    },
  }
}
