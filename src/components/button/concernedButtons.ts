import { createContext } from 'react'

/** What the buttons of a row or card are about, such as a player. For screen readers. */
export const ConcernedContext = createContext<string | undefined>(undefined)

/**
 * Properties for the view around the buttons of a row or card. In browsers, screen readers say the
 * view's name before the button's. Android's screen reader ignores the view, and says the hint that
 * each button gets from `ConcernedContext`.
 */
export const namedGroup = (name: string) =>
  ({ 'aria-label': name, importantForAccessibility: 'no', role: 'group' }) as const
