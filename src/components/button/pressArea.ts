const ACTIONS = [{ name: 'activate' }] as const

/**
 * For a pressable area that contains other controls, such as a card with a checkbox. A button can't
 * contain buttons, so the area gets these properties. Its name is a text with the properties of
 * `pressAreaButton`.
 */
export const pressArea = {
  accessible: false,
  focusable: false,
  role: 'group',
  tabIndex: -1,
} as const

/** For the text that keyboards and screen readers press instead of the whole area. */
export const pressAreaButton = (onPress: (() => void) | undefined) => ({
  accessible: true,
  'aria-disabled': !onPress,
  role: 'button' as const,
  ...(onPress && {
    accessibilityActions: ACTIONS,
    onAccessibilityAction: onPress,
    tabIndex: 0 as const,
  }),
})
