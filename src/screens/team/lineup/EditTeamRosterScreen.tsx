/*
 * Shows the place being changed at the top of a sheet and the possible moves for it in a sectioned
 * list below. `getLineupMoves` derives both from the store, so the screen keeps no state of its
 * own and follows changes to the roster. Choosing a target dispatches the move and closes the
 * sheet. The sheet also closes by itself when the store no longer has a source for the place it
 * was opened for.
 */
import { type ComponentProps, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { RowButtons } from '@/components/button/RowButtons'
import { cardColumn } from '@/components/card/cardColumn'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { SectionList } from '@/components/scroll/sectionList'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { useRepeatedLoad } from '@/loading/useRepeatedLoad'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { keepUnchanged } from '@/util/deepMerge'
import { BaseMyTeamPlayerCard } from '../playerCards/BaseMyTeamPlayerCard'
import { MyTeamPlayerCard } from '../playerCards/MyTeamPlayerCard'
import { MyTeamPlayerCardItem } from '../playerCards/MyTeamPlayerCardItem'
import { LineupHeading } from '../roster/LineupHeading'
import { followTeamWeek } from '../roster/teamWeekLoads'
import { moveInLineup } from './lineupChanges'
import { getLineupMoves, type LineupMove } from './lineupMoves'
import type { EditedPlace } from './lineupRoutes'

/**
 * The place comes in as the component's own props, and the selector runs on it again whenever the
 * store changes.
 */
const connector = connect(
  (state: RootState, place: EditedPlace) => ({ moves: getLineupMoves(state, place) }),
  { followTeamWeek, moveInLineup },
)

type Props = ConnectedProps<typeof connector> & EditedPlace & FocusProps

/**
 * Names the route to leave. It serves the cancel button, a chosen move and the automatic closing
 * alike.
 */
const close = () => NavigationService.goBack(SCREENS.EDIT_ROSTER_LINEUP.KEY)

const analytics = trackingValues.view.editTeamRoster

interface EditedProps extends ComponentProps<typeof MyTeamPlayerCard> {
  readonly headerTitleText: string
}

/** The place that is being changed, below an instruction. */
const MyTeamPlayerCardWithHeading = ({ headerTitleText, ...card }: EditedProps) => (
  <BaseMyTeamPlayerCard {...card.basePlayerProps} selected testID="teamPlayerCardWithHeading">
    <MyTeamPlayerCardItem card={{ selected: true }} header>
      <Text accessibilityRole="header" style={styles.heading}>
        {headerTitleText}
      </Text>
    </MyTeamPlayerCardItem>
    <MyTeamPlayerCard {...card} />
  </BaseMyTeamPlayerCard>
)

/**
 * Picks the types from `Props`, so they follow the connector and the result of `getLineupMoves`.
 */
interface TargetProps
  extends Pick<Props, 'moveInLineup'>,
    Pick<Props['moves'], 'hidePlayerRank' | 'id'> {
  /**
   * Carries the card to draw as well as the `edits` that a choice makes.
   */
  readonly move: LineupMove
}

/**
 * A possible move. Its props are compared by value, because live points create new objects for all
 * players.
 */
const Target = memo(
  ({ hidePlayerRank, id, move, moveInLineup }: TargetProps) => {
    // The move isn't awaited, so the sheet closes at once. The result reaches the user as an alert
    // from the store, which doesn't need this screen.
    const choose = () => {
      moveInLineup(id, move)
      close()
    }
    return (
      <View style={styles.target}>
        <MyTeamPlayerCard
          analytics={analytics}
          basePlayerProps={move.card}
          hidePlayerRank={hidePlayerRank}
          onSlotButtonPress={choose}
        />
      </View>
    )
  },
  (before, now) => keepUnchanged(before, now) === before,
)

/** Moves a player in the lineup, or fills an empty place. */
export const BaseEditTeamRosterScreen = ({ isFocused, moveInLineup, moves, ...props }: Props) => {
  const { areGamesRunning, hidePlayerRank, id, isUnderWay, sections, source } = moves
  const leagueId = useOpenedLeague(isFocused, id.leagueId)
  // Without a source there is nothing to move, for example if the editor was opened for Rowe in
  // slot 5 while he sits in slot 20. The comparison of leagues holds the closing back as long as
  // the opened league isn't the one the moves belong to, and `isFocused` does so while the screen
  // lacks focus.
  useShown(isFocused && !source && leagueId === id.leagueId, close)
  // Games that begin while this screen is open can lock players.
  useRepeatedLoad(isFocused && isUnderWay, () => props.followTeamWeek(id), [areGamesRunning])
  // Has to stay below the hooks, since React needs the same hooks in each render. Nothing is drawn
  // between the loss of the source and the closing.
  if (!source) return null
  // `RowButtons` gets the serialized edits of all sections as one flat list, in the order in which
  // the list draws its rows. An empty `sections` shows the text about no available moves.
  return (
    <View style={styles.backdrop}>
      <ScreenContainer style={styles.sheet}>
        <View style={styles.source}>
          <MyTeamPlayerCardWithHeading
            analytics={analytics}
            basePlayerProps={source}
            headerTitleText={source.empty ? 'FILL EMPTY SLOT' : 'MOVE PLAYER TO SLOT BELOW'}
            hidePlayerRank={hidePlayerRank}
            onCancelButtonPress={close}
            selected
          />
        </View>
        <RowButtons
          order={sections.flatMap(({ data }) => data.map(({ edits }) => JSON.stringify(edits)))}
        >
          <SectionList
            contentContainerStyle={styles.targets}
            ListEmptyComponent={<Text style={styles.empty}>NO AVAILABLE MOVES</Text>}
            renderItem={({ item }) => (
              <Target {...{ hidePlayerRank, id, moveInLineup }} move={item} />
            )}
            renderSectionHeader={({ section }) => <LineupHeading title={section.title} />}
            sections={sections}
            stickySectionHeadersEnabled={false}
          />
        </RowButtons>
      </ScreenContainer>
    </View>
  )
}

/**
 * The focus wrapper is outermost, so `isFocused` passes through the connector to the screen as an
 * own prop.
 */
export const EditTeamRosterScreen = withNavigationFocus(connector(BaseEditTeamRosterScreen))

/**
 * The padding of 80 leaves a strip of the dark backdrop visible above the sheet. `overflow` clips
 * the cards to the sheet's rounded corners.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: rgba(COLORS.BLACK, 0.72), flex: 1, paddingTop: 80 },
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, overflow: 'hidden' },
  source: { ...cardColumn, paddingTop: 16 },
  heading: { ...LETTERING.label, flex: 1, letterSpacing: 1, textAlign: 'center' },
  targets: { ...cardColumn, paddingBottom: 16 },
  target: { paddingBottom: 8 },
  empty: { ...LETTERING.strongText, paddingVertical: 24, textAlign: 'center' },
})
