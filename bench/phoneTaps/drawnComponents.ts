// Counts the components that React draws, through the hook that it offers to developer tools.
import { ownWork } from '../../phone/system/ownWork'
import { type Fiber, isComponent, isDrawn, pathOf, reasonFor } from './fibers'

const NAMES = 8

let drawn = 0
let drawnFrom: Record<string, number> = {}

/** Returns how many components were drawn below, and notes where drawing began. */
const countBelow = (parent: Fiber, isParentDrawn = false): number => {
  // The same children mean that nothing below has been drawn.
  if (parent.child === parent.alternate?.child) return 0
  let sum = 0
  for (let fiber = parent.child; fiber; fiber = fiber.sibling) {
    const isPart = isParentDrawn && !isComponent(fiber)
    const count = Number(isDrawn(fiber)) + countBelow(fiber, isDrawn(fiber) || isPart)
    if (isDrawn(fiber) && !isParentDrawn) {
      const place = `${pathOf(fiber, NAMES).join(' < ')}: ${reasonFor(fiber)}`
      drawnFrom[place] = (drawnFrom[place] ?? 0) + count
    }
    sum += count
  }
  return sum
}

Object.assign(globalThis, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, { current }: { readonly current: Fiber }) => {
      drawn += ownWork(() => countBelow(current))
    },
    onCommitFiberUnmount: () => undefined,
    supportsFiber: true,
  },
})

/** What was drawn since the last call. */
export const takeDrawn = () => {
  const taken = { drawn, drawnFrom }
  drawn = 0
  drawnFrom = {}
  return taken
}
