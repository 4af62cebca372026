import { i18nService } from '@/i18n/i18nService'

const CLAIMIX_LOADING_MESSAGES = 'velora.claimix.loadingMessages'

let index = -1

/** What a load says while it runs: each one something else. */
export const nextLoadingMessage = () => {
  const messages = i18nService.tArray(CLAIMIX_LOADING_MESSAGES)
  index = (index + 1) % (messages.length || 1)
  return messages[index] ?? ''
}
