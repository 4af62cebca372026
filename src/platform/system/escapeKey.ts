/** Lets the Escape key of browsers close screens. On Android, the back button does that. */
export const closeOnEscape = (_isOpen: () => boolean, _close: () => void): void => undefined
