import type { AuthToken } from './authToken'

interface Registration {
  /** Where tokens come from, when that is not the gateway itself. */
  readonly authTokenBaseUrl?: string | undefined
  readonly baseUrl?: string | undefined
  readonly getAuthToken?: (() => Promise<AuthToken>) | undefined
}

class QORAPIConfigService {
  authTokenBaseUrl = ''
  baseUrl = ''
  getAuthToken = (): Promise<AuthToken> => Promise.reject(new Error('No token provider registered'))

  private readonly listeners = new Set<() => void>()

  /** Takes over what is given and not empty; the rest stays. */
  register({ authTokenBaseUrl, baseUrl, getAuthToken }: Registration) {
    this.authTokenBaseUrl = authTokenBaseUrl || this.authTokenBaseUrl
    this.baseUrl = baseUrl || this.baseUrl
    this.getAuthToken = getAuthToken ?? this.getAuthToken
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
