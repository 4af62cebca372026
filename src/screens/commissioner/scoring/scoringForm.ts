import type { LeagueSettings } from '@/domain/league/types'
import { isNumber } from '@/screens/league/scoring/scoringField'
import { type Changes, shownValues } from '../frame/useEditor'

/** Statistic id → the number that the league has, or the text that was typed since. */
export type Modifiers = Readonly<Record<string, number | string>>

export interface ScoringValues {
  readonly useFractionalPoints: boolean
  readonly modifiers: Modifiers
  readonly useNegativePoints: boolean
}

export const scoringValues = ({ scoring }: LeagueSettings): ScoringValues => ({
  useFractionalPoints: scoring.fractionalPts,
  modifiers: scoring.stats,
  useNegativePoints: scoring.negativePts,
})

/** The league's scoring with what the user has changed of it. */
export const withEdits = (
  scoring: ScoringValues,
  { modifiers, ...options }: Changes<ScoringValues>,
): ScoringValues => ({
  ...shownValues(scoring, options),
  modifiers: { ...scoring.modifiers, ...modifiers },
})

const reads = (modifier: number | string) => isNumber(String(modifier))

/** A sign or a point alone may still become a number, so the mark stays as it is. */
export const validateStatValue = (
  invalid: ReadonlySet<string>,
  statId: string,
  text: string,
): ReadonlySet<string> => {
  if (text === '.' || text === '-') return invalid
  const others = [...invalid].filter((id) => id !== statId)
  return new Set(reads(text) ? others : [...others, statId])
}

export const unreadableStats = (modifiers: Modifiers) =>
  Object.keys(modifiers).filter((statId) => !reads(modifiers[statId] ?? ''))

/** What measurements are told of a save, in its order. */
export const trackedValues = (values: ScoringValues): (readonly [string, unknown])[] => [
  ['useFractionalPoints', values.useFractionalPoints],
  ...Object.entries(values.modifiers)
    .filter(([, modifier]) => reads(modifier))
    .map(([statId, modifier]) => [`stat_${statId}`, modifier] as const),
  ['useNegativePoints', values.useNegativePoints],
]

/** The whole scoring, which takes the place of the league's. What was emptied is left out. */
export const toScoring = (values: ScoringValues) => ({
  fractionalPts: values.useFractionalPoints,
  negativePts: values.useNegativePoints,
  stats: Object.entries(values.modifiers)
    .filter(([, modifier]) => modifier !== '' && modifier !== '0')
    .map(([statId, modifier]) => ({ modifier: Number(modifier), statId })),
})
