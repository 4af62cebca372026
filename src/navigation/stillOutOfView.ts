import type { FocusProps } from './withNavigationFocus'

/** For `memo`: a screen isn't drawn again while it stays out of view. */
export const stillOutOfView = (before: FocusProps, now: FocusProps) =>
  !before.isFocused && !now.isFocused
