// Conversions for replies of the backend, which sends most numbers and flags as strings. Any member
// can be missing or null.

import { isRecord } from './values'

/** Returned for a value of the wrong type. */
export const UNREADABLE: unique symbol = Symbol('unreadable')
export type Unreadable = typeof UNREADABLE

export type Sent<Value> = Value | null | undefined

const isAbsent = (sent: unknown): sent is null | undefined => sent === null || sent === undefined

const DECIMAL = /^[+-]?(\d+(\.\d*)?|\.\d+)(e[+-]?\d+)?/i

const leading = (sent: unknown, pattern: RegExp) => {
  if (typeof sent !== 'string' && typeof sent !== 'number') return undefined
  const found = pattern.exec(String(sent).trimStart())
  return found ? Number(found[0]) : undefined
}

/** A string; numeric ids are converted to strings. */
export const text = (sent: unknown): Sent<string> | Unreadable => {
  if (typeof sent === 'string' || isAbsent(sent)) return sent
  return typeof sent === 'number' ? String(sent) : UNREADABLE
}

/** A number or string, unchanged. */
export const amount = (sent: unknown): Sent<number | string> | Unreadable =>
  typeof sent === 'number' || typeof sent === 'string' || isAbsent(sent) ? sent : UNREADABLE

/** A boolean, even if it was sent as a string or number. */
export const flag = (sent: unknown): Sent<boolean> | Unreadable => {
  if (typeof sent === 'boolean' || isAbsent(sent)) return sent
  return typeof sent === 'string' || typeof sent === 'number' ? isTrue(sent) : UNREADABLE
}

/** True for 1, true, "1", "true" and "yes", in any letter case. */
export const isTrue = (sent: unknown): boolean =>
  ['1', 'true', 'yes'].includes(String(sent).toLowerCase())

/** False for missing values, "", 0 and false; the string "0" is true. */
export const isSet = (sent: unknown): boolean => Boolean(sent)

/** Converts a value only if all of it is a number: "12 teams" is NaN. "" and null are 0. */
export const wholeNumber = (sent: unknown): number => {
  if (typeof sent === 'number') return sent
  if (sent === null) return 0
  if (typeof sent !== 'string') return Number.NaN
  const written = sent.trim()
  return written === '' || DECIMAL.exec(written)?.[0] === written ? Number(written) : Number.NaN
}

/** The integer at the start of the value: "12 teams" is 12. */
export const integer = (sent: unknown): number | undefined => leading(sent, /^[+-]?\d+/)

/** The decimal number at the start of the value. */
export const decimal = (sent: unknown): number | undefined =>
  Number.isFinite(sent) ? Number(sent) : leading(sent, DECIMAL)

/** A list of strings; empty if missing. */
export const texts = (sent: unknown): readonly string[] | Unreadable => {
  if (!sent) return []
  if (!Array.isArray(sent)) return UNREADABLE
  return sent.map(text).filter((item) => typeof item === 'string')
}

export const record = (sent: unknown): Readonly<Record<string, unknown>> | Unreadable =>
  isRecord(sent) ? sent : UNREADABLE

/** Returns the fallback if the conversion gives nothing, "", 0 or false. */
export const orElse =
  <Value, const Fallback>(convert: (sent: unknown) => Value, fallback: Fallback) =>
  (sent: unknown): Exclude<Value, Unreadable | null | undefined> | Fallback => {
    const value = convert(sent)
    return isUsable(value) ? value : fallback
  }

const isUsable = <Value>(value: Value): value is Exclude<Value, Unreadable | null | undefined> =>
  value !== UNREADABLE && Boolean(value)

/** The string, or "" if missing. */
export const textOrEmpty = orElse(text, '')

/** The strings of a list; empty if the value isn't a list. */
export const textsOrNone: (sent: unknown) => readonly string[] = orElse(texts, [])
