import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location'
import { showDialog } from '../views/dialog'

/** The explanation that the app shows before the system asks for the second time. */
export interface LocationReason {
  readonly title: string
  readonly message: string
  readonly buttonPositive: string
}

/** Some pages in browsers can't ask. */
export const canAskForLocation = (): boolean => true

/** An approximate location is enough, since the app only needs the user's region. */
export const hasLocationPermission = async (): Promise<boolean> =>
  (await getForegroundPermissionsAsync()).granted

const explain = ({ buttonPositive, message, title }: LocationReason) =>
  new Promise<void>((resolve) => {
    showDialog({ title, message, buttons: [{ text: buttonPositive, onPress: () => resolve() }] })
  })

export const askForLocation = async (reason: LocationReason): Promise<boolean> => {
  const { canAskAgain, status } = await getForegroundPermissionsAsync()
  // After a refusal Android asks only once more, so the app first explains why.
  if (status === 'denied' && canAskAgain) await explain(reason)
  return (await requestForegroundPermissionsAsync()).granted
}
