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
  abstract getSignInInfo(): Promise<CastingSignInInfo>
}

interface Setup {
  /** The app's id at the casting service. */
  readonly appId: string
  /** The user's token. Without one, nothing can be sent to a receiver. */
  readonly getToken: () => Promise<string>
}

class CastingService {
  appId = ''
  getToken = (): Promise<string> => Promise.reject(new Error('Casting isn’t set up'))
  signInDelegate: CastingSignInDelegate | undefined

  setup({ appId, getToken }: Setup): void {
    this.appId = appId
    this.getToken = getToken
  }

  setSignInDelegate(delegate: CastingSignInDelegate): void {
    this.signInDelegate = delegate
  }
}

/** What a line to receivers will need; it opens with the first player that can cast. */
export const casting = new CastingService()
