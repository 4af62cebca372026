import { environmentConfig } from './environment/environmentConfig'

type TokenGetter = () => unknown

const PATHS = new Map([
  ['PROD', environmentConfig.production.pavixApiPath],
  ['STAGE', environmentConfig.staging.pavixApiPath],
])

const NOT_REGISTERED =
  '[Pavix] You must register Pavix before you can access its API. Usage: Pavix.register(environment, getClientToken, getUserToken)'

class PavixConfigService {
  private apiPath = environmentConfig.production.pavixApiPath

  getClientToken: TokenGetter | undefined
  getUserToken: TokenGetter | undefined
  getSessionToken: TokenGetter | undefined

  /** `environment` is "PROD", "STAGE" or the base address itself. */
  register(
    environment = 'PROD',
    getClientToken?: TokenGetter,
    getUserToken?: TokenGetter,
    getSessionToken?: TokenGetter,
  ): void {
    this.apiPath = PATHS.get(environment) ?? environment
    this.getClientToken = getClientToken
    this.getUserToken = getUserToken
    this.getSessionToken = getSessionToken
  }

  getApiPath(): string {
    this.checkApiPath()
    return this.apiPath
  }

  checkApiPath(): void {
    if (!this.apiPath) throw new Error(NOT_REGISTERED)
  }

  checkGetClientToken(): void {
    if (!this.getClientToken) throw new Error(NOT_REGISTERED)
  }

  checkGetUserToken(): void {
    if (!this.getUserToken) throw new Error(NOT_REGISTERED)
  }
}

/**
 * Address of the league's platform for configuration, celebrations and TV providers. The functions
 * for tokens are only used by the league's other apps.
 */
export const PavixConfig = new PavixConfigService()

/** Removes white space, which easily slips into addresses made from settings. */
export const sanitizeUrl = (url: string): string => url.replace(/\s/g, '')
