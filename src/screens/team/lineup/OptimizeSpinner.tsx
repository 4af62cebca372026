/*
 * Fills the wait for an optimized lineup with an ad or a plain spinner. A failed ad calls
 * `onNoAd`, and the plain spinner comes only once the parent passes `hasAd` as false.
 */
import { ActivityIndicator } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { COLORS } from '@/components/theme/colors'

interface Props {
  readonly hasAd: boolean
  readonly onNoAd: () => void
}

/** The sponsor's spinner, or the app's own if there is none. */
export const OptimizeSpinner = ({ hasAd, onNoAd }: Props) =>
  hasAd ? (
    <Bling
      adUnitId="/myteam/optimize"
      customTargeting={{ slot: 'optimize-loader', title: 'optimize' }}
      onAdFailedToLoad={onNoAd}
      optimizeLineupSpinner
    />
  ) : (
    <ActivityIndicator color={COLORS.CERULEAN} size="large" />
  )
