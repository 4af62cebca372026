import { getStore } from '@/store/getStore'

/** The app's current time, which developers can change. */
export const currentDate = () => new Date(getStore().getState().debugState.timeTravel || Date.now())

export const currentTime = () => currentDate().getTime()
