import type { ComponentRef } from 'react'
import { findNodeHandle, requireNativeComponent, UIManager, type ViewProps } from 'react-native'

const NAME = 'VedovaFanEngagement'

/** Whether this build has the betting service's native part. */
export const hasFanEngagement = (): boolean => UIManager.hasViewManagerConfig(NAME)

export const FanEngagementView = requireNativeComponent<ViewProps>(NAME)

/** Fills the view, which is empty at first; absent settings are null. */
export const createFanEngagement = (
  view: ComponentRef<typeof FanEngagementView>,
  settings: readonly (string | null)[],
): void => {
  const handle = findNodeHandle(view)
  if (!handle) return
  const { create } = UIManager.getViewManagerConfig(NAME).Commands
  UIManager.dispatchViewManagerCommand(handle, String(create), [handle, ...settings])
}
