/*
 * Runs judgeRequest against a web view that was given ARTICLE, one row for each circumstance, and
 * compares the verdict.
 */
import type { NavigationRequest } from '@/platform/views/webView'
import { judgeRequest } from './pageRequests'

const ARTICLE = 'https://qor.test/article?zone=article'
const OTHER = 'https://qor.test/other'

/**
 * A row names only what differs from a plain click on a link in the main document.
 */
interface Circumstances extends Partial<NavigationRequest> {
  readonly isLoading?: boolean
}

test.each<[string, string, Circumstances, string]>([
  ['the article itself', ARTICLE, {}, 'load'],
  ['another page', OTHER, {}, 'decorate'],
  ['a page that the user goes back to', OTHER, { navigationType: 'backforward' }, 'load'],
  ['a frame inside the article', OTHER, { mainDocumentUrl: ARTICLE }, 'load'],
  ['a page over plain http', 'http://qor.test/other', {}, 'leave'],
  ['a page of the local league, which has no https', 'http://10.0.2.2:4100/other', {}, 'decorate'],
  ['an address that starts like the local league’s', 'http://10.0.2.2:41000/other', {}, 'leave'],
  ['a redirect of a loading page', OTHER, { isLoading: true }, 'load'],
  ['a redirect to plain http', 'http://qor.test/other', { isLoading: true }, 'leave'],
])('how the web view handles %s', (_name, url, { isLoading = false, ...request }, verdict) => {
  // The row's fields are spread last, so they win over these defaults. By default mainDocumentUrl
  // equals url, which means "not a frame"; the frame row sets it to ARTICLE while url is OTHER.
  const asked = { mainDocumentUrl: url, navigationType: 'click', url, ...request }
  expect(judgeRequest(asked, { isLoading, redirectUrl: ARTICLE })).toBe(verdict)
})
