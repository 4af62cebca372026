import { openDialogs } from '../views/openDialogs'
import type { share as shareOnDevice } from './share'

const copyButton = (text: string) => ({
  text: 'Copy',
  onAct: () =>
    navigator.clipboard.writeText(text).then(
      () => 'Copied',
      // The text can still be marked.
      () => 'Can’t copy',
    ),
})

/** Browsers without a share sheet show what there is to share, to be copied. */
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
