import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'

/** The ad at the top of both tabs of the waivers screen. */
export const WaiversAd = ({ title }: { readonly title: 'waivers' | 'waivers-report' }) => (
  <View style={styles.row}>
    <Bling adUnitId="/myteam/waivers" customTargeting={{ title }} spon />
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', height: 46, justifyContent: 'center' },
})
