import { httpRequest } from '../network/http'
import { addressOf, isMeasuring } from './measurements'

/** Without the query and the hash, which can contain personal data. */
export const pageAddress = (): string | undefined => `${location.origin}${location.pathname}`

let lastAddress: string | undefined

/** Reports a page view to the service that counts readers. */
export const reportPageView = (view: {
  readonly apikey: string
  readonly url: string
  readonly uuid: string
}): void => {
  if (!isMeasuring('pages') || view.url === lastAddress) return
  lastAddress = view.url
  const address = `${addressOf('pages')}/v2/profile?${new URLSearchParams(view)}`
  // The answer doesn't matter.
  httpRequest(address).catch(() => undefined)
}
