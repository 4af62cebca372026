const ACTIONS = [{ name: 'activate' }] as const

/**
 * Properties of a pressable area that contains other controls, such as a card with a checkbox. A
 * button can't contain buttons, so a text inside the area is the button: see `pressAreaButton`.
 */
export const pressArea = {
  accessible: false,
  focusable: false,
  role: 'group',
  tabIndex: -1,
} as const

/** Properties of the text that keyboards and screen readers press instead of the whole area. */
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
