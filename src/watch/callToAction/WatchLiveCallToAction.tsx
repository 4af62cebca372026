import type { PropsWithChildren } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { Badge } from '@/components/badge/Badge'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_WATCH } from '@/config/features/features'
import { CallToActionButton } from './CallToActionButton'
import type { Offer, Wishes } from './findOffer'
import { loadGamesAndStreams, lookForOffer, useOffer } from './useOffer'

const connector = connect(null, { loadGamesAndStreams, lookForOffer })

/** The children are shown until it is known what is live. */
export interface CallToActionProps extends PropsWithChildren<Wishes> {
  /** The button's label; without one there is only a "LIVE" badge. */
  readonly text?: string
  /** The label if the Brivio channel is offered. */
  readonly brivioText?: string
  readonly gamesOnly?: boolean
  readonly onPress?: (offer: Offer) => void
}

type Props = CallToActionProps & ConnectedProps<typeof connector>

/** A button or badge for the best live stream; hidden if there is none. */
export const BaseWatchLiveCallToAction = (props: Props) => {
  const { brivioText, children, gamesOnly, onPress, text } = props
  const isOn = FeatureService.shared.isKeyEnabled(FEATURE_WATCH)
  const offer = useOffer(isOn, props, props)
  if (!isOn) return null
  if (offer === undefined) return children
  if (!offer || (gamesOnly && offer.streamType !== 'game')) return null

  const label = offer.streamType === 'brivio' ? brivioText : text
  if (label) return <CallToActionButton onPress={() => onPress?.(offer)} text={label} />
  return (
    <Badge accessibilityLabel="live" alert small topRight>
      LIVE
    </Badge>
  )
}

export const WatchLiveCallToAction = connector(BaseWatchLiveCallToAction)
