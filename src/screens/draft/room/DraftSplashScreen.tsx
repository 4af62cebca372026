/*
 * Fills the screen while the draft room loads, with a logo, an ad, a spinner and a way to leave.
 * It keeps no state: its parent swaps it for the tabs, and the banner at the bottom is there for
 * connection trouble during loading.
 */
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Bling } from '@/components/ads/Bling'
import { COLORS } from '@/components/theme/colors'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { isTablet } from '@/platform/system/device'
import { DraftOfflineBanner } from '../banners/DraftOfflineBanner'
import { LeaveDraftButton } from '../header/LeaveDraftButton'

/**
 * Chosen once, when the module loads. Each `require` needs its path written out, because the
 * bundler has to find both images at build time.
 */
const logo = isTablet()
  ? require('../../../../assets/images/vuzazad-logo-large.png')
  : require('../../../../assets/images/vuzazad-logo-medium.png')

/**
 * Names the draft's route instead of going back from whatever is on top.
 */
const leave = () => NavigationService.goBack(NAVIGATORS.DRAFT_CLIENT)

/** Shown until the draft room has loaded. */
export const DraftSplashScreen = ({ mockDraft }: { readonly mockDraft: boolean }) => (
  <SafeAreaView style={styles.screen}>
    <View style={styles.wayOut}>
      <LeaveDraftButton onPress={leave} />
    </View>
    <View style={styles.content}>
      <Image source={logo} />
      <Bling
        adUnitId={mockDraft ? '/mockdraft/loading' : '/draft/loading'}
        customTargeting={{ title: 'loading' }}
        dark
        renderImmediately
        spon
      />
      <ActivityIndicator accessibilityLabel="Loading" color={COLORS.WHITE} size="large" />
    </View>
    <DraftOfflineBanner />
  </SafeAreaView>
)

/**
 * `content` takes the height that the button and the banner leave, so the logo and the spinner are
 * centred in that space and not on the whole screen.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.CERULEAN, flex: 1 },
  wayOut: { alignItems: 'flex-start', padding: 8 },
  content: { alignItems: 'center', flex: 1, gap: 24, justifyContent: 'center' },
})
