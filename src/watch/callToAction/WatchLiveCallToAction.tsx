import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Badge } from '@/components/badge/Badge'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { FONTS } from '@/components/theme/fonts'
import { READABLE } from '@/components/theme/readable'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_WATCH } from '@/config/features/features'
import type { Offer, Wishes } from './findOffer'
import { loadGamesAndStreams, lookForOffer, useOffer } from './useOffer'

const connector = connect(null, { loadGamesAndStreams, lookForOffer })

interface Props extends ConnectedProps<typeof connector>, Wishes {
  /** The button's label; without one there is only a badge. */
  readonly text?: string
  /** The same when the whip-around channel is offered. */
  readonly brivioText?: string
  readonly gamesOnly?: boolean
  readonly onPress?: (offer: Offer) => void
}

/** Leads to what is worth watching right now, and shows nothing while that is nothing. */
export const BaseWatchLiveCallToAction = (props: Props) => {
  const { brivioText, gamesOnly, onPress, text } = props
  const isOn = FeatureService.shared.isKeyEnabled(FEATURE_WATCH)
  const offer = useOffer(isOn, props, props)
  if (!isOn || !offer || (gamesOnly && offer.streamType !== 'game')) return null

  const label = offer.streamType === 'brivio' ? brivioText : text
  if (!label) {
    return (
      <Badge accessibilityLabel="live" alert small topRight>
        LIVE
      </Badge>
    )
  }
  return (
    <Button
      accessibilityLabel={label}
      onPress={() => onPress?.(offer)}
      testID="watchLiveCallToAction"
      watchLive
    >
      <View style={styles.buttonContainer}>
        <Icon color={READABLE.ON_BRIGHT} name={ICON_TYPES.VUZAZAD_TV} size={24} />
        <Text style={styles.buttonFont}>{label}</Text>
      </View>
    </Button>
  )
}

export const WatchLiveCallToAction = connector(BaseWatchLiveCallToAction)

const styles = StyleSheet.create({
  buttonContainer: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: 10,
    justifyContent: 'center',
  },
  buttonFont: {
    color: READABLE.ON_BRIGHT,
    fontFamily: FONTS.QUENTA_SEMI_BOLD,
    fontSize: 14,
    lineHeight: 16,
  },
})
