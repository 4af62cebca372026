import type { LeagueSettings } from '@/domain/league/types'
import { isNumber } from '@/screens/league/scoring/scoringField'
import { type Changes, shownValues } from '../frame/useEditor'

/** Statistic id → the league's number, or the text that the user has typed. */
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

/** The league's scoring with the user's changes. */
export const withEdits = (
  scoring: ScoringValues,
  { modifiers, ...options }: Changes<ScoringValues>,
): ScoringValues => ({
  ...shownValues(scoring, options),
  modifiers: { ...scoring.modifiers, ...modifiers },
})

const reads = (modifier: number | string) => isNumber(String(modifier))

/** Marks texts that aren't numbers. A lone "-" or "." changes nothing, since digits may follow. */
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

/** Names and values that analytics get when the user presses SAVE, in order. */
export const trackedValues = (values: ScoringValues): (readonly [string, unknown])[] => [
  ['useFractionalPoints', values.useFractionalPoints],
  ...Object.entries(values.modifiers)
    .filter(([, modifier]) => reads(modifier))
    .map(([statId, modifier]) => [`stat_${statId}`, modifier] as const),
  ['useNegativePoints', values.useNegativePoints],
]

/** The whole scoring, as the server expects it. Leaves out what the user emptied or set to 0. */
export const toScoring = (values: ScoringValues) => ({
  fractionalPts: values.useFractionalPoints,
  negativePts: values.useNegativePoints,
  stats: Object.entries(values.modifiers)
    .filter(([, modifier]) => modifier !== '' && modifier !== '0')
    .map(([statId, modifier]) => ({ modifier: Number(modifier), statId })),
})
