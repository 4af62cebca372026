/*
 * Wraps a selectable player card for the roster list and adds the player's id to its callbacks, so
 * that all cards can share the same two functions.
 */
import { type ComponentProps, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RosterRow } from '@/domain/roster/rosterRows'
import { SelectablePlayerCard } from '../playerCard/SelectablePlayerCard'

type CardProps = ComponentProps<typeof SelectablePlayerCard>

interface Props extends RosterRow, Pick<CardProps, 'adConfig' | 'analytics' | 'hidePlayerRank'> {
  readonly isChosen: boolean
  readonly onChoose: (playerId: string) => void
  readonly onOpen: (playerId: string) => void
}

/**
 * `memo` compares props one by one, by identity. Ticking a player redraws just the card whose
 * `isChosen` changed, as long as the other props stay the same objects.
 */
export const RosterPickerCard = memo(
  ({ card, isChosen, onChoose, onOpen, playerId, ...ofAvatar }: Props) => (
    <View style={styles.card}>
      <SelectablePlayerCard
        {...card}
        {...ofAvatar}
        onPress={() => onOpen(playerId)}
        onSelect={() => onChoose(playerId)}
        raised
        selected={isChosen}
      />
    </View>
  ),
)

const styles = StyleSheet.create({ card: { paddingBottom: 8 } })
