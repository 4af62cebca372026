import { createContext } from 'react'

interface ColumnsLayout {
  /** One below the other, for want of room. */
  readonly collapsed: boolean
  /** "mainDetail" keeps the first column narrow beside a wide second one. */
  readonly mode?: string | undefined
}

export const ColumnsContext = createContext<ColumnsLayout>({ collapsed: false })
