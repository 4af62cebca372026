import type { SignIn } from '../identity/callers'

/** Users' display names, and the devices that get their notifications, for all leagues. */
export const createChoices = () => ({
  /** User id → display name, for users who have changed it. */
  names: new Map<string, string>(),
  /** Device id at the push service → the sign-in there. */
  devices: new Map<string, SignIn>(),
})

export type Choices = ReturnType<typeof createChoices>
