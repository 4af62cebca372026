import { AccessibilityInfo } from 'react-native'

let isReduced = false
const follow = (isReducedNow: boolean) => {
  isReduced = isReducedNow
}
AccessibilityInfo.addEventListener('reduceMotionChanged', follow)
AccessibilityInfo.isReduceMotionEnabled().then(follow)

/** False if the user has switched off animations on their device. */
export const hasMotion = (): boolean => !isReduced
