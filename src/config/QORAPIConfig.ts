import type { AuthToken } from '@/auth/authToken'

/** Gives the current token. Pass a token that a service has `refused` to get another one. */
type TokenProvider = (refused?: string) => Promise<AuthToken>

interface Registration {
  /** The token service's address. Default: the gateway. */
  readonly authTokenBaseUrl?: string | undefined
  readonly baseUrl?: string | undefined
  readonly getAuthToken?: TokenProvider | undefined
  /** Called when the identity service no longer gives the user tokens. */
  readonly onUserRefused?: (() => void) | undefined
}

class QORAPIConfigService {
  authTokenBaseUrl = ''
  baseUrl = ''
  getAuthToken: TokenProvider = () => Promise.reject(new Error('No token provider registered'))
  onUserRefused = (): void => undefined

  private readonly listeners = new Set<() => void>()

  /** Values that are empty or missing stay as they were. */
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
