/*
 * Draws the pool as a sortable stats table below a name and position filter, and turns presses
 * into picks or queue changes. The view from `createPoolView` arrives as props and is deferred,
 * then `usePoolSearch` filters and sorts its players into ids, and `rowOf` turns an id into a row.
 * `useMove` decides both the button that a row shows and what `press` does, so the two agree.
 * Moves are only dispatched here: their results come back through the store as new props.
 */
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import type { statDescriptions } from '@/components/player/statDescriptions'
import { useScrollOffset } from '@/components/scroll/useScrollOffset'
import { VirtualizedScrollView } from '@/components/scroll/VirtualizedScrollView'
import { StatsTable } from '@/components/statsTable/StatsTable'
import { EmptyList } from '@/components/table/EmptyList'
import { COLORS } from '@/components/theme/colors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { trackingValues } from '@/tracking/trackingValues'
import { DraftTabFrame } from '../frame/DraftTabFrame'
import { useDraftPageView } from '../frame/draftPageView'
import { draftView } from '../frame/draftView'
import { openDraftPlayer } from '../frame/openDraftPlayer'
import { useIsLow } from '../frame/useIsLow'
import { PoolFilter } from './PoolFilter'
import { takePlayer, toggleQueued } from './playerMoves'
import { getPoolRow } from './poolRow'
import { createPoolView } from './poolView'
import { useBrieflyDeferred } from './useBrieflyDeferred'
import { useMove } from './useMove'
import { usePoolSearch } from './usePoolSearch'
import { VeloraPick } from './VeloraPick'

const connector = connect(draftView(createPoolView), { takePlayer, toggleQueued })

type Props = ConnectedProps<typeof connector> & FocusProps

const HELP: keyof typeof statDescriptions = 'valueBasedRank'

const learnMore = () => debouncedNavigate(SCREENS.DRAFT_LEARN_MORE.KEY, { topic: HELP })

/** The player pool, from which the user drafts and queues players. */
export const BaseDraftPlayersScreen = (props: Props) => {
  // Each pick redraws a long list. This is deferred to keep the clock and the buttons working.
  const pool = useBrieflyDeferred(props)
  const { players, queue, recommended } = pool
  // Both arguments come from the deferred `pool`, so that the buttons fit the rows on screen. A
  // settled turn '12' without a `chosenId` gives 'PICK', a `chosenId` gives 'DISABLED', and no
  // turn gives 'QUEUE'.
  const move = useMove(pool.ownTurn, Boolean(pool.chosenId))
  // `search` is the user's newest input, for the filter. `listed` is the deferred copy from which
  // `found` and `statColumns` are made, so the table must take its header, position and sort
  // column from `listed` to match its rows.
  const { found, listed, playerIds, search, statColumns, ...actions } = usePoolSearch(pool)
  const pageView = { ...pool.pageView, pageDetail: `players:${search.position}` }
  useDraftPageView(props.isFocused, pageView)

  const { onScroll, scrollOffset } = useScrollOffset()
  // Height of the block above the table, which the table needs along with the scroll offset. It is
  // measured because the block grows when a recommendation appears and is empty when `isLow` is
  // true.
  const [tableOffset, setTableOffset] = useState(0)
  const isLow = useIsLow()

  const open = (focusedPlayer: string) =>
    openDraftPlayer({ focusedPlayer, fromAnalytics: pageView, players: found })
  // A pick also ends the search, so the full list of the chosen position is back for the next
  // turn. Queueing leaves the search open, so that several of the found players can be queued in a
  // row.
  const press = ({ playerId }: { readonly playerId: string }) => {
    if (move !== 'PICK') {
      props.toggleQueued(playerId)
      return
    }
    props.takePlayer(playerId, pool.ownTurn)
    Keyboard.dismiss()
    actions.endSearch()
  }
  // Rows also depend on the move, the chosen player and the queue, which can change while
  // `playerIds` stays the same. The table's `extraData` therefore joins all three: 'PICK', no
  // chosen player and a queue of 4 and 7 give 'PICK-undefined-4,7'.
  const rowOf = (playerId: string) => ({
    ...getPoolRow(players[playerId] ?? { playerId }, statColumns, { ...pool, move }),
    onPlayerButtonPress: press,
    onPlayerPress: open,
  })

  const tools = (
    <>
      {recommended ? (
        <VeloraPick
          analytics={trackingValues.view.draftPlayers}
          onLearnMorePress={learnMore}
          player={recommended}
        />
      ) : null}
      <PoolFilter
        name={search.name}
        onChange={actions.change}
        position={search.position}
        positions={pool.positions}
      />
    </>
  )

  return (
    <DraftTabFrame aside={tools} toolbar="draft players screen">
      <VirtualizedScrollView animated onScroll={onScroll} scrollEventThrottle={16}>
        <View onLayout={({ nativeEvent: { layout } }) => setTableOffset(layout.height)}>
          {isLow ? null : tools}
        </View>
        {found.length ? (
          <View style={styles.table}>
            <StatsTable
              analytics={trackingValues.view.draftPlayers}
              extraData={`${move}-${pool.chosenId}-${queue.join()}`}
              getPlayerData={rowOf}
              hidePlayerRank={pool.hidePlayerRank}
              offsetY={tableOffset}
              onSort={actions.sortBy}
              playerColumnHeader={listed.isSearching ? 'SEARCH RESULTS' : 'PLAYERS'}
              playerIds={playerIds}
              position={listed.position}
              scrollOffset={scrollOffset}
              sortStatId={listed.sortStatId}
              statColumns={statColumns}
            />
          </View>
        ) : null}
        {listed.isSearching && !found.length ? (
          <EmptyList
            body="Improve your chances of finding a player with less specific settings."
            header="No players found"
            iconName={ICON_TYPES.PLAYER_MULTI}
            iconSize={116}
          />
        ) : null}
      </VirtualizedScrollView>
    </DraftTabFrame>
  )
}

export const DraftPlayersScreen = withNavigationFocus(connector(BaseDraftPlayersScreen))

const styles = StyleSheet.create({ table: { backgroundColor: COLORS.WHITE } })
