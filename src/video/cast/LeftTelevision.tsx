import { lazy, Suspense, useState } from 'react'
import { useHasStarted } from '@/loading/useHasStarted'
import { televisionVideo } from './televisionVideo'

/** If its code can't be loaded, the next start tries again. */
const ReturnToTelevision = lazy(() =>
  import('../players').then(
    (players) => ({ default: players.ReturnToTelevision }),
    () => ({ default: () => null }),
  ),
)

/** After a restart of the app, returns to the television that has played on without it. */
export const LeftTelevision = () => {
  const [video] = useState(televisionVideo.get)
  if (!useHasStarted() || !video) return null
  return (
    <Suspense fallback={null}>
      <ReturnToTelevision video={video} />
    </Suspense>
  )
}
