import type { VuzazadLeague } from '@/domain/league/types'
import type { Reason } from '../frame/refusal'
import { type Follow, shownValues } from '../frame/useEditor'

type ById<Value> = Readonly<Record<string, Value>>

export interface DivisionValues {
  /** By division, in the order in which they are shown. */
  readonly divisionNames: ById<string>
  readonly divisionsEnabled: boolean
  readonly numDivisions: number
  /** Team id → its division. */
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

/** Teams whose division is gone play in the first one. */
const settled = (values: DivisionValues): DivisionValues => {
  const { divisionNames, teamDivisions } = values
  const [first = ''] = Object.keys(divisionNames)
  return {
    ...values,
    teamDivisions: mapValues(teamDivisions, (key) => (key in divisionNames ? key : first)),
  }
}

/** The last one goes, or a new one comes after it. */
const withCount = (names: ById<string>, count: number): ById<string> => {
  const entries = Object.entries(names)
  if (count < entries.length) return Object.fromEntries(entries.slice(0, count))
  const next = Math.max(0, ...Object.keys(names).map((key) => Number(key) || 0)) + 1
  return { ...names, [next]: `Division ${count}` }
}

/** The league takes its divisions as a whole, so each change holds all that is shown. */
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

/** The divisions in their order, as they are sent and shown. */
export const toDivisions = (values: DivisionValues): Division[] =>
  Object.entries(values.divisionNames).map(([key, name]) => ({
    key,
    name,
    teamIds: teamsIn(values, key),
  }))

/** What measurements are told of a save. */
export const trackedDivisions = ({ divisionNames, teamDivisions }: DivisionValues) => [
  ...Object.entries(teamDivisions).map(([id, key]) => [`team ${id} division`, key] as const),
  ...Object.entries(divisionNames).map(([key, name]) => [`division ${key} name`, name] as const),
]

/** Where the league points at in a refused request. */
const PATHS = {
  divisionNames: 'attributes/name',
  teamDivisions: 'relationships/teams/data',
}

/** What some of its reasons mean to a user, by how they begin. */
const MEANINGS = [
  ['Does not match the regex pattern', 'No special characters (@,!,&, etc.)'],
  ['There must be a minimum of 1 items', 'Divisions must have at least one team'],
] as const

const meaningOf = ({ text }: Reason) =>
  MEANINGS.find(([begins]) => text.startsWith(begins))?.[1] ?? text

/** What the league has against the name or the teams of the division at that place. */
export const getErrorText = (
  reasons: readonly Reason[],
  field: keyof typeof PATHS,
  index: number,
) =>
  reasons
    .filter(({ pointer }) => pointer === `/data/${index}/${PATHS[field]}`)
    .map(meaningOf)
    .join('\n')

/** The division that a reason stands beside may be far below. */
export const refusalText = (reasons: readonly Reason[]) =>
  [...new Set(['Failed to save league divisions.', ...reasons.map(meaningOf)])]
    .filter(Boolean)
    .join('\n')
