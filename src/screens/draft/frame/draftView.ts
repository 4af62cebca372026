import type { RootState } from '@/store/types'

interface OwnProps {
  readonly isFocused?: boolean
}

/**
 * For `connect`: what a part of the room shows. A tab out of view reads nothing and catches up on
 * its return; while the server tells the draft anew, everything keeps its last look.
 */
export const draftView =
  <View extends object>(createView: () => (state: RootState) => View) =>
  () => {
    const getView = createView()
    let held: View | undefined
    return (state: RootState, { isFocused = true }: OwnProps): View => {
      if (!held || (isFocused && state.draftState.initialized)) held = getView(state)
      return held
    }
  }
