import { useSyncExternalStore } from 'react'
import { observed } from '@/util/observed'

/**
 * Counts the moments that make loaded data outdated: a kickoff, the end of a week's last game, the
 * turn of the week, and a draft that opens or ends.
 */
export const seasonMoment = observed(0)

export const useSeasonMoment = () => useSyncExternalStore(seasonMoment.subscribe, seasonMoment.get)
