import type { AuthToken } from './authToken'

/** Gives the current token; another one than `refused`, an access token that a service didn't take. */
type TokenProvider = (refused?: string) => Promise<AuthToken>

interface Registration {
  /** Where tokens come from, when that is not the gateway itself. */
  readonly authTokenBaseUrl?: string | undefined
  readonly baseUrl?: string | undefined
  readonly getAuthToken?: TokenProvider | undefined
  /** Told while the app runs that the identity service gives its user no token any more. */
  readonly onUserRefused?: (() => void) | undefined
}

class QORAPIConfigService {
  authTokenBaseUrl = ''
  baseUrl = ''
  getAuthToken: TokenProvider = () => Promise.reject(new Error('No token provider registered'))
  onUserRefused = (): void => undefined

  private readonly listeners = new Set<() => void>()

  /** Takes over what is given and not empty; the rest stays. */
  register({ authTokenBaseUrl, baseUrl, getAuthToken, onUserRefused }: Registration) {
    this.authTokenBaseUrl = authTokenBaseUrl || this.authTokenBaseUrl
    this.baseUrl = baseUrl || this.baseUrl
    this.getAuthToken = getAuthToken ?? this.getAuthToken
    this.onUserRefused = onUserRefused ?? this.onUserRefused
    for (const listener of this.listeners) listener()
  }

  onUpdated(listener: () => void) {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }
}

/** The league's API gateway: its address, and the token for its requests. */
export const QORAPIConfig = new QORAPIConfigService()
