import { httpRequest } from '../network/http'
import { addressOf, isMeasuring } from './measurements'

/** Without what a link or a form has added to it, which can be the user's own. */
export const pageAddress = (): string | undefined => `${location.origin}${location.pathname}`

let lastAddress: string | undefined

/** Tells whoever counts the readers of pages that this device has opened another one. */
export const reportPageView = (view: {
  readonly apikey: string
  readonly url: string
  readonly uuid: string
}): void => {
  if (!isMeasuring('pages') || view.url === lastAddress) return
  lastAddress = view.url
  const address = `${addressOf('pages')}/v2/profile?${new URLSearchParams(view)}`
  // Nobody waits for the answer, or for there to be one.
  httpRequest(address).catch(() => undefined)
}
