import { getStore } from '@/store/getStore'
import { leagueNow } from '@/util/leagueTime'

/** The app's current time, which developers can change. */
export const currentDate = () =>
  new Date(getStore().getState().debugState.timeTravel || leagueNow())

export const currentTime = () => currentDate().getTime()
