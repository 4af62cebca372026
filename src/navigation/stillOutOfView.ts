import type { FocusProps } from './withNavigationFocus'

/**
 * For `memo`: a screen out of view isn't drawn. It is drawn once more when it leaves, so that it
 * notices its return and loads again.
 */
export const stillOutOfView = (before: FocusProps, now: FocusProps) =>
  !before.isFocused && !now.isFocused
