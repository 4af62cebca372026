import { viewportBlingSlotStyles } from '@/config/ads/blingSlotStyles'
import { InViewport } from '../viewport/scrollViewport'
import { BannerFrame } from './BannerFrame'
import { type BannerProps, BannerView } from './BannerView'

/**
 * A banner for long lists. When scrolled away, it disappears and later returns with another ad,
 * unless `isPolling` is false.
 */
export const ViewportBlingBanner = (props: BannerProps) => (
  <BannerFrame banner={props} slots={viewportBlingSlotStyles}>
    {(box) => {
      const banner = <BannerView {...props} box={box} />
      if (props.isPolling === false) return banner
      return (
        <InViewport styles={box} viewBufferPercentage={props.inViewPortBufferPercentage}>
          {banner}
        </InViewport>
      )
    }}
  </BannerFrame>
)
