import { useRef, useState } from 'react'
import { useStillWanted } from '@/navigation/useStillWanted'
import type { DirectoryQuery } from './directoryQuery'

interface Search {
  /** The query that the listed leagues answer. */
  readonly answered: DirectoryQuery
  /** How long a change waits for the next one, in milliseconds. */
  readonly pause?: number
  /** Says whether the answer has come. */
  readonly search: (changes: DirectoryQuery) => Promise<boolean>
}

const NONE: DirectoryQuery = {}

/** What the user has changed in the directory's query since its last answer. */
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
    // Another screen has searched since, or "CLEAR ALL".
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
    // It is sent even when the screen has closed by then.
    else timer.current = setTimeout(() => send(wanted, isWanted), pause)
  }

  return { change, query: { ...answered, ...changes }, retry: () => change(changes), status }
}
