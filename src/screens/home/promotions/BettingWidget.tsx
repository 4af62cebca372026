import { useState } from 'react'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_VEDOVA_HOME } from '@/config/features/features'
import { useShown } from '@/loading/useShown'
import { hasFanEngagement } from '@/platform/services/fanEngagement'
import { VedovaWidget } from './VedovaWidget'
import { fetchVedovaProductName, type VedovaProduct } from './vedovaProducts'

interface Props {
  readonly isStage: boolean
  readonly placement: string
  /** A new `round` loads a new widget. */
  readonly round: number
}

const isAllowed = () =>
  hasFanEngagement() &&
  FeatureService.shared.isKeyEnabled(FEATURE_VEDOVA_HOME) &&
  isSDKEnabled('fanWidgets')

/** The betting service's product for home, if there is one. */
export const BettingWidget = ({ isStage, placement, round }: Props) => {
  const [product, setProduct] = useState<Partial<VedovaProduct>>({})

  useShown(true, async () => {
    if (isAllowed()) setProduct(await fetchVedovaProductName({ isStage, placement }))
  })

  return product.productName ? <VedovaWidget {...product} key={round} /> : null
}
