import { isOnLeagueSite } from '@/config/bootstrap/selectors'
import { environmentOf } from '@/config/environment/environmentConfig'
import { privacyRequests } from '@/config/environment/hosts'
import type { RootState } from '@/store/types'

const withoutQuery = (url: string) => url.split('?')[0]

/**
 * Whether a page may open inside the app: pages of the league's site or the account site, the page
 * for privacy requests, and pages that the configuration names.
 */
export const isOwnPage = (
  url: string,
  { configState, debugState }: Pick<RootState, 'configState' | 'debugState'>,
): boolean => {
  if (!URL.canParse(url)) return false
  const address = new URL(url)
  const { qorIdPath } = environmentOf(debugState.environment)
  const named = [privacyRequests, ...Object.values(configState.bootstrap ?? {})]
  return (
    isOnLeagueSite(address) ||
    address.origin === new URL(qorIdPath).origin ||
    named.some((value) => withoutQuery(String(value)) === withoutQuery(url))
  )
}
