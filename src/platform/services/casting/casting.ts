import { signal } from './signal'

/** The data with which a receiver signs the user in. */
export class CastingSignInInfo {
  userId?: string
  userLogin?: string
  userFullName?: string
  accessToken?: string
  refreshToken?: string
  customData: Readonly<Record<string, unknown>> = {}
}

/** Provides the user's data for signing in on a receiver. */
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
  /** Told when a sign-out begins, and after each sign-in or sign-out. What was cast then ends. */
  readonly userChanges = signal<void>()

  setup({ appId, getToken }: Setup): void {
    this.appId = appId
    this.getToken = getToken
  }

  setSignInDelegate(delegate: CastingSignInDelegate): void {
    this.signInDelegate = delegate
  }
}

/**
 * Settings of the connection to receivers, which opens with the first video player that can cast.
 */
export const casting = new CastingService()
