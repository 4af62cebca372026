const ACTIONS = [{ name: 'activate' }] as const

/**
 * For an area that is tapped as a whole and holds controls of its own, such as a card with a box
 * to tick or a headshot that plays stories: a button can't hold another one. Spread it over the
 * area's touchable, and `pressAreaButton` over the words in it that name the area.
 */
export const pressArea = {
  accessible: false,
  focusable: false,
  role: 'group',
  tabIndex: -1,
} as const

/** The words that keyboards and screen readers press in place of the whole area. */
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
