import { useRef, useState } from 'react'
import { type Subject, useShown } from './useShown'
import { useStillWanted } from './useStillWanted'

/** How the newest load stands, and `reload` for whoever wants to try again. */
interface Loading {
  readonly reload: () => Promise<boolean>
  readonly status: 'loading' | 'loaded' | 'failed'
}

type UseLoad = (isShown: boolean, load: () => Promise<boolean>, subject?: Subject) => Loading

const useLoading = (load: () => Promise<boolean>): Loading => {
  const [status, setStatus] = useState<Loading['status']>('loading')
  const ask = useStillWanted()

  const reload = async () => {
    const isWanted = ask()
    setStatus('loading')
    const hasWorked = await load()
    if (isWanted()) setStatus(hasWorked ? 'loaded' : 'failed')
    return hasWorked
  }
  return { reload, status }
}

/** Loads when a screen comes into view, and anew when what it shows is of something else. */
export const useLoad: UseLoad = (isShown, load, subject) => {
  const loading = useLoading(load)
  useShown(isShown, loading.reload, subject)
  return loading
}

interface KeptLoading extends Loading {
  readonly isRefreshing: boolean
  /** Loads anew with what is held in view, for whoever pulls the list down. */
  readonly refresh: () => Promise<boolean>
}

const NOT_YET = { hasWorked: false, subject: '' }

/** The same for a screen that keeps itself up to date: whoever comes back finds it as it stands. */
export const useLoadOnce = (
  isShown: boolean,
  load: () => Promise<boolean>,
  subject: Subject = [],
): KeptLoading => {
  const shown = JSON.stringify(subject)
  const newest = useRef({ subject: '' })
  const [ended, setEnded] = useState(NOT_YET)
  const [isRefreshing, setRefreshing] = useState(false)
  const { hasWorked } = ended
  const hasEnded = ended.subject === shown

  // A load goes on behind an error view, and its end counts when the screen comes back.
  const run = async () => {
    const own = { subject: shown }
    newest.current = own
    const outcome = await load()
    if (newest.current === own) {
      setEnded({ hasWorked: outcome, subject: shown })
      setRefreshing(false)
    }
    return outcome
  }
  const reload = () => {
    setEnded(NOT_YET)
    return run()
  }
  const refresh = () => {
    setRefreshing(true)
    return run()
  }
  const loadOnce = () => {
    if (newest.current.subject !== shown || (hasEnded && !hasWorked)) reload()
  }
  useShown(isShown, loadOnce, subject)

  const outcome = hasWorked ? 'loaded' : 'failed'
  return { isRefreshing, refresh, reload, status: hasEnded ? outcome : 'loading' }
}
