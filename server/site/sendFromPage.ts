import { type HttpRequest, httpRequest } from '@/platform/network/http'
import { learnMemory } from '@/platform/network/sendChange'
import { MEMORY_HEADER, REMEMBERED_FOR } from '../http/rememberedFor'

/** Sends a change from a page of the league, as the app does: until it has an answer, within limits. */
export const sendFromPage = (address: string, request: HttpRequest) => {
  // The app learns this from earlier replies, but a page may not have had any.
  const headers = new Headers({ [MEMORY_HEADER]: String(REMEMBERED_FOR) })
  learnMemory({ headers, url: address })
  return httpRequest(address, { ...request, isChange: true, method: 'POST' }).catch(() => {
    throw new Error('We can’t reach QOR Razedod. Check your connection and try again.')
  })
}
