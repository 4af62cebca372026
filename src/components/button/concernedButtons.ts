import { createContext } from 'react'

/** What a row's buttons are about, such as a player. Tells apart rows with the same buttons. */
export const ConcernedContext = createContext<string | undefined>(undefined)

/**
 * Properties for the view around buttons with the same subject. In browsers, screen readers say the
 * group's name before the button's. Android's ignores the group, and says the hint that each button
 * gets from `ConcernedContext`.
 */
export const namedGroup = (name: string) =>
  ({ 'aria-label': name, importantForAccessibility: 'no', role: 'group' }) as const
