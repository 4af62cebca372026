import { setStringAsync } from 'expo-clipboard'

/** Rejects if the text couldn't be copied, for example because the browser forbids it. */
export const copyText = async (text: string): Promise<void> => {
  if (!(await setStringAsync(text))) throw new Error('Couldn’t copy the text')
}
