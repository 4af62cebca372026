import { showDialog } from '../views/dialog'
import type { share as shareOnDevice } from './share'

const copyButton = (text: string) => ({
  text: 'Copy',
  onPress: () => void navigator.clipboard.writeText(text),
})

/** Browsers without a share sheet show what there is to share, to be copied. */
export const share: typeof shareOnDevice = async ({ message, title }) => {
  if ('share' in navigator) {
    await navigator.share({ text: message, title })
  } else {
    const canCopy = 'clipboard' in navigator
    const buttons = [{ text: 'Close', style: 'cancel' as const }]
    showDialog({
      title: 'Share',
      message,
      buttons: canCopy ? [...buttons, copyButton(message)] : buttons,
    })
  }
  return { action: 'sharedAction' }
}
