import { COUNTRY_CODES } from '@/config/bootstrap/countries'
import { getCountry, getPerksConfig } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PERKS_UPSELL } from '@/config/features/features'
import type { ConfigState } from '@/store/configSlice'
import { debouncedNavigate } from './navigationFunctions'
import { SCREENS } from './screens'

/** Perks are prizes, which only users in the United States can win. */
export const arePerksOffered = (configState: ConfigState) =>
  FeatureService.shared.isKeyEnabled(FEATURE_PERKS_UPSELL) &&
  getCountry(configState) === COUNTRY_CODES.US &&
  getPerksConfig(configState).url !== ''

interface Visitor {
  readonly hasDrafted: boolean
  readonly userId: string
}

/** Opens the prizes' page, and tells it the user's id and whether they have drafted a team. */
export const openPerks = (
  { headerToken, payloadToken, title, url }: ReturnType<typeof getPerksConfig>,
  { hasDrafted, userId }: Visitor,
) => {
  if (!url) return
  const query = Object.entries({ Request: payloadToken, Data: userId, Draft: hasDrafted })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')
  debouncedNavigate(SCREENS.WEB_VIEW.KEY, {
    TITLE: title,
    HEADERS: headerToken ? { 'X-Allow-Specified-Use': headerToken } : {},
    URI: `${url}?${query}`,
  })
}
