import { useIsFocused } from '@react-navigation/native'
import { type ComponentType, memo, type ReactNode, useDeferredValue, useMemo } from 'react'
import { useLanguage } from '@/i18n/useLanguage'
import { StoreInView } from './StoreInView'
import { stillOutOfView } from './stillOutOfView'

export interface FocusProps {
  /** Whether the screen is the one in view; a screen does no work while it isn't. */
  readonly isFocused: boolean
}

interface InViewProps {
  readonly draw: (isFocused: boolean) => ReactNode
}

const InView = ({ draw }: InViewProps) => {
  const isInView = useIsFocused()
  const screen = useMemo(() => draw(isInView), [draw, isInView])
  // That it has left, a screen hears after the next one is drawn, which the user waits for.
  const later = useDeferredValue(screen)
  return <StoreInView isInView={isInView}>{isInView ? screen : later}</StoreInView>
}

/** Tells a screen whether it is in view, and draws it only while it is. */
export const withNavigationFocus = <Props extends FocusProps>(Screen: ComponentType<Props>) => {
  type OwnProps = Omit<Props, keyof FocusProps> & Partial<FocusProps>
  // The one property that OwnProps lacks is the one given here, which TypeScript can't follow.
  const Focusable = memo(Screen as ComponentType<OwnProps & FocusProps>, stillOutOfView)
  const WithNavigationFocus = (props: OwnProps) => {
    useLanguage()
    return <InView draw={(isFocused) => <Focusable isFocused={isFocused} {...props} />} />
  }
  WithNavigationFocus.displayName = `withNavigationFocus(${Screen.displayName ?? Screen.name})`
  return WithNavigationFocus
}
