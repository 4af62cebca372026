import {
  useEffect,
  useImperativeHandle,
  useInsertionEffect,
  useLayoutEffect,
  useState,
} from 'react'
import type { EngineProps } from './engine'
import type { MediaEngine } from './MediaEngine'

/** An engine that lives as long as its component, also while the screen around that is hidden. */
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
  // The other kinds of effect end when a screen is hidden, and its video would be lost.
  useInsertionEffect(() => () => queueMicrotask(() => engine.end()), [engine])
  return engine
}
