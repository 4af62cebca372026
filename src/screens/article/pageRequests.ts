import { plainArticles } from '@/config/environment/constants'
import type { NavigationRequest } from '@/platform/views/webView'

/** Pages over plain http open in the system's browser, except those of `plainArticles`. */
export const isForBrowser = (url: string): boolean =>
  url.startsWith('http://') && new URL(url).origin !== plainArticles

interface Shown {
  /** The address that the web view was given. */
  readonly redirectUrl: string
  readonly isLoading: boolean
}

/**
 * Decides about a page that the web view is about to open: "load" it, "decorate" it with tracking
 * parameters, or "leave" it to the system's browser.
 */
export const judgeRequest = (
  { mainDocumentUrl, navigationType, url }: NavigationRequest,
  { isLoading, redirectUrl }: Shown,
): 'load' | 'decorate' | 'leave' => {
  if (isForBrowser(url)) return 'leave'
  const isFrame = url !== mainDocumentUrl
  // Redirects during loading aren't decorated, because that could repeat the redirect for ever.
  const isKnown = navigationType === 'backforward' || url === redirectUrl || isLoading
  return isFrame || isKnown ? 'load' : 'decorate'
}
