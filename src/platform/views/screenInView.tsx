import type { PropsWithChildren } from 'react'

export type ScreenInViewProps = PropsWithChildren<{ readonly isInView: boolean }>

/** Android itself passes by the screens that lie under another one. */
export const ScreenInView = ({ children }: ScreenInViewProps) => children
