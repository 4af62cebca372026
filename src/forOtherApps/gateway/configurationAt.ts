import { Configuration } from '@/api/gateway/runtime'

/** A class of configurations that use this address, unless they are given a `basePath`. */
export const configurationAt = (address: string) =>
  class extends Configuration {
    override get basePath() {
      return super.basePath ?? address
    }
  }
