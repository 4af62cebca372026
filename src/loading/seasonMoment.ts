import { useSyncExternalStore } from 'react'
import { observed } from '@/util/observed'

/**
 * Counts the moments that make all loaded data outdated, such as a kickoff, the turn of the week,
 * the end of a draft, or the return of a lost connection.
 */
export const seasonMoment = observed(0)

export const useSeasonMoment = () => useSyncExternalStore(seasonMoment.subscribe, seasonMoment.get)
