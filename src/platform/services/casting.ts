/** What lets a receiver sign the user in by itself. */
export class CastingSignInInfo {
  userId?: string
  userLogin?: string
  userFullName?: string
  accessToken?: string
  refreshToken?: string
  customData: Readonly<Record<string, unknown>> = {}
}

/** Answers the casting service when a receiver wants to know its user. */
export abstract class CastingSignInDelegate {
  abstract getSignInInfo(): CastingSignInInfo
}

/** Without a casting service there is never a screen to cast to, and none to sign in. */
export const casting = {
  setup: async (_appId: string): Promise<void> => undefined,
  isAvailable: async (): Promise<boolean> => false,
  setSignInDelegate: (_delegate: CastingSignInDelegate): void => undefined,
}
