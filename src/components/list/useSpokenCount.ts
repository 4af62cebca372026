import { useEffect, useEffectEvent, useRef } from 'react'
import { i18nService } from '@/i18n/i18nService'
import { announce } from '@/platform/system/screenReader'

/**
 * Lets the screen reader say how many results a search has. `search` identifies the search, and is
 * null until its results have loaded.
 */
export const useSpokenCount = (count: number, search: unknown) => {
  const told = useRef<unknown>(null)
  const tell = useEffectEvent(() => announce(i18nService.t('playerFilter.found', { count })))
  useEffect(() => {
    if (search === null || search === told.current) return
    // The first list isn't a search result.
    if (told.current !== null) tell()
    told.current = search
  }, [search])
}
