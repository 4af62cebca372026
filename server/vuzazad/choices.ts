/** What users have chosen beyond their leagues. */
export const createChoices = () => ({
  /** User id → the name that others see, where he has changed it. */
  names: new Map<string, string>(),
  /** The push service's device id → user id. */
  devices: new Map<string, string>(),
})

export type Choices = ReturnType<typeof createChoices>
