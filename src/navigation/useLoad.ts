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

/** The same for a screen that keeps itself up to date: whoever comes back finds it as it stands. */
export const useLoadOnce: UseLoad = (isShown, load, subject = []) => {
  const loading = useLoading(load)
  const loaded = useRef('')
  const shown = JSON.stringify(subject)
  const loadOnce = async () => {
    if (loaded.current === shown) return
    loaded.current = shown
    const hasWorked = await loading.reload()
    if (!hasWorked && loaded.current === shown) loaded.current = ''
  }
  useShown(isShown, loadOnce, subject)
  return loading
}
