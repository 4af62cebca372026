import { Component } from 'react'
import { StyleSheet } from 'react-native'
import type { BannerProps } from '../ads/BannerView'
import { BlingBanner } from '../ads/BlingBanner'
import { NavigationFocus } from '../ads/NavigationFocus'
import { FINE_COMPRESSION } from '../image/composerUrls'
import { Image, type ImageProps } from '../image/Image'

interface SponsorImage {
  readonly src: ImageProps['source']
  /** For screen readers. */
  readonly alt: string
}

interface Props {
  /** Country code. Without it nothing shows. */
  readonly country?: string | undefined
  /** The ad, for viewers in the United States. */
  readonly domesticConfig?:
    | Pick<BannerProps, 'adSize' | 'adUnitId' | 'customTargeting' | 'refreshKey'>
    | undefined
  /** Country code → picture, which replaces the ad. */
  readonly internationalConfig?: Readonly<Record<string, SponsorImage>> | undefined
  readonly showPlaceholder?: boolean | undefined
}

interface State {
  readonly adFailedToLoad: boolean
}

/** The "presented by" sponsor of videos or a page. After an ad has failed, the slot stays empty. */
export class BasePresBy extends Component<Props, State> {
  override state: State = { adFailedToLoad: false }

  private readonly onAdFailedToLoad = () => {
    requestAnimationFrame(() => this.setState({ adFailedToLoad: true }))
  }

  override render() {
    const { country, domesticConfig, internationalConfig, showPlaceholder = false } = this.props
    if (this.state.adFailedToLoad || !country) return null
    const picture = internationalConfig?.[country]
    if (!picture && !domesticConfig) return null
    if (!picture && domesticConfig && country === 'US') {
      return (
        <BlingBanner
          {...domesticConfig}
          onAdFailedToLoad={this.onAdFailedToLoad}
          showPlaceholder={showPlaceholder}
        />
      )
    }
    return (
      <Image
        accessibilityLabel={picture?.alt}
        compression={FINE_COMPRESSION}
        source={picture?.src}
        style={styles.picture}
      />
    )
  }
}

/** Draws the slot anew each time its screen comes into view, even after a failed ad. */
export const PresBy = (props: Props) => (
  <NavigationFocus>
    <BasePresBy {...props} />
  </NavigationFocus>
)

const styles = StyleSheet.create({ picture: { height: 32, width: 220 } })
