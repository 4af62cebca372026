// The parts of ES2023 that the script engine of Android phones has. It lacks others, such as
// `toSorted`, so `tsconfig.json` beside this file leaves out the library of ES2023.
interface PhoneArray<T> {
  findLast<Found extends T>(isWanted: (item: T, index: number) => item is Found): Found | undefined
  findLast(isWanted: (item: T, index: number) => unknown): T | undefined
  findLastIndex(isWanted: (item: T, index: number) => unknown): number
  toReversed(): T[]
  with(index: number, item: T): T[]
}

interface ReadonlyArray<T> extends PhoneArray<T> {}
interface Array<T> extends PhoneArray<T> {}
