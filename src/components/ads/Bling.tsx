import { type ConnectedProps, connect } from 'react-redux'
import { toUnitId } from '@/config/ads/adUnits'
import { type BannerFlags, getEnumParams } from '@/config/ads/bannerKinds'
import { CUSTOM_TARGETING } from '@/config/constants/ads'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_AD_TEST } from '@/config/features/features'
import { getLeagueSettings } from '@/domain/league/selectors'
import { isTablet } from '@/platform/system/device'
import type { RootState } from '@/store/types'
import { keepUnchanged } from '@/util/deepMerge'
import type { BannerProps } from './BannerView'
import { BlingBanner } from './BlingBanner'
import { ViewportBlingBanner } from './ViewportBlingBanner'

const { BACKGROUND, DEVICE_TYPE } = CUSTOM_TARGETING

const connector = connect(
  ({ leagueState, selectedState: { leagueId } }: RootState) => ({
    leagueSpon: getLeagueSettings({ leagueId, leagueState })?.siteName,
  }),
  null,
  null,
  // Most screens make a new `customTargeting` each time they are drawn.
  { areOwnPropsEqual: (now, before) => keepUnchanged(before, now) === before },
)

interface Props extends BannerFlags, BannerProps, ConnectedProps<typeof connector> {
  /** The last part of the ad unit's path, such as "/home", or `TEST_INTERSTITIAL`. */
  readonly adUnitId: string
  /** Requests an ad for a dark background. */
  readonly dark?: boolean
  readonly renderImmediately?: boolean
  /** For long lists: loads another ad each time the banner scrolls back into view. */
  readonly viewportTracking?: boolean
}

/** A banner. Its flag, such as `leaderboard`, chooses the size and the slot. */
export const BaseBling = ({ dark, leagueSpon, viewportTracking, ...banner }: Props) => {
  const { slot, ...size } = getEnumParams(banner, isTablet())
  const Banner = viewportTracking ? ViewportBlingBanner : BlingBanner
  return (
    <Banner
      {...size}
      {...banner}
      adUnitId={toUnitId(banner.adUnitId)}
      customTargeting={{
        background: dark ? BACKGROUND.DARK : BACKGROUND.LIGHT,
        deviceType: isTablet() ? DEVICE_TYPE.TABLET : DEVICE_TYPE.PHONE,
        leagueSpon,
        slot,
        test: FeatureService.shared.isKeyEnabled(FEATURE_AD_TEST),
        ...banner.customTargeting,
      }}
    />
  )
}

export const Bling = connector(BaseBling)
