import { createContext } from 'react'

export interface ColumnsLayout {
  /** True if the columns are below each other. */
  readonly collapsed: boolean
  /** "mainDetail" keeps the first column narrow beside a wide second one. */
  readonly mode?: 'mainDetail' | undefined
}

export const ColumnsContext = createContext<ColumnsLayout>({ collapsed: false })
