import { createContext, type PropsWithChildren } from 'react'
import { REPETITION_TIME, useNoticed } from '@/loading/useNoticed'

/** False while the buttons in the rows of a list are disabled. */
export const RowsAtRest = createContext(true)

/** Rows that are added at the end of a list don't move the others. */
const isLonger = (before: string, now: string) => now.startsWith(before)

interface Props {
  /** The rows' buttons can't be undone, so they are disabled for longer. */
  readonly areFinal?: boolean
  /** The keys of the rows, from top to bottom. */
  readonly order: readonly string[]
}

/**
 * Put this around a list whose rows have buttons that change something. When a row leaves the list,
 * another one moves under the user's finger. The rows' buttons, which are those inside a
 * `ConcernedContext`, are then disabled for a moment.
 */
export const RowButtons = ({ areFinal = false, children, order }: PropsWithChildren<Props>) => {
  const rows = order.map((key) => `${key} `).join('')
  const areAtRest = useNoticed(rows, isLonger, areFinal ? REPETITION_TIME : undefined)
  return <RowsAtRest value={areAtRest}>{children}</RowsAtRest>
}
