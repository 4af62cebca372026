import {
  useEffect,
  useImperativeHandle,
  useInsertionEffect,
  useLayoutEffect,
  useState,
} from 'react'
import type { EngineProps } from './engine'
import type { MediaEngine } from './MediaEngine'

/** Creates an engine that lives as long as its component, even while the screen is hidden. */
export const useEngine = <Props extends EngineProps, Engine extends MediaEngine<Props>>(
  props: Props,
  create: (props: Props) => Engine,
): Engine => {
  const [engine] = useState(() => create(props))
  useLayoutEffect(() => {
    engine.props = props
  })
  useLayoutEffect(() => () => engine.hide(), [engine])
  useImperativeHandle(props.ref, () => engine, [engine])
  useEffect(() => engine.announce(), [engine])
  // Other effects also end when the screen is hidden, which would lose the video.
  useInsertionEffect(() => () => queueMicrotask(() => engine.end()), [engine])
  return engine
}
