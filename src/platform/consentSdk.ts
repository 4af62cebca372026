const GIVEN = 1
const NOT_GIVEN = 0

const choices = new Map<string, boolean>()

/** Without a consent service nobody has agreed to anything, unless the app says so. */
export const consentSdk = {
  start: async (): Promise<void> => undefined,

  /** For one outside service: 1 when the user agreed to it. */
  getStatus: async (service: string): Promise<number> => (choices.get(service) ? GIVEN : NOT_GIVEN),

  setStatus(service: string, isGiven: boolean) {
    choices.set(service, isGiven)
  },
}
