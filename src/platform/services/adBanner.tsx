import { Component } from 'react'
import { Image, type ImageStyle, type StyleProp } from 'react-native'
import { serverOrigin } from '../network/server'
import { buildSetting } from '../system/buildSettings'

interface AdRequest {
  readonly unitId: string
  /** The ad service's name for a size, or "<width>x<height>" in points. */
  readonly size: string
  readonly customTargeting: Readonly<Record<string, string>>
  /** True unless the user has agreed to personalised ads. */
  readonly requestNonPersonalizedAdsOnly: boolean
}

interface Props extends AdRequest {
  readonly onAdFailedToLoad: () => void
  readonly onAdLoaded: () => void
  readonly style?: StyleProp<ImageStyle>
}

const TIME_LIMIT = 10000

const addressOf = (request: AdRequest) => {
  const { customTargeting, requestNonPersonalizedAdsOnly, size, unitId } = request
  const service = buildSetting('EXPO_PUBLIC_AD_SERVICE_URL', `${serverOrigin()}/ads/banner`)
  const query = new URLSearchParams({
    ...customTargeting,
    npa: requestNonPersonalizedAdsOnly ? '1' : '0',
    size,
    unit: unitId,
    // Without a changing address, the device would show the cached ad.
    request: String(Math.random()).slice(2),
  })
  return `${service}?${query}`
}

/** Whether the ad service has an ad for this request. */
export const isAdAvailable = (request: AdRequest): Promise<boolean> =>
  Image.prefetch(addressOf(request)).then(
    () => true,
    () => false,
  )

/** Loads one ad when it mounts, and reports once whether it came. */
export class AdBanner extends Component<Props> {
  private readonly source = { uri: addressOf(this.props) }
  private timer: ReturnType<typeof setTimeout> | undefined
  private isAnswered = false

  // Also called when a hidden banner is shown again. By then, its ad has often loaded.
  override componentDidMount() {
    if (!this.isAnswered) this.timer = setTimeout(this.onError, TIME_LIMIT)
  }

  override componentWillUnmount() {
    clearTimeout(this.timer)
  }

  private isFirstAnswer() {
    const isFirst = !this.isAnswered
    clearTimeout(this.timer)
    this.isAnswered = true
    return isFirst
  }

  private readonly onError = () => {
    if (this.isFirstAnswer()) this.props.onAdFailedToLoad()
  }

  private readonly onLoad = () => {
    if (this.isFirstAnswer()) this.props.onAdLoaded()
  }

  override render() {
    return (
      <Image
        accessibilityLabel="Advertisement"
        accessible
        onError={this.onError}
        onLoad={this.onLoad}
        resizeMode="contain"
        source={this.source}
        style={this.props.style}
      />
    )
  }
}
