import { getStore } from '@/store/getStore'

/** What the app takes for now: a developer can set another time. */
export const currentDate = () => new Date(getStore().getState().debugState.timeTravel || Date.now())

export const currentTime = () => currentDate().getTime()
