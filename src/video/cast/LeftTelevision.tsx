import { lazy, Suspense, useState } from 'react'
import { useHasStarted } from '@/loading/useHasStarted'
import { sessionsToLeave } from '@/platform/services/casting/sessionsToLeave'
import { televisionVideo } from './televisionVideo'

/** If its code can't be loaded, the next start tries again. */
const ReturnToTelevision = lazy(() =>
  import('../players').then(
    (players) => ({ default: players.ReturnToTelevision }),
    () => ({ default: () => null }),
  ),
)

const isAnyLeft = () => Boolean(televisionVideo.get() || sessionsToLeave.get())

/** After a restart of the app, returns to the television that has played on without it. */
export const LeftTelevision = () => {
  const [isLeft] = useState(isAnyLeft)
  if (!useHasStarted() || !isLeft) return null
  return (
    <Suspense fallback={null}>
      <ReturnToTelevision />
    </Suspense>
  )
}
