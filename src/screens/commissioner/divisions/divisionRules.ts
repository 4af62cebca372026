import type { VuzazadLeague } from '@/domain/league/types'
import type { Reason } from '../frame/refusal'
import { type Follow, shownValues } from '../frame/useEditor'

type ById<Value> = Readonly<Record<string, Value>>

export interface DivisionValues {
  /** Division key → name, in order. */
  readonly divisionNames: ById<string>
  readonly divisionsEnabled: boolean
  readonly numDivisions: number
  /** Team id → division key. */
  readonly teamDivisions: ById<string>
}

const mapValues = <From, To>(record: ById<From>, convert: (value: From) => To): ById<To> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, convert(value)]))

export const divisionValues = ({ divisions = {}, teams }: VuzazadLeague): DivisionValues => {
  const numDivisions = Object.keys(divisions).length
  return {
    divisionNames: mapValues(divisions, ({ name }) => name ?? ''),
    divisionsEnabled: numDivisions > 1,
    numDivisions,
    teamDivisions: mapValues(teams, ({ divisionId }) => divisionId ?? ''),
  }
}

const ONE = { 1: 'Division 1' }
const TWO = { ...ONE, 2: 'Division 2' }

/** Moves teams whose division is gone to the first one. */
const settled = (values: DivisionValues): DivisionValues => {
  const { divisionNames, teamDivisions } = values
  const [first = ''] = Object.keys(divisionNames)
  return {
    ...values,
    teamDivisions: mapValues(teamDivisions, (key) => (key in divisionNames ? key : first)),
  }
}

/** Removes the last division, or adds a new one after it. */
const withCount = (names: ById<string>, count: number): ById<string> => {
  const entries = Object.entries(names)
  if (count < entries.length) return Object.fromEntries(entries.slice(0, count))
  const next = Math.max(0, ...Object.keys(names).map((key) => Number(key) || 0)) + 1
  return { ...names, [next]: `Division ${count}` }
}

/** The server replaces all divisions at once, so each change includes all values of the form. */
export const followDivisions: Follow<DivisionValues> = (changes, field, shown) => {
  const values = shownValues(shown, changes)
  const { divisionsEnabled, numDivisions } = values
  if (field === 'divisionsEnabled' && divisionsEnabled) {
    return settled({ ...values, divisionNames: TWO, numDivisions: 2 })
  }
  if (field === 'divisionsEnabled') return settled({ ...values, divisionNames: ONE })
  if (field !== 'numDivisions') return values
  return settled({ ...values, divisionNames: withCount(shown.divisionNames, numDivisions) })
}

const teamsIn = ({ teamDivisions }: DivisionValues, division: string) =>
  Object.keys(teamDivisions).filter((teamId) => teamDivisions[teamId] === division)

export interface Division {
  readonly key: string
  readonly name: string
  readonly teamIds: readonly string[]
}

/** The divisions in order, with their teams. */
export const toDivisions = (values: DivisionValues): Division[] =>
  Object.entries(values.divisionNames).map(([key, name]) => ({
    key,
    name,
    teamIds: teamsIn(values, key),
  }))

/** Names and values that analytics get when the divisions are saved. */
export const trackedDivisions = ({ divisionNames, teamDivisions }: DivisionValues) => [
  ...Object.entries(teamDivisions).map(([id, key]) => [`team ${id} division`, key] as const),
  ...Object.entries(divisionNames).map(([key, name]) => [`division ${key} name`, name] as const),
]

/** Field → the end of the `pointer` in the server's reasons. */
const PATHS = {
  divisionNames: 'attributes/name',
  teamDivisions: 'relationships/teams/data',
}

/** The beginning of a reason, and the text that the user sees instead. */
const MEANINGS = [
  ['Does not match the regex pattern', 'No special characters (@,!,&, etc.)'],
  ['There must be a minimum of 1 items', 'Divisions must have at least one team'],
] as const

const meaningOf = ({ text }: Reason) =>
  MEANINGS.find(([begins]) => text.startsWith(begins))?.[1] ?? text

/** The server's reasons against the name or the teams of the division at `index`. */
export const getErrorText = (
  reasons: readonly Reason[],
  field: keyof typeof PATHS,
  index: number,
) =>
  reasons
    .filter(({ pointer }) => pointer === `/data/${index}/${PATHS[field]}`)
    .map(meaningOf)
    .join('\n')

/** The dialog lists all reasons, because the divisions that show them may be out of view. */
export const refusalText = (reasons: readonly Reason[]) =>
  [...new Set(['Failed to save league divisions.', ...reasons.map(meaningOf)])]
    .filter(Boolean)
    .join('\n')
