import { Component, type ReactElement } from 'react'
import {
  Animated,
  type LayoutChangeEvent,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
  type ViewToken,
} from 'react-native'
import { FlatList } from '@/components/scroll/lists'
import type { StatGroup } from '@/domain/stats/statGroups'
import { isTablet, windowSize } from '@/platform/system/device'
import { atEndOfList } from '@/platform/views/longList'
import { hasNativeDriver } from '@/platform/views/nativeDriver'
import { type AnimatedNumber, besideColumn, besideColumns } from '@/platform/views/pinnedColumn'
import { getTextWidths } from '@/platform/views/textWidths'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { memoize } from '@/util/memoize'
import { FixedRow } from '../table/FixedRow'
import { columnCount } from './columnAria'
import {
  BAND_STEP,
  fillWidth,
  getBandStart,
  getColumns,
  getHeaderTexts,
  getTotalWidth,
  type TextWidths,
} from './columnWidths'
import { StatsTableHeader } from './StatsTableHeader'
import { type StatsTablePlayer, StatsTableRow, type StatsTableRowProps } from './StatsTableRow'
import {
  COLUMN_TRAVEL,
  FIXED_COLUMN_WIDTH,
  HEADER_FONT,
  ROW_HEIGHT,
  statsTableStyles as styles,
} from './statsTableStyles'

interface Props {
  readonly statColumns: readonly StatGroup[]
  readonly playerIds: readonly string[]
  readonly getPlayerData: (playerId: string) => StatsTablePlayer
  readonly sortStatId: string
  readonly onSort: (statId: string) => void
  /** The players are on their way in a new order. */
  readonly isSorting?: boolean | undefined
  readonly isLoading?: boolean | undefined
  readonly isProjectedStats?: boolean | undefined
  readonly isWeekStats?: boolean | undefined
  readonly is2WeekStats?: boolean | undefined
  readonly is4WeekStats?: boolean | undefined
  /** Which players are listed. The table itself needs only the columns that follow from it. */
  readonly position?: string | undefined
  readonly playerColumnHeader?: string | undefined
  /** How far the page has scrolled that holds the table, and where on it the table begins. */
  readonly scrollOffset: AnimatedNumber
  readonly offsetY?: number | undefined
  /** Changes with whatever the rows show of the same players. */
  readonly extraData?: string | undefined
  readonly analytics?: Partial<ViewTrackingData> | undefined
  readonly hidePlayerRank?: boolean | undefined
  readonly onEndReached?: (() => void) | undefined
}

/** The properties that all rows share. */
type RowLook = Pick<StatsTableRowProps, 'columns' | 'offsetX' | 'sortStatId' | 'viewportWidth'>

interface RowsInView {
  readonly viewableItems: readonly ViewToken<string>[]
}

interface State {
  readonly isScrolled: boolean
  readonly offsetX: number
  readonly textWidths: TextWidths
  readonly width: number
}

const POINTS_HEADERS = [
  ['isProjectedStats', 'PROJ'],
  ['isWeekStats', 'WEEK'],
  ['is2WeekStats', '2-WEEK'],
  ['is4WeekStats', '4-WEEK'],
] as const

const keyOf = (playerId: string) => playerId
const placeOf = (_rows: unknown, index: number) => ({
  index,
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
})

/**
 * Players against columns of statistics. The page around it scrolls it down, and must be a
 * `VirtualizedScrollView` for the rows out of view to be left out.
 */
export class StatsTable extends Component<Props, State> {
  override state: State = {
    isScrolled: false,
    offsetX: 0,
    textWidths: {},
    // A phone's tables are as wide as its window: their rows needn't wait to be measured.
    width: isTablet() ? 0 : windowSize().width,
  }

  private readonly scrollX = new Animated.Value(0)
  private readonly columnOffset = Animated.subtract(this.scrollX, COLUMN_TRAVEL)
  private readonly getHeaderOffset = memoize(Animated.subtract)
  private readonly getColumns = memoize(
    (groups: readonly StatGroup[], textWidths: TextWidths, width: number) =>
      fillWidth(getColumns(groups, textWidths), width - FIXED_COLUMN_WIDTH),
  )

  override componentDidMount() {
    this.measureHeaders(this.props.statColumns)
  }

  /** Rows that are being replaced stay as they are, however the table is scrolled meanwhile. */
  override shouldComponentUpdate({ isLoading, isSorting, playerIds }: Props) {
    return !isLoading || isSorting === true || !playerIds.length
  }

  override componentDidUpdate() {
    this.measureHeaders(this.props.statColumns)
  }

  private readonly measureHeaders = memoize(async (groups: readonly StatGroup[]) => {
    const texts = getHeaderTexts(groups).filter((text) => !this.state.textWidths[text])
    // Columns that can't be measured keep their estimated widths.
    const widths = await getTextWidths(texts, HEADER_FONT).catch(() => [])
    const measured = Object.fromEntries(widths.map((width, index) => [texts[index], width]))
    if (widths.length) {
      this.setState(({ textWidths }) => ({ textWidths: { ...textWidths, ...measured } }))
    }
  })

