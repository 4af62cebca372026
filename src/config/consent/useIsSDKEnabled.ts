import { useSyncExternalStore } from 'react'
import { consentState, isSDKEnabled, type SDKName } from './isSDKEnabled'

/** Whether the user has agreed to a service. Follows the user's choices. */
export const useIsSDKEnabled = (name: SDKName) =>
  useSyncExternalStore(consentState.statuses.subscribe, () => isSDKEnabled(name))
