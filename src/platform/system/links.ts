import { Linking } from 'react-native'

/** The address by which other sites return users to the app. */
export const wayBack = 'qorff://'

/** The link that launched the app, if any. */
export const launchUrl = (): Promise<string | null> => Linking.getInitialURL()

export const onUrl = (listener: (url: string) => void): (() => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
  return () => subscription.remove()
}

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url)

export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url)
}
