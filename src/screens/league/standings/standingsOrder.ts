import { useState } from 'react'
import { decimal } from '@/util/conversions'
import type { StandingsOrderStat } from './standingsColumns'
import type { Standings, StandingsLeague, StandingsPhase, StandingsRow } from './standingsRows'

export interface StandingsOrder {
  /** `undefined` keeps the teams in the order in which their divisions list them. */
  readonly orderStat: StandingsOrderStat | undefined
  /** 1: lowest value first. -1: highest value first. */
  readonly order: 1 | -1
}

export const getDefaultOrderStat = ({
  final,
  showDivisions,
}: Pick<StandingsPhase, 'final' | 'showDivisions'>): StandingsOrderStat | undefined => {
  if (final) return 'place'
  return showDivisions ? undefined : 'rank'
}

type Shown = Pick<StandingsLeague, 'divisions'> & Pick<StandingsPhase, 'final' | 'showDivisions'>

/** The table's order, and a function for its headers to change it. */
export const useStandingsOrder = ({ divisions, final, showDivisions }: Shown) => {
  const unsorted = { divisions, final, order: 1, orderStat: undefined } as const
  const [picked, setPicked] = useState<StandingsOrder & Pick<Shown, 'divisions' | 'final'>>(
    unsorted,
  )
  // If the divisions or `final` change, the table returns to its default order.
  if (picked.divisions !== divisions || picked.final !== final) setPicked(unsorted)

  const { order } = picked
  const orderStat = picked.orderStat ?? getDefaultOrderStat({ final, showDivisions })
  const sortBy = (stat: StandingsOrderStat) =>
    setPicked({ ...picked, order: stat === orderStat && order === 1 ? -1 : 1, orderStat: stat })
  return { order: { order, orderStat }, sortBy }
}

type Measure = (row: StandingsRow) => number

const STREAK_SIGNS = new Map([
  ['W', 1],
  ['L', -1],
])

const streakOf: Measure = ({ streak }) =>
  (STREAK_SIGNS.get(streak.charAt(0)) ?? 0) * (decimal(streak.slice(1)) ?? 0)

/** The values to compare. Each one decides if all before it are equal. */
const getMeasures = (stat: StandingsOrderStat): readonly Measure[] => {
  const countOf =
    (place: number): Measure =>
    ({ record }) =>
      Number(record.split('-')[place])
  if (stat === 'record') return [countOf(0), (row) => -countOf(1)(row)]
  return [stat === 'streak' ? streakOf : (row) => decimal(row[stat]) ?? 0]
}

export const sortStandings = (
  rows: readonly StandingsRow[],
  { order, orderStat }: StandingsOrder,
): readonly StandingsRow[] => {
  if (!orderStat) return rows
  const measures = getMeasures(orderStat)
  const compare = (one: StandingsRow, other: StandingsRow) =>
    measures.reduce((found, measure) => found || measure(one) - measure(other), 0)
  return [...rows].sort((one, other) => order * compare(one, other))
}

/** Text of the line above the best team outside of the playoffs. Empty if there is no line. */
export const getOutOfPlayoffsText = (
  { isSplit }: Pick<Standings, 'isSplit'>,
  { hasPlayoffs, isOffseason, isPlayoffs, isPreseason }: StandingsPhase,
  { order, orderStat }: StandingsOrder,
): string => {
  const isByRank = !orderStat || (orderStat === 'rank' && order === 1)
  if (isSplit || !hasPlayoffs || isPreseason || isOffseason || !isByRank) return ''
  return isPlayoffs ? 'Out of playoffs' : 'Out of playoffs if season ended today'
}
