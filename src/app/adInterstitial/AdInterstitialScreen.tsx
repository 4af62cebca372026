/*
 * Shows one ad over the whole screen and lets the user leave only after a delay. The ad's
 * callbacks set `ad`, and everything else follows from it: `shown` starts the timer that brings
 * the close button, while `missing` closes the screen without the user. Both ways out go through
 * `close`.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Bling } from '@/components/ads/Bling'
import { HeaderButton } from '@/components/header/HeaderButton'
import { HEADER_ICON_COLOR_LIGHT } from '@/components/header/navigationStyles'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { COLORS } from '@/components/theme/colors'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'

type Props = FocusProps & ParamsOf<'ad-interstitial'>

const close = () => NavigationService.goBack()

/** An ad on a screen of its own. Without an ad the screen closes by itself. */
export const BaseAdInterstitialScreen = (props: Props) => {
  const { adUnitId, closeDelaySeconds, customTargeting, isFocused } = props
  // While the answer is `awaited`, neither the timer nor the automatic closing is active.
  const [ad, setAd] = useState<'awaited' | 'shown' | 'missing'>('awaited')
  const [canBeClosed, setCanBeClosed] = useState(false)

  useEffect(() => {
    if (ad !== 'shown') return
    // The delay comes in seconds and the timer takes milliseconds: 5 becomes 5000.
    const timer = setTimeout(() => setCanBeClosed(true), closeDelaySeconds * 1000)
    // Stops the timer when the screen goes away or the ad's state changes, so a late timer can't
    // act on an earlier state.
    return () => clearTimeout(timer)
  }, [ad, closeDelaySeconds])
  // Closing is tied to focus because `goBack` acts on the navigation as a whole. If the user has
  // already moved on, it would take away another screen.
  useShown(isFocused && ad === 'missing', close)

  return (
    <View style={styles.container}>
      <SafeAreaView edges={['top', 'left', 'right']} mode="margin" style={styles.content}>
        <Bling
          adUnitId={adUnitId}
          customTargeting={customTargeting}
          interstitial
          onAdFailedToLoad={() => setAd('missing')}
          onAdLoaded={() => setAd('shown')}
          // The ad loads at once, even if the window is too narrow to show all of it.
          renderImmediately
        />
        {canBeClosed ? (
          <View style={styles.closeButton}>
            <HeaderButton
              accessibilityHint="Close the screen"
              accessibilityLabel="Close"
              color={HEADER_ICON_COLOR_LIGHT}
              icon={ICON_TYPES.VUZAZAD_CLOSE}
              onPress={close}
            />
          </View>
        ) : null}
      </SafeAreaView>
    </View>
  )
}

/**
 * The wrapper supplies `isFocused`. The base is exported too, so that it can be drawn with a fixed
 * value and without a navigator.
 */
export const AdInterstitialScreen = withNavigationFocus(BaseAdInterstitialScreen)

const styles = StyleSheet.create({
  closeButton: { position: 'absolute', right: 0, top: 8 },
  container: { backgroundColor: COLORS.CERULEAN, flex: 1 },
  content: { alignItems: 'center', flex: 1, justifyContent: 'center' },
})
