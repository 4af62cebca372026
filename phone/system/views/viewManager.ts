/*
 * Turns React's drawing calls into trees of view versions and answers measurements from their
 * frames. React creates or clones versions, gathers them in a child set and hands that to
 * completeRoot, which draws it and marks the layout as stale. Whatever needs frames first, the
 * queued task or a measurement, then triggers one layout through ensureLayout. The task goes on to
 * check the focus and call the listeners, which therefore find current frames.
 */
import { ownWork } from '../ownWork'
import { queueTask } from '../turns'
import { eventPriorities, registerEventHandler, sendEvent } from './events'
import { layOut } from './layout'
import { checkFocus, runCommand, tellShown } from './ownEvents'
import {
  draw,
  drawnViews,
  type Frame,
  findView,
  type Props,
  type View,
  type ViewVersion,
} from './viewTree'

let isLaidOut = true

const place = (version: ViewVersion, frame: Frame) => {
  const { props, view } = version
  const last = view.frame
  view.frame = frame
  if (!last) tellShown(version)
  // A view that moves from y 0 to y 20 sends topLayout; one whose four numbers are unchanged
  // doesn't, even though its frame is a new object.
  const isMoved =
    !last || Object.entries(frame).some(([side, at]) => last[side as keyof Frame] !== at)
  if (isMoved && props.onLayout) sendEvent(view, 'topLayout', { layout: frame })
}

const ensureLayout = () => {
  if (isLaidOut) return
  isLaidOut = true
  ownWork(() => layOut(drawnViews(), place))
}

export const placeOnScreen = (view: View): Frame => {
  ensureLayout()
  // A view that has had no layout, such as one under display "none", counts as all zeros.
  const { height = 0, width = 0, x = 0, y = 0 } = view.frame ?? {}
  if (!view.parent) return { height, width, x, y }
  // Adds up the offsets of the parents: y 20 inside a parent at y 100 gives 120.
  const around = placeOnScreen(view.parent)
  return { height, width, x: x + around.x, y: y + around.y }
}

const listeners = new Set<() => void>()

/** Calls the listener after each change of the screen. Returns a function that removes it. */
export const onDrawn = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/**
 * The new version shares its view with the old one, so tag, handle and frame carry over. Props are
 * merged: those not passed keep their old values.
 */
const redraw = (
  version: ViewVersion,
  props: Props | null,
  children: ViewVersion[],
): ViewVersion => ({
  children,
  props: { ...version.props, ...props },
  view: version.view,
})

type UseFrame = (...numbers: readonly number[]) => void

/** Simulates React Native's UI manager, with which React draws and the app measures its views. */
export const viewManager = {
  ...eventPriorities,
  appendChild: (parent: ViewVersion, child: ViewVersion) => {
    parent.children.push(child)
    return parent
  },
  appendChildToSet: (children: ViewVersion[], child: ViewVersion) => {
    children.push(child)
  },
  cloneNode: (version: ViewVersion) => redraw(version, null, version.children),
  // Starts with a fresh array, since appendChild pushes into it and must not alter the version on
  // the screen.
  cloneNodeWithNewChildren: (version: ViewVersion) => redraw(version, null, []),
  cloneNodeWithNewChildrenAndProps: (version: ViewVersion, props: Props) =>
    redraw(version, props, []),
  cloneNodeWithNewProps: (version: ViewVersion, props: Props) =>
    redraw(version, props, version.children),
  completeRoot: (screen: number, versions: readonly ViewVersion[]) => {
    ownWork(() => draw(screen, versions))
    isLaidOut = false
    // Runs after React's current work. If several drawings come before it, the first task does the
    // layout for all of them, but each still calls the listeners.
    queueTask(() => {
      ensureLayout()
      checkFocus()
      for (const listener of listeners) listener()
    })
  },
  configureNextLayoutAnimation: (_animation: object, onEnd: () => void) => queueTask(onEnd),
  createChildSet: (): ViewVersion[] => [],
  createNode: (
    tag: number,
    name: string,
    _screen: number,
    props: Props | null,
    handle: unknown,
  ): ViewVersion => ({
    children: [],
    props: props ?? {},
    view: { drawn: null, frame: undefined, handle, name, parent: null, tag },
  }),
  dispatchCommand: ({ view }: ViewVersion, command: string) => runCommand(view, command),
  findShadowNodeByTag_DEPRECATED: (tag: number) => findView(tag)?.drawn,
  getBoundingClientRect: ({ view }: ViewVersion) => {
    const { height, width, x, y } = placeOnScreen(view)
    return [x, y, width, height]
  },
  measure: ({ view }: ViewVersion, use: UseFrame) => {
    const { height, width, x, y } = placeOnScreen(view)
    // The position within the parent comes first, the one on the screen last. placeOnScreen has to
    // run before view.frame is read, as it may do the layout.
    use(view.frame?.x ?? 0, view.frame?.y ?? 0, width, height, x, y)
  },
  measureInWindow: ({ view }: ViewVersion, use: UseFrame) => {
    const { height, width, x, y } = placeOnScreen(view)
    use(x, y, width, height)
  },
  measureLayout: (
    { view }: ViewVersion,
    around: ViewVersion,
    _onFailure: () => void,
    use: UseFrame,
  ) => {
    const { height, width, x, y } = placeOnScreen(view)
    const origin = placeOnScreen(around.view)
    use(x - origin.x, y - origin.y, width, height)
  },
  registerEventHandler,
  sendAccessibilityEvent: () => undefined,
  setIsJSResponder: () => undefined,
  setNativeProps: () => undefined,
}
