import { createContext } from 'react'

export interface ColumnsLayout {
  /** One below the other, for want of room. */
  readonly collapsed: boolean
  /** "mainDetail" keeps the first column narrow beside a wide second one. */
  readonly mode?: 'mainDetail' | undefined
}

export const ColumnsContext = createContext<ColumnsLayout>({ collapsed: false })
