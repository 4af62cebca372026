import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { httpRequest } from '@/platform/network/http'
import { lacksHead } from '@/platform/network/lacksHead'
import { type ArticleView, withTrackingParams } from './withTrackingParams'

/** In ms. If the final address isn't known by then, the web view opens the original one. */
const REDIRECT_LIMIT = 5000

/** The page's final address with tracking parameters; null if the server refuses the page. */
export const findPage = async (url: string, view: ArticleView): Promise<string | null> => {
  const decorated = withTrackingParams(url, view)
  const address = await AdobeOmniture.visitorAppend(decorated).catch(() => decorated)
  const question = httpRequest(address, { method: 'HEAD', timeout: REDIRECT_LIMIT })
  const reply = await question.catch(() => null)
  if (!reply || lacksHead(reply.status)) return address
  if (reply.status >= 400) return null
  return reply.status < 300 ? reply.url : address
}
