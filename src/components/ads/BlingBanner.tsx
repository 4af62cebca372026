import { useState } from 'react'
import { blingSlotStyles } from '@/config/ads/blingSlotStyles'
import { InViewPort } from '../viewport/windowViewPort'
import { BannerFrame } from './BannerFrame'
import { type BannerProps, BannerView } from './BannerView'

interface Props extends BannerProps {
  /** Loads the ad before its place is in view. */
  readonly renderImmediately?: boolean
}

/** A banner that keeps its ad when scrolled away. By default, it loads when first in view. */
export const BlingBanner = (props: Props) => (
  <BannerFrame banner={props} slots={blingSlotStyles}>
    {(box) =>
      props.isPolling === false ? (
        <BannerView {...props} box={box} />
      ) : (
        <BannerOnceSeen {...props} box={box} />
      )
    }
  </BannerFrame>
)

const BannerOnceSeen = (props: Parameters<typeof BannerView>[0] & Props) => {
  const { box, inViewPortBufferPercentage, onAdLoaded, renderImmediately = false } = props
  const [isVisible, setVisible] = useState(renderImmediately)
  const [hasAd, setHasAd] = useState(false)

  const keepAd = () => {
    onAdLoaded?.()
    setHasAd(true)
  }

  return (
    <InViewPort
      onChange={setVisible}
      styles={box}
      viewBufferPercentage={inViewPortBufferPercentage}
    >
      {isVisible || hasAd ? <BannerView {...props} onAdLoaded={keepAd} /> : null}
    </InViewPort>
  )
}
