import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { PlayerInfo } from '@/components/player/PlayerInfo'
import { SortHandle, type SortHandleProps } from '@/components/sortableList/SortHandle'
import { COLORS } from '@/components/theme/colors'
import { shadow } from '@/components/theme/shadow'
import type { LiveDraftPlayer } from '@/domain/draft/types'
import { isTablet } from '@/platform/system/device'
import { trackingValues } from '@/tracking/trackingValues'
import type { Move } from '../players/useMove'

interface Props extends SortHandleProps {
  readonly move: Move
  readonly onPlayerPress: () => void
  /** Takes him off the queue. */
  readonly onRemove: () => void
  readonly onTake: () => void
  readonly player: LiveDraftPlayer
  /** Drawn as the one whom the user's team needs most. */
  readonly velora: boolean
}

/** A player of the user's shortlist, to be taken, dismissed or dragged into his place. */
export const DraftQueueRow = (props: Props) => {
  const { move, onPlayerPress, onRemove, onTake, player, velora, ...handle } = props
  return (
    <View style={[styles.row, !isTablet() && styles.inset, velora && styles.velora]}>
      {move === 'QUEUE' ? (
        <Button
          accessibilityHint="Removes player from queue"
          accessibilityLabel="Remove Player"
          on
          onPress={onRemove}
          watch
        />
      ) : (
        <Button
          accessibilityLabel="Add Player"
          add
          disabled={move === 'DISABLED'}
          onPress={onTake}
        />
      )}
      <View style={styles.player}>
        <PlayerInfo
          {...player}
          analytics={trackingValues.view.draftQueue}
          hidePlayerStories
          onPress={onPlayerPress}
          velora={velora}
        />
      </View>
      <View style={velora && styles.lightHandle}>
        <SortHandle {...handle} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    ...shadow({ offset: { height: 1, width: 0 }, opacity: 0.16, radius: 2 }),
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    flexDirection: 'row',
    gap: 8,
    marginVertical: 4,
    padding: 8,
  },
  inset: { marginHorizontal: 8 },
  velora: { backgroundColor: COLORS.MIDNIGHT },
  player: { flex: 1 },
  lightHandle: { backgroundColor: COLORS.WHITE, borderRadius: 8 },
})
