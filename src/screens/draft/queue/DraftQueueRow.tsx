import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ConcernedContext } from '@/components/button/concernedButtons'
import { BarredMove } from '@/components/player/BarredMove'
import { PlayerInfo } from '@/components/player/PlayerInfo'
import { SortHandle, type SortHandleProps } from '@/components/sortableList/SortHandle'
import { COLORS } from '@/components/theme/colors'
import { shadow } from '@/components/theme/shadow'
import type { LiveDraftPlayer } from '@/domain/draft/types'
import { isTablet } from '@/platform/system/device'
import { trackingValues } from '@/tracking/trackingValues'
import type { Move } from '../players/useMove'

interface ActionProps {
  /** Whether the user's roster has room for the player. */
  readonly hasPlace: boolean
  /** The user has drafted the player, but the server hasn't confirmed it yet. */
  readonly isChosen: boolean
  readonly move: Move
  /** Removes the player from the queue. */
  readonly onRemove: () => void
  readonly onTake: () => void
}

interface Props extends ActionProps, SortHandleProps {
  readonly onPlayerPress: () => void
  readonly player: LiveDraftPlayer
  /** Highlights the player as Velora's recommendation. */
  readonly velora: boolean
}

/** Drafts or nominates the player on the user's turn. Otherwise removes them from the queue. */
const QueueAction = ({ hasPlace, isChosen, move, onRemove, onTake }: ActionProps) => {
  if (move === 'QUEUE') {
    return (
      <Button
        accessibilityHint="Removes player from queue"
        accessibilityLabel="Remove Player"
        on
        onPress={onRemove}
        watch
      />
    )
  }
  if (move === 'PICK' && !hasPlace) return <BarredMove barred="NO_PLACE" />
  return (
    <Button
      accessibilityLabel="Add Player"
      add
      disabled={move === 'DISABLED'}
      loading={isChosen}
      onPress={onTake}
    />
  )
}

/** A player in the user's queue, with a handle to change the order. */
export const DraftQueueRow = (props: Props) => {
  const { hasPlace, isChosen, move, onPlayerPress, onRemove, onTake, player, velora, ...handle } =
    props
  return (
    <View style={[styles.row, !isTablet() && styles.inset, velora && styles.velora]}>
      <ConcernedContext value={player.name ?? ''}>
        <QueueAction {...{ hasPlace, isChosen, move, onRemove, onTake }} />
      </ConcernedContext>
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
