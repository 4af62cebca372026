import { useRef, useState } from 'react'
import { useStillWanted } from '@/loading/useStillWanted'
import type { DirectoryQuery } from './directoryQuery'

interface Search {
  /** The query of the listed leagues. */
  readonly answered: DirectoryQuery
  /** How long a change waits for further changes, in ms. */
  readonly pause?: number
  /** Resolves with whether the search has worked. */
  readonly search: (changes: DirectoryQuery) => Promise<boolean>
}

const NONE: DirectoryQuery = {}

/** The user's changes to the directory's query, until the server has answered them. */
export const useDirectoryChanges = ({ answered, pause = 0, search }: Search) => {
  const [changes, setChanges] = useState(NONE)
  const [status, setStatus] = useState<'answered' | 'failed' | 'loading'>('answered')
  const [lastAnswered, setLastAnswered] = useState(answered)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const ask = useStillWanted()

  const settle = () => {
    setChanges(NONE)
    setStatus('answered')
  }
  if (answered !== lastAnswered) {
    setLastAnswered(answered)
    // A newer search, by another screen or "CLEAR ALL", replaces the changes that failed.
    if (status === 'failed') settle()
  }

  const send = async (wanted: DirectoryQuery, isWanted: () => boolean) => {
    const hasCome = await search(wanted)
    if (!isWanted()) return
    if (hasCome) settle()
    else setStatus('failed')
  }

  const change = (fields: DirectoryQuery) => {
    const wanted = { ...changes, offset: 0, ...fields }
    const isWanted = ask()
    setChanges(wanted)
    setStatus('loading')
    clearTimeout(timer.current)
    if (!pause) send(wanted, isWanted)
    // The search is sent even if the screen closes meanwhile.
    else timer.current = setTimeout(() => send(wanted, isWanted), pause)
  }

  return { change, query: { ...answered, ...changes }, retry: () => change(changes), status }
}
