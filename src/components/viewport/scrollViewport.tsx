import { type PropsWithChildren, useContext, useEffect, useRef, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { isInView, VIEW_BUFFER } from './isInView'
import { ViewportContext } from './ViewportContext'

type Props = PropsWithChildren<{
  /** Keeps the children mounted while they are out of view. */
  readonly keepVisible?: boolean
  readonly onChange?: (isVisible: boolean) => void
  readonly styles?: StyleProp<ViewStyle>
  readonly viewBufferPercentage?: number | undefined
}>

/** Draws its children while they are in view in their scroll container. */
export const InViewport = (props: Props) => {
  const { children, keepVisible, onChange, styles, viewBufferPercentage = VIEW_BUFFER } = props
  const viewport = useContext(ViewportContext)
  const { lastLayoutChange, viewportHandle } = viewport
  const view = useRef<View>(null)
  const [frame, setFrame] = useState({ left: 0, top: 0, height: 0, width: 0 })

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new layout may have moved the view.
  useEffect(() => {
    if (!viewportHandle) return
    view.current?.measureLayout(viewportHandle, (left, top, width, height) =>
      setFrame({ left, top, height, width }),
    )
  }, [lastLayoutChange, viewportHandle])

  const isVisible = isInView(
    {
      ...frame,
      left: frame.left - viewport.viewportOffsetX,
      top: frame.top - viewport.viewportOffsetY,
    },
    { height: viewport.viewportHeight, width: viewport.viewportWidth },
    viewBufferPercentage,
  )

  useEffect(() => onChange?.(isVisible), [isVisible, onChange])

  return (
    <View collapsable={false} ref={view} style={styles}>
      {isVisible || keepVisible ? children : null}
    </View>
  )
}
