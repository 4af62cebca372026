import type { ComponentRef } from 'react'
import { findNodeHandle, requireNativeComponent, UIManager, type ViewProps } from 'react-native'

const NAME = 'VedovaFanEngagement'

/** Whether this build contains the betting service's native view. */
export const hasFanEngagement = (): boolean => UIManager.hasViewManagerConfig(NAME)

export const FanEngagementView = requireNativeComponent<ViewProps>(NAME)

/** Fills the empty view. Missing settings are null. */
export const createFanEngagement = (
  view: ComponentRef<typeof FanEngagementView>,
  settings: readonly (string | null)[],
): void => {
  const handle = findNodeHandle(view)
  if (!handle) return
  const { create } = UIManager.getViewManagerConfig(NAME).Commands
  UIManager.dispatchViewManagerCommand(handle, String(create), [handle, ...settings])
}
