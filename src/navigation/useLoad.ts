import { useState } from 'react'
import { type Subject, useShown } from './useShown'
import { useStillWanted } from './useStillWanted'

/**
 * Loads when a screen comes into view, and anew when what it shows is of something else. It tells
 * how the newest load stands, and `reload` is for whoever wants to try again.
 */
export const useLoad = (
  isShown: boolean,
  load: () => Promise<boolean>,
  subject: Subject = [],
): { readonly reload: () => void; readonly status: 'loading' | 'loaded' | 'failed' } => {
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const ask = useStillWanted()

  const reload = async () => {
    const isWanted = ask()
    setStatus('loading')
    const hasWorked = await load()
    if (isWanted()) setStatus(hasWorked ? 'loaded' : 'failed')
  }

  useShown(isShown, reload, subject)
  return { reload, status }
}
