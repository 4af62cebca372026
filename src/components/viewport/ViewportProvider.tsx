import {
  Children,
  cloneElement,
  type ReactElement,
  type Ref,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react'
import {
  Animated,
  type HostInstance,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { scrollByKeys } from '@/platform/views/scrollByKeys'
import { debounceEdges } from '@/util/debounce'
import { ViewportContext } from './ViewportContext'

// biome-ignore lint/suspicious/noReactNativeDeepImports: Nothing is imported: the platform's types leave the function out.
declare module 'react-native/Libraries/Animated/Animated' {
  namespace Animated {
    /** Tells the listener too what the handler gets, also when an animation is the handler. */
    function forkEvent<Handler>(handler: Handler | undefined, listener: Handler): Handler
  }
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

/** What scroll views and lists have in common; the platform's types leave out the content's view. */
interface Scroller {
  getScrollResponder(): { getInnerViewRef(): HostInstance | null } | null | undefined
}

interface ScrollerProps {
  readonly ref?: Ref<Scroller>
  readonly onContentSizeChange?: () => void
  readonly onLayout?: (event: LayoutChangeEvent) => void
  readonly onScroll?: (event: ScrollEvent) => void
}

interface Props {
  /** A scroll view or a list. */
  readonly children: ReactElement<ScrollerProps>
}

const SCROLL_WAIT = 100

const NOTHING_SEEN = {
  lastLayoutChange: 0,
  viewportHeight: 0,
  viewportWidth: 0,
  viewportOffsetX: 0,
  viewportOffsetY: 0,
}

/** Tells the views inside its scroll container what of the content is in view. */
export const ViewportProvider = ({ children }: Props) => {
  const child = Children.only(children)
  const scroller = useRef<Scroller>(null)
  const [seen, setSeen] = useState(NOTHING_SEEN)
  const [viewportHandle, setViewportHandle] = useState<HostInstance | null>(null)

  useEffect(() => {
    scrollByKeys(scroller.current)
    // The content's own view: measured against it, a position doesn't change with scrolling.
    setViewportHandle(scroller.current?.getScrollResponder()?.getInnerViewRef() ?? null)
  }, [])

  const [followScroll] = useState(() =>
    debounceEdges(({ nativeEvent: { contentOffset } }: ScrollEvent) => {
      const { x, y } = contentOffset
      requestAnimationFrame(() =>
        setSeen((before) => ({ ...before, viewportOffsetX: x, viewportOffsetY: y })),
      )
    }, SCROLL_WAIT),
  )

  // The child's own handler may be an animation's, which runs beside the app's code.
  const { onScroll: onChildScroll } = child.props
  const onScroll = useMemo(
    () => Animated.forkEvent(onChildScroll, followScroll),
    [followScroll, onChildScroll],
  )

  // The list itself needs no redraw for what it tells.
  const list = useMemo(
    () =>
      cloneElement(child, {
        ref: scroller,
        onContentSizeChange: () =>
          setSeen((before) => ({ ...before, lastLayoutChange: Date.now() })),
        onLayout: ({ nativeEvent: { layout } }) =>
          setSeen((before) => ({
            ...before,
            lastLayoutChange: Date.now(),
            viewportHeight: layout.height,
            viewportWidth: layout.width,
          })),
        onScroll,
      }),
    [child, onScroll],
  )
  const viewport = useMemo(() => ({ ...seen, viewportHandle }), [seen, viewportHandle])

  return <ViewportContext.Provider value={viewport}>{list}</ViewportContext.Provider>
}
