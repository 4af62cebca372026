import { useSyncExternalStore } from 'react'
import { FeatureService } from './FeatureService'

const { changes } = FeatureService.shared

/** Redraws a component when a feature has been switched on or off. */
export const useFeatures = () => useSyncExternalStore(changes.subscribe, changes.get)
