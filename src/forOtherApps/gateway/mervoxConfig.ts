import { leagueOrigins, setting } from '@/config/environment/hosts'

export const mervoxProdPath = setting('PRODUCTION_MERVOX_API_PATH', leagueOrigins.PRODUCTION)
export const mervoxStagingPath = setting('STAGING_MERVOX_API_PATH', leagueOrigins.STAGING)

const NOT_REGISTERED =
  '[Mervox] You must register Mervox before you can access its API. Usage: Mervox.register(environment)'

class MervoxConfigService {
  private apiPath = mervoxProdPath

  /** `environment` is "PROD" or "STAGE". */
  register(environment = 'PROD'): void {
    this.apiPath = environment === 'STAGE' ? mervoxStagingPath : mervoxProdPath
  }

  getApiPath(): string {
    this.checkApiPath()
    return this.apiPath
  }

  checkApiPath(): void {
    if (!this.apiPath) throw new Error(NOT_REGISTERED)
  }
}

/** Address of the league's messaging service. */
export const MervoxConfig = new MervoxConfigService()
