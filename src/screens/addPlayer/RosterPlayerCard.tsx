/*
 * Draws one roster player with separate actions for opening the profile and for choosing the drop.
 * It is memoized, so it is redrawn when a prop changes by shallow comparison.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SelectablePlayerCard } from '@/components/playerCard/SelectablePlayerCard'
import { trackingValues } from '@/tracking/trackingValues'
import type { RosterPlayer } from './addPlayerView'
import { AVATAR_AD } from './avatarAd'

interface Props extends RosterPlayer {
  readonly hidePlayerRank: boolean
  readonly isChosen: boolean
  /**
   * Takes the id so that a parent can give all cards one stable function; a new closure per render
   * would defeat `memo`.
   */
  readonly onChoose: (playerId: string) => void
  readonly onOpen: (playerId: string) => void
}

/** Somebody who could go for the new player. */
export const RosterPlayerCard = memo(
  ({ card, hidePlayerRank, isChosen, onChoose, onOpen, playerId }: Props) => (
    <View style={styles.card}>
      <SelectablePlayerCard
        {...card}
        adConfig={AVATAR_AD}
        analytics={trackingValues.view.addPlayer}
        hidePlayerRank={hidePlayerRank}
        onPress={() => onOpen(playerId)}
        onSelect={() => onChoose(playerId)}
        raised
        selected={isChosen}
      />
    </View>
  ),
)

const styles = StyleSheet.create({ card: { paddingBottom: 8 } })
