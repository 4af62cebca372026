import { reloadAppAsync } from 'expo'

/** Always works, since the app's code is on the device. */
export const restartApp = async (): Promise<boolean> => {
  await reloadAppAsync()
  return true
}
