import type { RootState } from '@/store/types'

interface OwnProps {
  readonly isFocused?: boolean
}

/**
 * For `connect`: computes what a part of the draft room shows. It keeps the last result while the
 * tab is out of view, and while the server sends the whole draft again after a new login.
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
