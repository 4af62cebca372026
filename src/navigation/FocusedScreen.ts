import { Component } from 'react'
import type { FocusProps } from './withNavigationFocus'

/** A screen that draws only while it is in view. What changes meanwhile it draws on its return. */
export abstract class FocusedScreen<Props extends FocusProps, State = object> extends Component<
  Props,
  State
> {
  override shouldComponentUpdate({ isFocused }: Props, _state: State): boolean {
    return isFocused
  }

  /** For `componentDidUpdate`: `before` is what came last, drawn or not, so no return is missed. */
  protected hasComeBack(before: Props): boolean {
    return this.props.isFocused && !before.isFocused
  }
}
