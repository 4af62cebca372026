import { StyleSheet } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Image } from '@/components/image/Image'
import { MVPD_SCREEN_PROMO_ASSET_URL, MVPD_SCREEN_PROMO_BRIVIO_URL } from '@/config/urls'
import { openUrl } from '@/platform/system/links'

const CAMPAIGN = 'icampaign=bxc-edi-prm-qorbx_qor_vuzazad_app_auth'

// Nothing to report if this fails: without a browser the user can't do anything.
const openPage = () =>
  void openUrl(`${MVPD_SCREEN_PROMO_BRIVIO_URL}?${CAMPAIGN}`).catch(() => undefined)

/** An ad for the Brivio channel, shown below the TV providers. */
export const Promotion = () => (
  <TouchableDebounce
    accessibilityLabel="QOR Brivio"
    accessibilityRole="link"
    onPress={openPage}
    style={styles.area}
  >
    <Image
      resizeMode="contain"
      source={MVPD_SCREEN_PROMO_ASSET_URL}
      style={StyleSheet.absoluteFill}
    />
  </TouchableDebounce>
)

const styles = StyleSheet.create({ area: { flex: 1, minHeight: 160 } })
