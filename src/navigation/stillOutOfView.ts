import type { FocusProps } from './withNavigationFocus'

/**
 * For `memo`: a screen out of view isn't drawn until its return. That it has just left, it must
 * still hear, or nothing would load when it comes back.
 */
export const stillOutOfView = (before: FocusProps, now: FocusProps) =>
  !before.isFocused && !now.isFocused
