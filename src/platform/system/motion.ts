import { AccessibilityInfo } from 'react-native'

let isReduced = false
const follow = (isReducedNow: boolean) => {
  isReduced = isReducedNow
}
AccessibilityInfo.addEventListener('reduceMotionChanged', follow)
AccessibilityInfo.isReduceMotionEnabled().then(follow)

/** Whether things may glide: some people have asked their device that nothing moves by itself. */
export const hasMotion = (): boolean => !isReduced
