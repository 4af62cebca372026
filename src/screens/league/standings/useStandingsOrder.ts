/*
 * Holds the picked sort of the table together with the divisions and `final` for which it was
 * picked. A render with other values for these drops the pick, and until a header is pressed the
 * default column applies.
 */
import { useState } from 'react'
import type { StandingsOrderStat } from './standingsColumns'
import { getDefaultOrderStat, type StandingsOrder } from './standingsOrder'
import type { StandingsLeague, StandingsPhase } from './standingsRows'

type Shown = Pick<StandingsLeague, 'divisions'> & Pick<StandingsPhase, 'final' | 'showDivisions'>

/** By what the table is sorted, which its headers change. */
export const useStandingsOrder = ({ divisions, final, showDivisions }: Shown) => {
  const unsorted = { divisions, final, order: 1, orderStat: undefined } as const
  const [picked, setPicked] = useState<StandingsOrder & Pick<Shown, 'divisions' | 'final'>>(
    unsorted,
  )
  // Other standings begin in their own order.
  if (picked.divisions !== divisions || picked.final !== final) setPicked(unsorted)

  const { order } = picked
  const orderStat = picked.orderStat ?? getDefaultOrderStat({ final, showDivisions })
  // Pressing the current column flips its direction, even if it is the default: rank goes from 1
  // to -1. Another column starts at 1.
  const sortBy = (stat: StandingsOrderStat) =>
    setPicked({ ...picked, order: stat === orderStat && order === 1 ? -1 : 1, orderStat: stat })
  return { order: { order, orderStat }, sortBy }
}
