import { AppEnvironments, appEnv, isAppCenter } from '@/config/buildEnvironment'
import { setting } from '@/config/environment/hosts'

const updateChannel = () => {
  if (appEnv() !== AppEnvironments.Store) return 'STAGING'
  return isAppCenter() ? 'IN_HOUSE' : 'PRODUCTION'
}

/** Selects the channel for updates outside the store. */
export const codepushDeploymentKey = setting(`UPDATE_KEY_${updateChannel()}`)
