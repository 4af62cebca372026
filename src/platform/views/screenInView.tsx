import { type PropsWithChildren, useEffect, useEffectEvent } from 'react'
import { announce } from '../system/screenReader'

export type ScreenInViewProps = PropsWithChildren<{
  readonly isInView: boolean
  /** Empty if the screens inside have titles of their own. */
  readonly title: string
}>

/**
 * Has the screen reader say the title of a screen that appears. Android's screen reader skips
 * covered screens by itself.
 */
export const ScreenInView = ({ children, isInView, title }: ScreenInViewProps) => {
  const sayTitle = useEffectEvent(() => {
    if (title) announce(title)
  })
  useEffect(() => {
    if (isInView) sayTitle()
  }, [isInView])
  return children
}
