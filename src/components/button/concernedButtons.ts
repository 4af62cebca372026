import { createContext } from 'react'

/** What a row's buttons are about, such as a player's name, where every row has the same ones. */
export const ConcernedContext = createContext<string | undefined>(undefined)

/**
 * Properties of a view around buttons that share a subject. In browsers, screen readers say the
 * group's name before the button's. Android's reads it from each button (`ConcernedContext`) and
 * skips the group.
 */
export const namedGroup = (name: string) =>
  ({ 'aria-label': name, importantForAccessibility: 'no', role: 'group' }) as const
