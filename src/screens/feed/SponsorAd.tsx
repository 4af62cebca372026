import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { FEED_AD } from './feedAds'

/** Opens both lists of the feed's screen. */
export const SponsorAd = () => (
  <View style={styles.row}>
    <Bling spon {...FEED_AD} />
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', height: 46, justifyContent: 'center' },
})
