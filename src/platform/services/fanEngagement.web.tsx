import { View } from 'react-native'

// The betting service doesn't support browsers.
export const hasFanEngagement = (): boolean => false
export const FanEngagementView = View
export const createFanEngagement = (_view: unknown, _settings: readonly unknown[]): void =>
  undefined
