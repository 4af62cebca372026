import type { LeagueSettings } from '@/domain/league/types'
import { wholeNumber } from '@/util/conversions'

/** A stat as loaded (number) or as typed (text), or a switch. */
type Value = number | string | boolean

/** Keys are the names under which the values are saved: "stat_5", "fractionalPts". */
export type ScoringValues = Readonly<Record<string, Value>>

export interface ScoringForm {
  readonly values: ScoringValues
  /** The old values of everything that was changed. */
  readonly before: ScoringValues
}

const STAT = 'stat_'

export const statKey = (statId: number | string) => `${STAT}${statId}`

/** The stat's id in a key such as "stat_5", or `undefined` for a switch. */
export const statIdOf = (key: string) => (key.startsWith(STAT) ? key.slice(STAT.length) : undefined)

export const toForm = (scoring: LeagueSettings['scoring'] | undefined): ScoringForm => ({
  before: {},
  values: {
    fractionalPts: scoring?.fractionalPts ?? false,
    negativePts: scoring?.negativePts ?? false,
    ...Object.fromEntries(
      Object.entries(scoring?.stats ?? {}).map(([id, value]) => [statKey(id), value]),
    ),
  },
})

/** A text and a number are compared as numbers: "4.0" is 4, and an empty text is 0. */
const areSame = (one: Value, other: Value) =>
  typeof one === typeof other ? one === other : wholeNumber(one) === wholeNumber(other)

const without = (values: ScoringValues, isGone: (key: string) => boolean) =>
  Object.fromEntries(Object.entries(values).filter(([key]) => !isGone(key)))

/** Sets a value, which counts as a change until the old value is restored. */
export const change = ({ before, values }: ScoringForm, key: string, value: Value): ScoringForm => {
  const old = before[key]
  const isBack = old !== undefined && areSame(value, old)
  return {
    before: isBack
      ? without(before, (other) => other === key)
      : { ...before, [key]: old ?? values[key] ?? '' },
    values: { ...values, [key]: value },
  }
}

const placeOf = (key: string) => Number(statIdOf(key) ?? Number.MAX_SAFE_INTEGER)

/** Unsaved changes: the stats in the order of their ids, then the switches. */
export const changesOf = ({ before, values }: ScoringForm): ScoringValues =>
  Object.fromEntries(
    Object.keys(before)
      .sort((one, other) => placeOf(one) - placeOf(other))
      .map((key) => [key, values[key] ?? '']),
  )

/** After a save, only values that were changed during the save stay unsaved. */
export const settle = ({ before, values }: ScoringForm, saved: ScoringValues): ScoringForm => ({
  before: {
    ...without(before, (key) => key in saved),
    ...without(saved, (key) => saved[key] === values[key]),
  },
  values,
})
