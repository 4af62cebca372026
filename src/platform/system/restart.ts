import { reloadAppAsync } from 'expo'

/** The app's code lies on the device, so that it can always start anew. */
export const restartApp = async (): Promise<boolean> => {
  await reloadAppAsync()
  return true
}
