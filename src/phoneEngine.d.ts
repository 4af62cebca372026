// The script engine of Android phones lacks most of `Intl`, such as `PluralRules`, and parts of
// ES2023, such as `toSorted`. So `tsconfig.json` beside this file lists only libraries without them.
// This file adds what the engine has of the others.

declare namespace Intl {
  interface DateTimeFormatOptions {
    hourCycle?: 'h11' | 'h12' | 'h23' | 'h24' | undefined
  }
}

interface String {
  matchAll(pattern: RegExp): IterableIterator<RegExpExecArray>
}

interface PhoneArray<T> {
  findLast<Found extends T>(isWanted: (item: T, index: number) => item is Found): Found | undefined
  findLast(isWanted: (item: T, index: number) => unknown): T | undefined
  findLastIndex(isWanted: (item: T, index: number) => unknown): number
  toReversed(): T[]
  with(index: number, item: T): T[]
}

interface ReadonlyArray<T> extends PhoneArray<T> {}
interface Array<T> extends PhoneArray<T> {}
