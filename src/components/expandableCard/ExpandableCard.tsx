/*
 * Sorts a card's children by their component and decides which of them are drawn. A single flag in
 * the state controls this, and both a press on the card and the header's own button flip it. The
 * header gets the flag too, for its chevron, as does `aria-expanded` for screen readers.
 */
import {
  Children,
  Component,
  cloneElement,
  isValidElement,
  type PropsWithChildren,
  type ReactNode,
} from 'react'
import { View } from 'react-native'
import { pressArea, pressAreaButton } from '../button/pressArea'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Card } from '../card/Card'
import { ExpandableCardBody } from './ExpandableCardBody'
import { ExpandableCardFooter } from './ExpandableCardFooter'
import { ExpandableCardHeader, type ExpandableCardHeaderProps } from './ExpandableCardHeader'

interface State {
  readonly expanded: boolean
}

/** Shows only its header until it is tapped. Its children are a header, a body and a footer. */
export class ExpandableCard extends Component<PropsWithChildren, State> {
  override state: State = { expanded: false }

  private readonly toggle = () => {
    this.setState(({ expanded }) => ({ expanded: !expanded }))
  }

  /**
   * `Children.map` flattens nested arrays first, but not fragments. A fragment, or a wrapper
   * around a part, has another type and is dropped like plain text.
   */
  private readonly drawPart = (part: ReactNode) => {
    const { expanded } = this.state
    if (!isValidElement<ExpandableCardHeaderProps>(part)) return null
    if (part.type === ExpandableCardHeader) {
      return (
        <View {...pressAreaButton(this.toggle)} aria-expanded={expanded}>
          {cloneElement(part, { expanded })}
        </View>
      )
    }
    // A closed card unmounts these parts, so any state inside them is lost.
    const isHidden = part.type === ExpandableCardBody || part.type === ExpandableCardFooter
    return isHidden && expanded ? part : null
  }

  override render() {
    return (
      <Card>
        <TouchableDebounce {...pressArea} onPress={this.toggle} testID="expandableCard">
          {Children.map(this.props.children, this.drawPart)}
        </TouchableDebounce>
      </Card>
    )
  }
}
