import { useSyncExternalStore } from 'react'
import { observed } from '@/util/observed'

/**
 * A kickoff, the end of a week's last game, the turn of the week, a draft that opens or ends: from
 * each of them on, what was loaded before no longer tells how the season stands. It counts them.
 */
export const seasonMoment = observed(0)

export const useSeasonMoment = () => useSyncExternalStore(seasonMoment.subscribe, seasonMoment.get)
