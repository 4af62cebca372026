import { plainArticles } from '@/config/environment/constants'
import type { NavigationRequest } from '@/platform/views/webView'

/** Pages over plain http belong in the system's browser. */
export const isForBrowser = (url: string): boolean =>
  url.startsWith('http://') && new URL(url).origin !== plainArticles

interface Shown {
  /** The address that the web view was given. */
  readonly redirectUrl: string
  readonly isLoading: boolean
}

/**
 * What becomes of a page that the web view is about to open: it loads, it loads with the article's
 * parameters, or the system's browser gets it.
 */
export const judgeRequest = (
  { mainDocumentUrl, navigationType, url }: NavigationRequest,
  { isLoading, redirectUrl }: Shown,
): 'load' | 'decorate' | 'leave' => {
  if (isForBrowser(url)) return 'leave'
  const isFrame = url !== mainDocumentUrl
  // While a page loads, its server may send it on; decorated again, it would be sent on forever.
  const isKnown = navigationType === 'backforward' || url === redirectUrl || isLoading
  return isFrame || isKnown ? 'load' : 'decorate'
}
