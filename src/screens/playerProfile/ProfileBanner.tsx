/*
 * Places the ad banner of a profile tab, targeted by player and tab; an empty player id is sent as
 * `noPlayerId`.
 */
import { Bling } from '@/components/ads/Bling'
import { CUSTOM_TARGETING } from '@/config/constants/ads'

interface Props {
  readonly playerId: string
  /** Key of the tab that shows the banner. */
  readonly title: 'filmroom' | 'overview' | 'stats'
}

export const ProfileBanner = ({ playerId, title }: Props) => (
  <Bling
    adUnitId="/playercard"
    banner
    customTargeting={{
      categoryId: playerId || 'noPlayerId',
      deviceType: CUSTOM_TARGETING.DEVICE_TYPE.PHONE,
      title,
    }}
  />
)