  private readonly sort = (statId: string) => this.props.onSort(statId)

  private readonly noteWidth = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A browser gives no width to what another screen hides.
    if (layout.width) this.setState({ width: layout.width })
  }

  private readonly followScroll = Animated.event(
    [{ nativeEvent: { contentOffset: { x: this.scrollX } } }],
    {
      useNativeDriver: hasNativeDriver,
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { x } = nativeEvent.contentOffset
        const offsetX = getBandStart(x)
        const isScrolled = x > 0
        if (offsetX !== this.state.offsetX || isScrolled !== this.state.isScrolled) {
          this.setState({ isScrolled, offsetX })
        }
      },
    },
  )

  // Who presses a row means what the table's owner says of it now.
  private readonly pressButton: StatsTablePlayer['onPlayerButtonPress'] = (pressed) =>
    this.props.getPlayerData(pressed.playerId).onPlayerButtonPress?.(pressed)

  private readonly pressPlayer = (playerId: string) =>
    this.props.getPlayerData(playerId).onPlayerPress?.(playerId)

  private readonly listMore = atEndOfList(() => this.props.onEndReached?.())

  // Browsers call `onEndReached` only while scrolling, which may end before the last row is drawn.
  private readonly followRows = ({ viewableItems }: RowsInView) => {
    if (viewableItems.at(-1)?.item === this.props.playerIds.at(-1)) this.listMore?.()
  }

  private renderRow(look: RowLook, playerId: string, index: number) {
    const { analytics, getPlayerData, hidePlayerRank, playerIds } = this.props
    const player = getPlayerData(playerId)
    return (
      <StatsTableRow
        {...player}
        {...look}
        analytics={analytics}
        even={index % 2 === 0}
        hidePlayerRank={hidePlayerRank}
        onPlayerButtonPress={this.pressButton}
        onPlayerPress={player.onPlayerPress && this.pressPlayer}
        playerIds={playerIds}
        scrollOffset={this.columnOffset}
      />
    )
  }

  private readonly getLook = memoize((look: RowLook) => look)

  /**
   * A new function makes the list look at its rows again, each of which decides for itself. Until
   * then they stay the same ones: the list asks for all of them whenever it adds some.
   */
  private readonly rowsOf = memoize(
    (look: RowLook, _version: string, _players: readonly string[]): ListRenderItem<string> => {
      const drawn = new Map<string, ReactElement>()
      return ({ index, item }) => {
        const row = drawn.get(item) ?? this.renderRow(look, item, index)
        drawn.set(item, row)
        return row
      }
    },
    Object.is,
  )

  override render() {
    const { extraData, isSorting, offsetY = 0, playerColumnHeader, playerIds } = this.props
    const { scrollOffset, sortStatId, statColumns: groups } = this.props
    const { offsetX, textWidths, width } = this.state
    const columns = this.getColumns(groups, textWidths, width)
    const renderRow = this.rowsOf(
      this.getLook({ columns, offsetX, sortStatId, viewportWidth: width + BAND_STEP }),
      [isSorting, playerColumnHeader, extraData].join('-'),
      playerIds,
    )
    return (
      <Animated.ScrollView
        {...besideColumn(FIXED_COLUMN_WIDTH - COLUMN_TRAVEL)}
        contentContainerStyle={styles.content}
        horizontal
        nestedScrollEnabled
        onLayout={this.noteWidth}
        onScroll={this.followScroll}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={besideColumns(this.state.isScrolled)}
        testID="statsTable"
      >
        {width > 0 ? (
          <View
            role="table"
            style={{ width: Math.max(width, FIXED_COLUMN_WIDTH + getTotalWidth(columns)) }}
            {...columnCount(columns.length + 1)}
          >
            <FixedRow scrollOffset={this.getHeaderOffset(scrollOffset, offsetY)}>
              <StatsTableHeader
                columns={columns}
                columnOffset={this.columnOffset}
                groups={groups}
                isSorting={isSorting}
                onSort={this.sort}
                playerColumnHeader={playerColumnHeader}
                pointsHeader={POINTS_HEADERS.find(([flag]) => this.props[flag])?.[1] ?? 'SEASON'}
                sortStatId={sortStatId}
                viewportWidth={width}
              />
            </FixedRow>
            <FlatList
              data={playerIds}
              getItemLayout={placeOf}
              // The others follow at once, and the first view doesn't wait for them.
              initialNumToRender={4}
              keyExtractor={keyOf}
              maxToRenderPerBatch={2}
              nestedScrollEnabled
              onViewableItemsChanged={this.followRows}
              removeClippedSubviews={false}
              renderItem={renderRow}
              windowSize={3}
            />
          </View>
        ) : null}
      </Animated.ScrollView>
    )
  }
}
