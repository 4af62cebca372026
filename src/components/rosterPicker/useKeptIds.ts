import { useEffect, useState } from 'react'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { getStore } from '@/store/getStore'
import { textsOrNone } from '@/util/conversions'
import { parseJson } from '@/util/parseJson'
import { keepTyped, readTyped } from '../textInput/useTypedText'

type Ids = readonly string[]

/**
 * Like `useState`, for the ids of chosen players and the like. They survive a reload of the page,
 * and are forgotten when their screen closes. Each league keeps its own, since leagues share players
 * and use the same ids for their teams.
 */
export const useKeptIds = <First extends Ids | undefined>(name: string, first: First) => {
  const [leagueId] = useState(() => getSelectedLeagueId(getStore().getState().selectedState))
  const field = `${name}.${leagueId}`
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
