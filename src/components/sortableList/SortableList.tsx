import { Component, type ReactNode } from 'react'
import { Animated, PanResponder, View } from 'react-native'
import { SortableRow } from './SortableRow'
import type { SortHandleProps } from './SortHandle'
import { givesWay, keepInside, moveRow, placeAfterDrag } from './sortOrder'

/** Properties of a row: its item, and those for its `SortHandle`. */
export interface SortableRowProps<Item> extends Omit<SortHandleProps, 'onStartReorder'> {
  readonly item: Item
}

interface Props<Item> {
  readonly items: Readonly<Record<string, Item>>
  /** The keys of the items, from top to bottom. */
  readonly order: readonly string[]
  /**
   * Called after a drag, and after each move by key or screen reader. The list itself keeps
   * the old order until `order` changes.
   */
  readonly onReleaseRow: (key: string, order: readonly string[]) => void
  readonly renderRow: (row: SortableRowProps<Item>) => ReactNode
}

interface State {
  readonly activeKey: string | null
  /** The active row's index if it were dropped now. */
  readonly place: number
}

/** Rows that can be reordered by dragging their handles. */
export class SortableList<Item> extends Component<Props<Item>, State> {
  override state: State = { activeKey: null, place: 0 }

  private activeKey: string | null = null
  private readonly heights = new Map<string, number>()
  private readonly dragged = new Animated.Value(0)

  private readonly pan = PanResponder.create({
    onMoveShouldSetPanResponderCapture: () => this.activeKey !== null,
    onPanResponderMove: (_event, { dy }) => this.drag(dy),
    onPanResponderRelease: (_event, { dy }) => this.release(dy),
    onPanResponderTerminate: () => this.release(0),
    onPanResponderTerminationRequest: () => false,
  })

  /** Ends the drag if its row has left the list. */
  override componentDidUpdate() {
    if (this.activeKey !== null && !this.props.order.includes(this.activeKey)) this.release(0)
  }

  private heightOf(key: string) {
    return this.heights.get(key) ?? 0
  }

  /** The active row's distance and index after the finger has moved by `dy`. */
  private follow(dy: number) {
    const { order } = this.props
    const from = order.indexOf(this.activeKey ?? '')
    const heights = order.map((key) => this.heightOf(key))
    const distance = keepInside(heights, from, dy)
    return { distance, from, place: placeAfterDrag(heights, from, distance) }
  }

  private toggle(key: string) {
    if (this.activeKey === key) return this.release(0)
    this.activeKey = key
    this.dragged.setValue(0)
    this.setState({ activeKey: key, place: this.props.order.indexOf(key) })
  }

  private drag(dy: number) {
    const { distance, place } = this.follow(dy)
    this.dragged.setValue(distance)
    if (place !== this.state.place) this.setState({ place })
  }

  private release(dy: number) {
    const key = this.activeKey
    if (key === null) return
    const { from, place } = this.follow(dy)
    this.activeKey = null
    this.setState({ activeKey: null })
    this.props.onReleaseRow(key, moveRow(this.props.order, from, place))
  }

  private move(key: string, step: -1 | 1) {
    const { onReleaseRow, order } = this.props
    const from = order.indexOf(key)
    const place = from + step
    if (order[place] !== undefined) onReleaseRow(key, moveRow(order, from, place))
  }

  override render() {
    const { items, order, renderRow } = this.props
    const { activeKey, place } = this.state
    const from = activeKey === null ? -1 : order.indexOf(activeKey)
    const height = activeKey === null ? 0 : this.heightOf(activeKey)
    return (
      // The system can cancel a touch before it moves, for example because of a call.
      <View {...this.pan.panHandlers} onTouchCancel={() => this.release(0)}>
        {order.map((key, index) => {
          const item = items[key]
          if (item === undefined) return null
          return (
            <SortableRow
              dragged={index === from ? this.dragged : null}
              key={key}
              onHeight={(measured) => this.heights.set(key, measured)}
              shift={from < 0 ? null : givesWay(index, from, place) * height}
            >
              {renderRow({
                active: index === from,
                item,
                onMove: (step) => this.move(key, step),
                toggleRowActive: () => this.toggle(key),
              })}
            </SortableRow>
          )
        })}
      </View>
    )
  }
}
