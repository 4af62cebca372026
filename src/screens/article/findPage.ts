import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { httpRequest } from '@/platform/network/http'
import { type ArticleView, withTrackingParams } from './withTrackingParams'

/** A server that takes longer to say where the page is shows it just as well. */
const REDIRECT_LIMIT = 5000

/** From servers that don't answer this question, and may still have the page. */
const NO_ANSWERS: readonly number[] = [405, 501]

/**
 * Where a page is in the end, with all that it learns of the app; null when its server refuses it,
 * and would show no more than a bare reply.
 */
export const findPage = async (url: string, view: ArticleView): Promise<string | null> => {
  const decorated = withTrackingParams(url, view)
  const address = await AdobeOmniture.visitorAppend(decorated).catch(() => decorated)
  const question = httpRequest(address, { method: 'HEAD', timeout: REDIRECT_LIMIT })
  const reply = await question.catch(() => null)
  if (!reply || NO_ANSWERS.includes(reply.status)) return address
  if (reply.status >= 400) return null
  return reply.status < 300 ? reply.url : address
}
