// What the script engine of Android phones has beyond ES2022. It lacks the others of the same year,
// such as `toSorted`, so `tsconfig.json` beside this file leaves their library out.
interface PhoneArray<T> {
  findLast<Found extends T>(isWanted: (item: T, index: number) => item is Found): Found | undefined
  findLast(isWanted: (item: T, index: number) => unknown): T | undefined
  findLastIndex(isWanted: (item: T, index: number) => unknown): number
  toReversed(): T[]
  with(index: number, item: T): T[]
}

interface ReadonlyArray<T> extends PhoneArray<T> {}
interface Array<T> extends PhoneArray<T> {}
