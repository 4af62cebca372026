import type { LeagueSettings } from '@/domain/league/types'
import { wholeNumber } from '@/util/conversions'

/** A stat as it was loaded or as it was typed, or a switch. */
type Value = number | string | boolean

/** By the names under which the league saves them: "stat_5", "fractionalPts". */
export type ScoringValues = Readonly<Record<string, Value>>

export interface ScoringForm {
  readonly values: ScoringValues
  /** What was changed, as it stood before. */
  readonly before: ScoringValues
}

const STAT = 'stat_'

export const statKey = (statId: number | string) => `${STAT}${statId}`

/** The stat that a name stands for; none for a switch. */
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

/** The text "4.0" is the number 4, and an empty one is 0; two texts are the same letter by letter. */
const areSame = (one: Value, other: Value) =>
  typeof one === typeof other ? one === other : wholeNumber(one) === wholeNumber(other)

const without = (values: ScoringValues, isGone: (key: string) => boolean) =>
  Object.fromEntries(Object.entries(values).filter(([key]) => !isGone(key)))

/** Whoever puts back what stood there before has changed nothing. */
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

/** What there is to save: the stats by their ids, then the switches. */
export const changesOf = ({ before, values }: ScoringForm): ScoringValues =>
  Object.fromEntries(
    Object.keys(before)
      .sort((one, other) => placeOf(one) - placeOf(other))
      .map((key) => [key, values[key] ?? '']),
  )

/** After a save, only what the user has changed again meanwhile is still to be saved. */
export const settle = ({ before, values }: ScoringForm, saved: ScoringValues): ScoringForm => ({
  before: {
    ...without(before, (key) => key in saved),
    ...without(saved, (key) => saved[key] === values[key]),
  },
  values,
})
