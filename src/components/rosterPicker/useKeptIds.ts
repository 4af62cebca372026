import { useEffect, useState } from 'react'
import { textsOrNone } from '@/util/conversions'
import { parseJson } from '@/util/parseJson'
import { keepTyped, readTyped } from '../textInput/useTypedText'

type Ids = readonly string[]

/**
 * Like `useState`, for the ids of chosen players and the like. They survive a reload of the page,
 * and are forgotten when their screen closes.
 */
export const useKeptIds = <First extends Ids | undefined>(field: string, first: First) => {
  const [start] = useState(() => JSON.stringify(first ?? null))
  const [ids, setIds] = useState<First | Ids>(() => {
    const kept = readTyped(field, start)
    return kept === start ? first : textsOrNone(parseJson(kept))
  })
  useEffect(() => {
    const chosen = JSON.stringify(ids ?? null)
    if (chosen === start) return
    keepTyped(field, chosen, start)
    return () => {
      keepTyped(field, '')
    }
  }, [field, ids, start])
  return [ids, setIds] as const
}
