import { useIsFocused } from '@react-navigation/native'
import { type ComponentType, memo, type ReactNode, useMemo } from 'react'
import { useLanguage } from '@/i18n/useLanguage'
import { StoreInView } from './StoreInView'
import { stillOutOfView } from './stillOutOfView'
import { useHasLeft } from './useHasLeft'

export interface FocusProps {
  /** Whether the screen is in view. */
  readonly isFocused: boolean
}

interface InViewProps {
  readonly draw: (isFocused: boolean) => ReactNode
}

const InView = ({ draw }: InViewProps) => {
  const isInView = useIsFocused()
  const hasLeft = useHasLeft(isInView)
  const screen = useMemo(() => draw(!hasLeft), [draw, hasLeft])
  return <StoreInView isInView={isInView}>{screen}</StoreInView>
}

/** Tells a screen whether it is in view. While it stays out of view, it isn't drawn again. */
export const withNavigationFocus = <Props extends FocusProps>(Screen: ComponentType<Props>) => {
  type OwnProps = Omit<Props, keyof FocusProps> & Partial<FocusProps>
  // TypeScript can't see that OwnProps and FocusProps together make Props.
  const Focusable = memo(Screen as ComponentType<OwnProps & FocusProps>, stillOutOfView)
  const WithNavigationFocus = (props: OwnProps) => {
    useLanguage()
    return <InView draw={(isFocused) => <Focusable isFocused={isFocused} {...props} />} />
  }
  WithNavigationFocus.displayName = `withNavigationFocus(${Screen.displayName ?? Screen.name})`
  return WithNavigationFocus
}
