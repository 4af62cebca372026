interface PressEvent {
  readonly target: Element
  readonly stopPropagation: () => void
}

const isOnControl = ({ target }: PressEvent) =>
  target.closest('a, input, select, textarea') !== null

/** Text is often marked past the edge of its field, which keeps the focus. */
const isMarkingText = () => document.activeElement?.matches('input, textarea') ?? false

/**
 * For what lies in an area that is pressed as a whole. A browser hands a press on one of its own
 * controls, such as a switch, on to the area; here it ends with the control.
 */
export const controlPresses: object = {
  onClick: (event: PressEvent) => {
    if (isOnControl(event) || isMarkingText()) event.stopPropagation()
  },
  onStartShouldSetResponder: isOnControl,
}

const stop = (event: PressEvent) => event.stopPropagation()

/**
 * For a layer over the whole window. React hands its presses on to the row that drew it, which
 * would open. It takes the focus itself, so that Space doesn't press the first of its buttons.
 */
export const windowLayer: object = { onClick: stop, onKeyDown: stop, tabIndex: -1 }

/** Without it, a browser scrolls the page as soon as the finger moves. */
export const dragHandleStyle: object = { cursor: 'grab', touchAction: 'none' }

/** For a table on a page that is turned sideways: pulled past its edge, it would turn the page. */
export const ownPullsStyle: object = { overscrollBehaviorX: 'contain' }
