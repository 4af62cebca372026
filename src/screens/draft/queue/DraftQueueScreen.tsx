/*
 * Shows the user's draft queue as a list whose players can be reordered, drafted, removed or
 * opened. The server's order comes from the store through `connector`, and `useArrangedQueue` lays
 * the user's latest order over it for a short time, so that a moved row doesn't jump back while
 * the server is still answering. Everything on the page reads that combined `order`, not the raw
 * `queue`. The id of the dragged row is kept here as well, because it decides whether the page
 * around the list can scroll.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { changeQueue } from '@/api/draft/commands'
import { RowButtons } from '@/components/button/RowButtons'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { VirtualizedScrollView } from '@/components/scroll/VirtualizedScrollView'
import { SortableList } from '@/components/sortableList/SortableList'
import { EmptyList } from '@/components/table/EmptyList'
import { DEFAULT_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { hasPlaceFor } from '@/domain/draft/places'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { DraftTabFrame } from '../frame/DraftTabFrame'
import { useDraftPageView } from '../frame/draftPageView'
import { draftView } from '../frame/draftView'
import { openDraftPlayer } from '../frame/openDraftPlayer'
import { OFF_QUEUE, takePlayer } from '../players/playerMoves'
import { useMove } from '../players/useMove'
import { DraftQueueRow } from './DraftQueueRow'
import { createQueueView } from './queueView'

const connector = connect(draftView(createQueueView), { changeQueue, takePlayer })

type Props = ConnectedProps<typeof connector> & FocusProps

/** In ms. After this time, the queue shows the server's order again. */
const PATIENCE = 3000

/** Shows the order that the user has just chosen, while the server confirms it. */
const useArrangedQueue = (queue: readonly string[]) => {
  // Null means that the user has no order of their own, so the server's order shows unchanged.
  const [arranged, setArranged] = useState<readonly string[] | null>(null)
  // Each new arrangement clears the previous timer and starts the wait again. After moves at 0 s
  // and 2 s, the second order lasts until 5 s, and the first timer can't cut it short.
  useEffect(() => {
    if (!arranged) return
    const timer = setTimeout(() => setArranged(null), PATIENCE)
    return () => clearTimeout(timer)
  }, [arranged])
  // Players who have left the queue drop out of the user's order at once. With `arranged` [b, a,
  // c] and `queue` [a, c, d], `kept` is [a, c] and `order` is [a, c, d].
  const kept = arranged?.filter((playerId) => queue.includes(playerId)) ?? queue
  return {
    arrange: setArranged,
    // Players queued since the user changed the order are at the end.
    order: [...kept, ...queue.filter((playerId) => !kept.includes(playerId))],
  }
}

/** The players that the user wants to draft, in order. */
export const BaseDraftQueueScreen = (props: Props) => {
  const { highlightedId, isFocused, pageView, players, queue } = props
  useDraftPageView(isFocused, pageView)
  const move = useMove(props.ownTurn, Boolean(props.chosenId))
  const { arrange, order } = useArrangedQueue(queue)

  // Set when a drag starts and cleared when the row is released. If the player is drafted during
  // the drag, the id stays here, but it is no longer in `order` and so doesn't block scrolling.
  const [draggedId, setDraggedId] = useState('')

  // Clears the dragged id before anything else, so that the early return also ends the drag.
  const onReleaseRow = (playerId: string, arranged: readonly string[]) => {
    setDraggedId('')
    // The player left the queue during the drag, for example because a team drafted him.
    if (!arranged.includes(playerId)) return
    // The rank is the zero-based place in the new order: if a moves down in [a, b], the result is
    // [b, a] and its rank is 1. The new order is shown only if `changeQueue` returns a truthy
    // value. Otherwise the list stays as the server has it.
    if (props.changeQueue({ playerId, rank: arranged.indexOf(playerId) })) arrange(arranged)
  }
  // Passes the whole queue in the order shown. A player without loaded data goes along as a bare
  // id, so that nobody is missing from the list.
  const open = (focusedPlayer: string) =>
    openDraftPlayer({
      focusedPlayer,
      fromAnalytics: pageView,
      players: order.map((playerId) => players[playerId] ?? { playerId }),
    })

  return (
    <DraftTabFrame toolbar="draft queue screen">
      <VirtualizedScrollView
        contentContainerStyle={styles.column}
        // The page can't scroll during a drag, unless the dragged player leaves the queue.
        scrollEnabled={!order.includes(draggedId)}
      >
        {order.length ? (
          <RowButtons order={order}>
            <SortableList
              items={players}
              onReleaseRow={onReleaseRow}
              order={order}
              renderRow={({ item: player, ...handle }) => (
                <DraftQueueRow
                  {...handle}
                  isChosen={player.playerId === props.chosenId}
                  hasPlace={hasPlaceFor(props.openPositions, player)}
                  move={move}
                  onPlayerPress={() => open(player.playerId)}
                  onRemove={() => props.changeQueue({ playerId: player.playerId, rank: OFF_QUEUE })}
                  onStartReorder={() => setDraggedId(player.playerId)}
                  onTake={() => props.takePlayer(player.playerId, props.ownTurn)}
                  player={player}
                  velora={player.playerId === highlightedId}
                />
              )}
            />
          </RowButtons>
        ) : (
          <EmptyList
            body="Flag players to add them to your queue. This shortlist helps you prepare for upcoming draft picks."
            header="No players in your queue"
            iconBorder
            iconName={ICON_TYPES.VUZAZAD_WATCH}
            iconSize={72}
          />
        )}
      </VirtualizedScrollView>
    </DraftTabFrame>
  )
}

/**
 * The focus wrapper is outside the connector, so `isFocused` passes through the connector to the
 * screen.
 */
export const DraftQueueScreen = withNavigationFocus(connector(BaseDraftQueueScreen))

const styles = StyleSheet.create({
  column: {
    alignSelf: 'center',
    maxWidth: DEFAULT_CONTAINER_MAX_WIDTH,
    paddingVertical: 12,
    width: '100%',
  },
})
