interface PressEvent {
  readonly target: Element
  readonly stopPropagation: () => void
}

const isOnControl = ({ target }: PressEvent) =>
  target.closest('a, input, select, textarea') !== null

/**
 * Whether a text field has the focus. If the user selects its text and releases the mouse outside
 * the field, the browser reports a click there, which must not count as a press.
 */
const isMarkingText = () => document.activeElement?.matches('input, textarea') ?? false

/**
 * For the content of an area that can be pressed. Keeps a press on a control inside, such as a
 * switch, from also pressing the area.
 */
export const controlPresses: object = {
  onClick: (event: PressEvent) => {
    if (isOnControl(event) || isMarkingText()) event.stopPropagation()
  },
  onStartShouldSetResponder: isOnControl,
}

const stop = (event: PressEvent) => event.stopPropagation()

/**
 * For a layer over the whole window. Its clicks and keys don't reach the React components around
 * it. The layer can take the focus itself, so that Space doesn't press its first button.
 */
export const windowLayer: object = { onClick: stop, onKeyDown: stop, tabIndex: -1 }

/** Keeps the browser from scrolling while the user drags. */
export const dragHandleStyle: object = { cursor: 'grab', touchAction: 'none' }

/** For a table inside swipeable pages: scrolling past its edge must not turn the page. */
export const ownPullsStyle: object = { overscrollBehaviorX: 'contain' }
