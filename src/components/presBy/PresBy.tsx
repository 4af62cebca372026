import { NavigationFocus } from '../ads/NavigationFocus'
import { BasePresBy, type PresByProps } from './BasePresBy'

/** The sponsor slot, made anew each time its screen comes into view. */
export const PresBy = (props: PresByProps) => (
  <NavigationFocus>
    <BasePresBy {...props} />
  </NavigationFocus>
)
