import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { FEED_AD } from './feedAds'

/** The sponsor's banner above the feed, and above the news. */
export const SponsorAd = () => (
  <View style={styles.row}>
    <Bling spon {...FEED_AD} />
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', height: 46, justifyContent: 'center' },
})
