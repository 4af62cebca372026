/*
 * Joins a `TheoEngine`, created from the first props and kept by `useEngine`, to the view that
 * shows its picture.
 */
import { EngineView, type PictureProps } from '../EngineView'
import { useEngine } from '../useEngine'
import { TheoEngine, type TheoProps } from './TheoEngine'

export const TheoVideoPlayer = (props: TheoProps & PictureProps) => {
  const engine = useEngine(props, (first: TheoProps) => new TheoEngine(first))
  return <EngineView {...props} engine={engine} />
}
