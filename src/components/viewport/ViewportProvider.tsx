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
import { NOTHING_SEEN, ViewportContext } from './ViewportContext'

// biome-ignore lint/suspicious/noReactNativeDeepImports: Nothing is imported: the platform's types leave the function out.
declare module 'react-native/Libraries/Animated/Animated' {
  namespace Animated {
    /** Makes a handler that also calls `listener`. `handler` can be an `Animated.event`. */
    function forkEvent<Handler>(handler: Handler | undefined, listener: Handler): Handler
  }
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

/** A scroll view or a list. The platform's types leave out `getInnerViewRef`. */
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
  /** One scroll view or list. */
  readonly children: ReactElement<ScrollerProps>
}

const SCROLL_WAIT = 100

/** Tells the views inside a scroll container which part of the content is in view. */
export const ViewportProvider = ({ children }: Props) => {
  const child = Children.only(children)
  const scroller = useRef<Scroller>(null)
  const [seen, setSeen] = useState(NOTHING_SEEN)
  const [viewportHandle, setViewportHandle] = useState<HostInstance | null>(null)

  useEffect(() => {
    scrollByKeys(scroller.current)
    // The view of the content. Positions relative to it don't change with scrolling.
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

  // The child's own handler can be an `Animated.event`, which `forkEvent` supports.
  const { onScroll: onChildScroll } = child.props
  const onScroll = useMemo(
    () => Animated.forkEvent(onChildScroll, followScroll),
    [followScroll, onChildScroll],
  )

  // Memoised, so that scrolling doesn't redraw the list.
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
