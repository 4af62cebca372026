/*
 * Places the three ads of the roster page, which share one ad unit and differ in format, targeting
 * and height.
 */
import { type ComponentProps, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { PageBanner } from '@/components/ads/PageBanner'
import { isTablet } from '@/platform/system/device'

interface Props {
  /** The season and week for which the ad is chosen: "2025_REG_5". */
  readonly categoryId: string
}

/**
 * `targeting` is spread last, so it can add to the common values or replace them. For the free
 * agents this gives `categoryId` "2025_REG_5", `title` "roster" and `slot` "topfa".
 */
const placeOf = (
  { categoryId }: Props,
  targeting: ComponentProps<typeof Bling>['customTargeting'] = {},
) => ({
  adUnitId: '/myteam/roster',
  customTargeting: { categoryId, title: 'roster', ...targeting },
})

// Memoised, so that new points don't redraw the ads.

export const TeamSponsor = memo((props: Props) => (
  <View style={styles.sponsor}>
    <Bling {...placeOf(props)} dark spon />
  </View>
))

export const FreeAgentsSponsor = memo((props: Props) => (
  <Bling {...placeOf(props, { slot: 'topfa' })} spon2 />
))

export const RosterBanner = memo((props: Props) => (
  <View style={styles.banner}>
    <PageBanner {...placeOf(props)} />
  </View>
))

const centred = { alignItems: 'center', justifyContent: 'center' } as const

/**
 * `isTablet` is asked once, when the module loads, so the banner's height stays the same from then
 * on.
 */
const styles = StyleSheet.create({
  sponsor: { ...centred, height: 46 },
  banner: { ...centred, height: isTablet() ? 122 : 82 },
})
