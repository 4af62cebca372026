/*
 * Provides the two ads of the players page, a sponsor mark and a banner, both memoized and without
 * props, so renders of the page don't reach them.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { PageBanner } from '@/components/ads/PageBanner'
import { addPlayersScreenStyles } from '@/components/statsTable/statsTableStyles'
import { isTablet } from '@/platform/system/device'

/**
 * Shared by both ads, so a change here affects the two together.
 */
const AD = { adUnitId: '/myteam/players', customTargeting: { title: 'players' } }

export const PlayersSponsor = memo(() => (
  <View style={[styles.centred, addPlayersScreenStyles.sponsor]}>
    <Bling {...AD} spon />
  </View>
))

export const PlayersBanner = memo(() => (
  <View style={[styles.centred, styles.banner]}>
    <PageBanner {...AD} />
  </View>
))

/**
 * The banner's minimum height holds its space before an ad is there, so the content below moves
 * less. It is worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  banner: { marginTop: 8, minHeight: isTablet() ? 90 : 50 },
})
