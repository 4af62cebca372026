import { openDialogs } from '../views/openDialogs'
import type { share as shareOnDevice } from './share'

const copyButton = (text: string) => ({
  text: 'Copy',
  onAct: () =>
    navigator.clipboard.writeText(text).then(
      () => 'Copied',
      // The user can still select the text.
      () => 'Couldn’t copy',
    ),
})

/** Browsers without a share sheet show the text in a dialog, where the user can copy it. */
export const share: typeof shareOnDevice = async ({ message, title }) => {
  if ('share' in navigator) {
    await navigator.share({ text: message, title })
  } else {
    const close = { text: 'Close', style: 'cancel' as const }
    const buttons = 'clipboard' in navigator ? [close, copyButton(message)] : [close]
    openDialogs.add({ title: 'Share', message, buttons })
  }
  return { action: 'sharedAction' }
}
