import { setStringAsync } from 'expo-clipboard'

/** Rejects when the text has not been copied, as where a browser forbids it. */
export const copyText = async (text: string): Promise<void> => {
  if (!(await setStringAsync(text))) throw new Error('The text could not be copied')
}
