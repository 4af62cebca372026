import { useIsFocused } from '@react-navigation/native'
import { type ComponentType, memo } from 'react'
import { useLanguage } from '@/i18n/useLanguage'
import { stillOutOfView } from './stillOutOfView'

export interface FocusProps {
  /** Whether the screen is the one in view; a screen does no work while it isn't. */
  readonly isFocused: boolean
}

/** Tells a screen whether it is in view, and draws it only while it is. */
export const withNavigationFocus = <Props extends FocusProps>(Screen: ComponentType<Props>) => {
  type OwnProps = Omit<Props, keyof FocusProps> & Partial<FocusProps>
  // The one property that OwnProps lacks is the one given here, which TypeScript can't follow.
  const Focusable = memo(Screen as ComponentType<OwnProps & FocusProps>, stillOutOfView)
  const WithNavigationFocus = (props: OwnProps) => {
    useLanguage()
    return <Focusable isFocused={useIsFocused()} {...props} />
  }
  WithNavigationFocus.displayName = `withNavigationFocus(${Screen.displayName ?? Screen.name})`
  return WithNavigationFocus
}
