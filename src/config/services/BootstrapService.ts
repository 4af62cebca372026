import type { Bootstrap } from '@/store/configSlice'
import { Service } from './Service'

type LoadConfig = () => Promise<{ readonly payload?: Bootstrap } | null | undefined>

/** Holds the server's configuration for code without access to the store. */
export class BootstrapService extends Service {
  static readonly shared = new BootstrapService()

  configValue: Bootstrap | undefined

  private loadConfig: LoadConfig | undefined

  setup(loadConfig: LoadConfig): void {
    this.loadConfig = loadConfig
  }

  async getConfig(): Promise<Bootstrap | undefined> {
    const result = await this.loadConfig?.()
    return result?.payload
  }

  /** Call it again to reload the configuration. */
  override async initialize(): Promise<void> {
    this.configValue = await this.getConfig()
  }
}
