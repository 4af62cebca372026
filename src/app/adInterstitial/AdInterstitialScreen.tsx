import type { Route } from '@react-navigation/native'
import { Component } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Bling } from '@/components/ads/Bling'
import { HeaderButton } from '@/components/header/HeaderButton'
import { HEADER_ICON_COLOR_LIGHT } from '@/components/header/navigationStyles'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { COLORS } from '@/components/theme/colors'
import type { Targeting } from '@/config/ads/targeting'
import { NavigationService } from '@/navigation/NavigationService'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { decimal, orElse, text } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

interface Ad {
  /** Below the app's account, such as "/draft". */
  readonly adUnitId: string
  readonly customTargeting: Targeting
  /** How long the ad shows before it can be closed. */
  readonly closeDelaySeconds: number
}

type Props = Ad & FocusProps

interface State {
  readonly closeButtonVisible: boolean
}

/** An ad that fills the screen. Without an ad the screen leaves by itself. */
export class BaseAdInterstitialScreen extends Component<Props, State> {
  override state: State = { closeButtonVisible: false }

  private hasLeft = false
  private timer: ReturnType<typeof setTimeout> | undefined

  override componentDidMount() {
    this.hasLeft = false
  }

  override componentWillUnmount() {
    this.hasLeft = true
    clearTimeout(this.timer)
  }

  private readonly onAdLoaded = () => {
    if (this.hasLeft) return
    clearTimeout(this.timer)
    const showCloseButton = () => this.setState({ closeButtonVisible: true })
    this.timer = setTimeout(showCloseButton, this.props.closeDelaySeconds * 1000)
  }

  // The user may have left already, and would lose the screen that he went to.
  private readonly onAdFailedToLoad = () => {
    if (!this.hasLeft && this.props.isFocused) this.onClose()
  }

  private readonly onClose = () => NavigationService.goBack()

  override render() {
    const { adUnitId, customTargeting } = this.props
    return (
      <View style={styles.container}>
        <SafeAreaView edges={['top', 'left', 'right']} mode="margin" style={styles.content}>
          <Bling
            adUnitId={adUnitId}
            customTargeting={customTargeting}
            interstitial
            onAdFailedToLoad={this.onAdFailedToLoad}
            onAdLoaded={this.onAdLoaded}
            // It is in view from the start, also where the window is too narrow for the whole of it.
            renderImmediately
          />
          {this.state.closeButtonVisible ? (
            <View style={styles.closeButton}>
              <HeaderButton
                accessibilityHint="Close the screen"
                accessibilityLabel="Close"
                color={HEADER_ICON_COLOR_LIGHT}
                icon={ICON_TYPES.VUZAZAD_CLOSE}
                onPress={this.onClose}
              />
            </View>
          ) : null}
        </SafeAreaView>
      </View>
    )
  }
}

const FocusedAdInterstitial = withNavigationFocus(BaseAdInterstitialScreen)

// In a browser a route's parameters come from the address bar.
const readAd = (params: unknown): Ad => {
  const { adUnitId, closeDelaySeconds } = recordAt(params)
  const targeting = Object.entries(recordAt(params, 'customTargeting'))
  return {
    adUnitId: orElse(text, '')(adUnitId),
    closeDelaySeconds: decimal(closeDelaySeconds) ?? 0,
    customTargeting: Object.fromEntries(targeting.map(([key, value]) => [key, String(value)])),
  }
}

export const AdInterstitialScreen = ({ route }: { readonly route: Route<string> }) => (
  <FocusedAdInterstitial {...readAd(route.params)} />
)

const styles = StyleSheet.create({
  closeButton: { position: 'absolute', right: 0, top: 0 },
  container: { backgroundColor: COLORS.CERULEAN, flex: 1 },
  content: { alignItems: 'center', flex: 1, justifyContent: 'center' },
})
