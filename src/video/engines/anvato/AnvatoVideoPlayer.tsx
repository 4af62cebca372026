/*
 * Creates an `AnvatoEngine` from the props that `useEngine` supplies, and shows it in an
 * `EngineView` with all props.
 */
import { EngineView, type PictureProps } from '../EngineView'
import type { EngineProps } from '../engine'
import { useEngine } from '../useEngine'
import { AnvatoEngine } from './AnvatoEngine'

export const AnvatoVideoPlayer = (props: EngineProps & PictureProps) => {
  const engine = useEngine(props, (first: EngineProps) => new AnvatoEngine(first))
  return <EngineView {...props} engine={engine} />
}
