import type { NavigationRequest } from './webView'

type Page = Window & typeof globalThis

/** The page in a frame, if it is of the app's own origin: a browser lets nobody into the others. */
export const pageInFrame = ({ contentDocument }: HTMLIFrameElement): Page | null =>
  contentDocument?.defaultView ?? null

const linkOf = ({ target }: Event, { Element }: Page) =>
  target instanceof Element ? target.closest('a') : null

const withoutHash = (url: string) => url.split('#')[0]

/** Whether the link leads to another page, in the place of this one. */
const leadsOn = ({ hash, href, protocol, target }: HTMLAnchorElement, page: Page) =>
  /^https?:$/.test(protocol) &&
  ['', '_self'].includes(target) &&
  !(hash && withoutHash(href) === withoutHash(page.location.href))

/** Follows a pressed link only when `mayOpen` says so. */
export const guardLinks = (page: Page, mayOpen: (request: NavigationRequest) => boolean): void =>
  page.document.addEventListener('click', (event) => {
    const link = linkOf(event, page)
    const opensTab = event.ctrlKey || event.metaKey || event.shiftKey
    if (!link || opensTab || event.defaultPrevented || !leadsOn(link, page)) return
    const url = link.href
    if (!mayOpen({ mainDocumentUrl: url, navigationType: 'click', url })) event.preventDefault()
  })

/** The voice that a page has on Android. */
const VOICE = `window.ReactNativeWebView ??= {
  postMessage: (text) => parent.postMessage(text, location.origin),
};`

export const runInPage = ({ document }: Page, script: string): void => {
  const element = document.createElement('script')
  element.textContent = `${VOICE}\n${script}`
  document.head.append(element)
  element.remove()
}
