import type { PropsWithChildren } from 'react'

export type ScreenInViewProps = PropsWithChildren<{
  readonly isInView: boolean
  /** Empty if the screens inside have titles of their own. */
  readonly title: string
}>

/** Not needed on Android, where the screen reader skips covered screens by itself. */
export const ScreenInView = ({ children }: ScreenInViewProps) => children
