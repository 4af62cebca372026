import { wholeNumber } from '@/util/conversions'
import { isInYards } from './scoringRuleGroups'

// A field shows a number with its unit: "25 yards per point". Only the number can be edited.

const UNITS = {
  points: { one: 'point', many: 'points' },
  yards: { one: 'yard per point', many: 'yards per point' },
}

export const unitOf = (statId: number, value: string) => {
  const { many, one } = UNITS[isInYards(statId) ? 'yards' : 'points']
  return wholeNumber(value) === 1 ? one : many
}

interface Shown {
  readonly isFocused: boolean
  readonly unit: string
  readonly value: string
}

export const fieldText = ({ isFocused, unit, value }: Shown) => {
  const empty = isFocused ? '' : '-'
  return `${value || empty} ${unit}`
}

/** The text before the unit. */
export const typedValue = (text: string) => text.split(/\s/, 1)[0] ?? ''

/** An empty text counts as 0. A single "-" or letters aren't a number. */
export const isNumber = (value: string) => !Number.isNaN(wholeNumber(value))

interface Selection {
  readonly start: number
  readonly end?: number | undefined
}

/** Keeps the cursor off the unit. */
export const withinValue = ({ end, start }: Selection, { length }: string) => ({
  end: Math.min(end ?? start, length),
  start: Math.min(start, length),
})
