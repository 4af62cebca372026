/*
 * Asks the betting service for home's product and hands it to `VedovaWidget`. Until a product has
 * arrived, and whenever there is none, nothing is drawn. The count of rounds serves only as the
 * widget's `key`.
 */
import { useState, useSyncExternalStore } from 'react'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_VEDOVA_HOME } from '@/config/features/features'
import { useShown } from '@/loading/useShown'
import { hasFanEngagement } from '@/platform/services/fanEngagement'
import { rounds } from '../rounds'
import { VedovaWidget } from './VedovaWidget'
import { fetchVedovaProductName, type VedovaProduct } from './vedovaProducts'

interface Props {
  readonly isStage: boolean
  readonly placement: string
}

const isAllowed = () =>
  hasFanEngagement() &&
  FeatureService.shared.isKeyEnabled(FEATURE_VEDOVA_HOME) &&
  isSDKEnabled('fanWidgets')

/** The betting service's product for home, if there is one. */
export const BettingWidget = ({ isStage, placement }: Props) => {
  const round = useSyncExternalStore(rounds.subscribe, rounds.get)
  // An empty object stands for both "not loaded yet" and "no product"; the missing `productName`
  // keeps the widget away in either case.
  const [product, setProduct] = useState<Partial<VedovaProduct>>({})

  useShown(true, async () => {
    // If one condition isn't met, no request is sent.
    if (isAllowed()) setProduct(await fetchVedovaProductName({ isStage, placement }))
  })

  // Each round loads a new widget.
  return product.productName ? <VedovaWidget {...product} key={round} /> : null
}
