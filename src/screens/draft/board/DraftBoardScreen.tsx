/*
 * Draws the draft as a vertical list of rounds inside a horizontal scroller, so the board can move
 * both ways. `createBoardView` shapes the store's draft into rows, and `useAutoFollow` takes the
 * same props and returns the refs and scroll handlers for both scrollers. A press on a drafted
 * player goes up from the cell to the `openDraftedPlayer` thunk; the button on the user's own
 * current pick leads to the player list.
 */
import { memo } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { FlatList } from '@/components/scroll/lists'
import { getPickOrder } from '@/domain/draft/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { ownPullsStyle } from '@/platform/views/touches'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { doesExist } from '@/util/values'
import { DraftTabFrame } from '../frame/DraftTabFrame'
import { draftPageView, useDraftPageView } from '../frame/draftPageView'
import { draftView } from '../frame/draftView'
import { openDraftPlayer } from '../frame/openDraftPlayer'
import { DraftToolbar } from '../toolbar/DraftToolbar'
import { COLUMN_WIDTH, GAP, ROW_HEIGHT } from './boardSizes'
import { type BoardRow, createBoardView } from './boardView'
import { FollowButton } from './FollowButton'
import { PickCell } from './PickCell'
import { useAutoFollow } from './useAutoFollow'

/** Opens a player's profile in a carousel with the other players of the round. */
const openDraftedPlayer =
  (focusedPlayer: string): AppThunk =>
  (_dispatch, getState) => {
    const { draftState } = getState()
    // The order of `getPickOrder` becomes the order of the carousel. Picks whose player isn't in
    // `players` drop out at the end, so a round still under way opens with just the players
    // drafted so far.
    const picks = getPickOrder({ draftState })
    const round = picks.find(({ playerId }) => playerId === focusedPlayer)?.round
    openDraftPlayer({
      focusedPlayer,
      fromAnalytics: draftPageView(draftState, trackingValues.view.draftBoard),
      players: picks
        .filter((pick) => pick.round === round)
        .map(({ playerId = '' }) => draftState.players[playerId])
        .filter(doesExist),
    })
  }

const choosePlayer = () => NavigationService.navigate(NAVIGATORS.DRAFT_PLAYERS)

const connector = connect(draftView(createBoardView), { openDraftedPlayer })

type Props = ConnectedProps<typeof connector> & FocusProps

const keyOf = ({ round }: BoardRow) => String(round)

/**
 * Lets the list find a row without measuring it: at 84 for each row, index 3 starts at 252. This
 * holds only while `Round` keeps the fixed height `ROW_HEIGHT`.
 */
const placeOf = (_rows: unknown, index: number) => ({
  index,
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
})

/** The whole draft: a row for each round and, except in custom order, a column for each team. */
export const BaseDraftBoardScreen = (props: Props) => {
  const { hasTeamBar, isFocused, isRunning, openDraftedPlayer, pageView, rows } = props
  useDraftPageView(isFocused, pageView)
  const board = useAutoFollow(props)
  const window = useWindowDimensions()
  // With 12 picks in the first round this is 80 * 12 + 4 = 964. A board narrower than the window,
  // such as 324 for 4 picks in a width of 390, is widened to it, and `styles.round` centres the
  // cells.
  const boardWidth = COLUMN_WIDTH * (rows[0]?.picks.length ?? 0) + 2 * GAP
  // Index 0 is the toolbar while there is one. Without it, index 0 would be the first round, which
  // would then stick to the top.
  return (
    <DraftTabFrame>
      <ScrollView {...board.columns} horizontal style={[styles.board, ownPullsStyle]}>
        <FlatList
          {...board.rows}
          data={rows}
          getItemLayout={placeOf}
          keyExtractor={keyOf}
          ListHeaderComponent={hasTeamBar ? teamBar : null}
          renderItem={({ item }) => <Round onPlayerPress={openDraftedPlayer} row={item} />}
          showsVerticalScrollIndicator={false}
          stickyHeaderIndices={hasTeamBar ? [0] : undefined}
          style={{ width: Math.max(boardWidth, window.width) }}
        />
      </ScrollView>
      {isRunning && !board.isAutoFollowing ? <FollowButton onPress={board.follow} /> : null}
    </DraftTabFrame>
  )
}

export const DraftBoardScreen = withNavigationFocus(connector(BaseDraftBoardScreen))

const teamBar = <DraftToolbar analytics={{ siteSection: 'draft board screen' }} />

interface RoundProps {
  readonly onPlayerPress: (playerId: string) => void
  readonly row: BoardRow
}

/**
 * Spreading `pick` hands its fields to `PickCell` one by one, so its memo compares values.
 * `getBoardRows` makes new objects at each run, so passing the object whole would render unchanged
 * cells again.
 */
const Round = memo(({ onPlayerPress, row }: RoundProps) => (
  <View style={styles.round}>
    {row.picks.map((pick) => (
      <PickCell
        {...pick}
        compact
        key={pick.pickNumber}
        onPlayerPress={onPlayerPress}
        onSelectedButtonPress={choosePlayer}
      />
    ))}
  </View>
))

const styles = StyleSheet.create({
  board: { flex: 1 },
  round: {
    flexDirection: 'row',
    height: ROW_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: GAP,
  },
})
