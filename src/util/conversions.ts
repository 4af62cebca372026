// What the backend means: it sends texts for most numbers and flags, and any member may be
// absent or null. Each conversion is exact, so that a rule never guesses at a reply again.

import { isRecord } from './values'

/** What a conversion gives for a value whose form it can't take. */
export const UNREADABLE: unique symbol = Symbol('unreadable')
export type Unreadable = typeof UNREADABLE

/** A member as the backend sent it: absent, null and a value are three states. */
export type Sent<Value> = Value | null | undefined

const isAbsent = (sent: unknown): sent is null | undefined => sent === null || sent === undefined

const DECIMAL = /^[+-]?(\d+(\.\d*)?|\.\d+)(e[+-]?\d+)?/i

const leading = (sent: unknown, pattern: RegExp) => {
  if (typeof sent !== 'string' && typeof sent !== 'number') return undefined
  const found = pattern.exec(String(sent).trimStart())
  return found ? Number(found[0]) : undefined
}

/** A text as sent; ids that come as numbers become their decimal text. */
export const text = (sent: unknown): Sent<string> | Unreadable => {
  if (typeof sent === 'string' || isAbsent(sent)) return sent
  return typeof sent === 'number' ? String(sent) : UNREADABLE
}

/** A number or numeric text as sent, for members that are only shown. */
export const amount = (sent: unknown): Sent<number | string> | Unreadable =>
  typeof sent === 'number' || typeof sent === 'string' || isAbsent(sent) ? sent : UNREADABLE

/** A switch as sent, also where it comes as a text or number. */
export const flag = (sent: unknown): Sent<boolean> | Unreadable => {
  if (typeof sent === 'boolean' || isAbsent(sent)) return sent
  return typeof sent === 'string' || typeof sent === 'number' ? isTrue(sent) : UNREADABLE
}

/** True for "1", "true" and "yes" in any letter case, and for nothing else that is a text. */
export const isTrue = (sent: unknown): boolean =>
  ['1', 'true', 'yes'].includes(String(sent).toLowerCase())

/** True for whatever is there and not "", 0 or false; the text "0" counts as there. */
export const isSet = (sent: unknown): boolean => Boolean(sent)

/** The whole value as a number: "" and null are 0, what holds no number is NaN. */
export const wholeNumber = (sent: unknown): number => {
  if (typeof sent === 'number') return sent
  if (sent === null) return 0
  if (typeof sent !== 'string') return Number.NaN
  const written = sent.trim()
  return written === '' || DECIMAL.exec(written)?.[0] === written ? Number(written) : Number.NaN
}

/** The integer that the value begins with: "12 teams" is 12. */
export const integer = (sent: unknown): number | undefined => leading(sent, /^[+-]?\d+/)

/** The decimal number that the value begins with. */
export const decimal = (sent: unknown): number | undefined =>
  Number.isFinite(sent) ? Number(sent) : leading(sent, DECIMAL)

/** A list of ids or other texts; empty when nothing was sent. */
export const texts = (sent: unknown): readonly string[] | Unreadable => {
  if (!sent) return []
  if (!Array.isArray(sent)) return UNREADABLE
  return sent.map(text).filter((item) => typeof item === 'string')
}

/** A record kept as it was sent. */
export const record = (sent: unknown): Readonly<Record<string, unknown>> | Unreadable =>
  isRecord(sent) ? sent : UNREADABLE

/** The fallback wherever the conversion gives nothing, "", 0 or false. */
export const orElse =
  <Value, const Fallback>(convert: (sent: unknown) => Value, fallback: Fallback) =>
  (sent: unknown): Exclude<Value, Unreadable | null | undefined> | Fallback => {
    const value = convert(sent)
    return isUsable(value) ? value : fallback
  }

const isUsable = <Value>(value: Value): value is Exclude<Value, Unreadable | null | undefined> =>
  value !== UNREADABLE && Boolean(value)

/** The text, or "" where none was sent. */
export const textOrEmpty = orElse(text, '')

/** The texts of a list; none also for what is no list. */
export const textsOrNone: (sent: unknown) => readonly string[] = orElse(texts, [])
