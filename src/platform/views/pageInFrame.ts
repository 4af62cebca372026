import type { NavigationRequest } from './webView'

type Page = Window & typeof globalThis

/** The page in a frame; null for other origins, which browsers don't give access to. */
export const pageInFrame = ({ contentDocument }: HTMLIFrameElement): Page | null =>
  contentDocument?.defaultView ?? null

/** Whether the page can be read and used. Its pictures may still be loading. */
export const isUsable = (frame: HTMLIFrameElement): boolean => {
  const page = pageInFrame(frame)
  if (!page || page.document.readyState === 'loading') return false
  const isPainted = page.performance.getEntriesByName('first-contentful-paint').length > 0
  // Browsers hide text until its font has loaded.
  return isPainted && page.document.fonts.status === 'loaded'
}

const linkOf = ({ target }: Event, { Element }: Page) =>
  target instanceof Element ? target.closest('a') : null

const withoutHash = (url: string) => url.split('#')[0]

/** Whether the link replaces this page with another one. */
const leadsOn = ({ hash, href, protocol, target }: HTMLAnchorElement, page: Page) =>
  /^https?:$/.test(protocol) &&
  ['', '_self'].includes(target) &&
  !(hash && withoutHash(href) === withoutHash(page.location.href))

/** Links may only replace the page if `mayOpen` returns true. Links to new tabs aren't checked. */
export const guardLinks = (page: Page, mayOpen: (request: NavigationRequest) => boolean): void =>
  page.document.addEventListener('click', (event) => {
    const link = linkOf(event, page)
    const opensTab = event.ctrlKey || event.metaKey || event.shiftKey
    if (!link || opensTab || event.defaultPrevented || !leadsOn(link, page)) return
    const url = link.href
    if (!mayOpen({ mainDocumentUrl: url, navigationType: 'click', url })) event.preventDefault()
  })

/** Adds the function with which pages post messages on Android. */
const VOICE = `window.ReactNativeWebView ??= {
  postMessage: (text) => parent.postMessage(text, location.origin),
};`

export const runInPage = ({ document }: Page, script: string): void => {
  const element = document.createElement('script')
  element.textContent = `${VOICE}\n${script}`
  document.head.append(element)
  element.remove()
}
