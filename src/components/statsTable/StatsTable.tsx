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
import type { StatGroup } from '@/domain/stats/statGroups'
import { isTablet, windowSize } from '@/platform/system/device'
import { atEndOfList, listContent } from '@/platform/views/longList'
import { hasNativeDriver } from '@/platform/views/nativeDriver'
import { type AnimatedNumber, besideColumn, besideColumns } from '@/platform/views/pinnedColumn'
import { getTextWidths } from '@/platform/views/textWidths'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { memoize, objectEqualityCheck } from '@/util/memoize'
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
import { StatsTableRows } from './StatsTableRows'
import {
  HEADER_FONT,
  type PlayerColumnSize,
  statsTableStyles as styles,
  usePlayerColumnSize,
} from './statsTableStyles'

interface Props {
  readonly statColumns: readonly StatGroup[]
  readonly playerIds: readonly string[]
  readonly getPlayerData: (playerId: string) => StatsTablePlayer
  readonly sortStatId: string
  readonly onSort: (statId: string) => void
  /** The players are loading in a new order. */
  readonly isSorting?: boolean | undefined
  readonly isLoading?: boolean | undefined
  readonly isProjectedStats?: boolean | undefined
  readonly isWeekStats?: boolean | undefined
  readonly is2WeekStats?: boolean | undefined
  readonly is4WeekStats?: boolean | undefined
  /** The position that the players are filtered by. The table doesn't use it. */
  readonly position?: string | undefined
  readonly playerColumnHeader?: string | undefined
  // The page's scroll offset, and the table's distance from the top of the page.
  readonly scrollOffset: AnimatedNumber
  readonly offsetY?: number | undefined
  /** Change this to redraw the rows of the same players. */
  readonly extraData?: string | undefined
  readonly analytics?: Partial<ViewTrackingData> | undefined
  readonly hidePlayerRank?: boolean | undefined
  readonly onEndReached?: (() => void) | undefined
}

interface SizedProps extends Props {
  readonly columnSize: PlayerColumnSize
}

/** Properties that all rows share. */
type RowLook = Pick<
  StatsTableRowProps,
  'columnSize' | 'columns' | 'offsetX' | 'sortStatId' | 'viewportWidth'
>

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

/** Widths of the headers that any table has measured. */
let knownWidths: TextWidths = {}

/** The table calls the latest handlers, so new ones don't change what it shows. */
const shownOf = ({ getPlayerData, onEndReached, onSort, ...shown }: SizedProps) => shown

class SizedStatsTable extends Component<SizedProps, State> {
  override state: State = {
    isScrolled: false,
    offsetX: 0,
    textWidths: knownWidths,
    // On phones, the table is as wide as the window, so the rows needn't wait for a measurement.
    width: isTablet() ? 0 : windowSize().width,
  }

  private readonly scrollX = new Animated.Value(0)
  private readonly getColumnOffset = memoize((travel: number) =>
    Animated.subtract(this.scrollX, travel),
  )
  private readonly getHeaderOffset = memoize(Animated.subtract)
  private readonly getColumns = memoize(
    (groups: readonly StatGroup[], textWidths: TextWidths, width: number) =>
      fillWidth(getColumns(groups, textWidths), width),
  )

  override componentDidMount() {
    this.measureHeaders(this.props.statColumns)
  }

  override shouldComponentUpdate(next: SizedProps, state: State) {
    const { isLoading, isSorting, playerIds } = next
    const isAboutToBeReplaced = isLoading && !isSorting && playerIds.length > 0
    if (isAboutToBeReplaced) return false
    return state !== this.state || !objectEqualityCheck(shownOf(this.props), shownOf(next))
  }

  override componentDidUpdate() {
    this.measureHeaders(this.props.statColumns)
  }

  private readonly measureHeaders = memoize(async (groups: readonly StatGroup[]) => {
    const texts = getHeaderTexts(groups).filter((text) => !this.state.textWidths[text])
    // If measuring fails, the columns keep their estimated widths.
    const widths = await getTextWidths(texts, HEADER_FONT).catch(() => [])
    const measured = Object.fromEntries(widths.map((width, index) => [texts[index], width]))
    if (!widths.length) return
    knownWidths = { ...knownWidths, ...measured }
    this.setState({ textWidths: knownWidths })
  })

  private readonly sort = (statId: string) => this.props.onSort(statId)

  private readonly noteWidth = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // In browsers, the width is 0 while another screen hides the table.
    if (layout.width && layout.width !== this.state.width) this.setState({ width: layout.width })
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

  // Reads the player's data at each press, because rows aren't redrawn for new handlers.
  private readonly pressButton: StatsTablePlayer['onPlayerButtonPress'] = (pressed) =>
    this.props.getPlayerData(pressed.playerId).onPlayerButtonPress?.(pressed)

  private readonly pressPlayer = (playerId: string) =>
    this.props.getPlayerData(playerId).onPlayerPress?.(playerId)

  private readonly listMore = atEndOfList(() => this.props.onEndReached?.())

  // In browsers, the list doesn't call its own `onEndReached` if the scrolling ends before the last
  // row is drawn.
  private readonly followRows = ({ viewableItems }: RowsInView) => {
    if (viewableItems.at(-1)?.item === this.props.playerIds.at(-1)) this.listMore?.()
  }

  private renderRow(look: RowLook, playerId: string, index: number) {
    const { analytics, columnSize, getPlayerData, hidePlayerRank, playerIds } = this.props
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
        scrollOffset={this.getColumnOffset(columnSize.travel)}
      />
    )
  }

  private readonly getLook = memoize((look: RowLook) => look)

  /**
   * Returns a new `renderItem` when rows may have changed, so that the list renders them again.
   * Otherwise each row stays the same element, because the list asks for all rows again when it
   * adds some.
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
    const { columnSize, extraData, isSorting, offsetY = 0 } = this.props
    const { playerColumnHeader, playerIds } = this.props
    const { scrollOffset, sortStatId, statColumns: groups } = this.props
    const { offsetX, textWidths, width } = this.state
    const columns = this.getColumns(groups, textWidths, width - columnSize.width)
    const renderRow = this.rowsOf(
      this.getLook({ columnSize, columns, offsetX, sortStatId, viewportWidth: width + BAND_STEP }),
      [isSorting, playerColumnHeader, extraData].join('-'),
      playerIds,
    )
    return (
      <Animated.ScrollView
        {...besideColumn(columnSize.width - columnSize.travel)}
        contentContainerStyle={styles.content}
        horizontal
        keyboardShouldPersistTaps="handled"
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
            style={[
              listContent,
              { width: Math.max(width, columnSize.width + getTotalWidth(columns)) },
            ]}
            {...columnCount(columns.length + 1)}
          >
            <FixedRow scrollOffset={this.getHeaderOffset(scrollOffset, offsetY)}>
              <StatsTableHeader
                analytics={this.props.analytics}
                columns={columns}
                columnOffset={this.getColumnOffset(columnSize.travel)}
                columnSize={columnSize}
                groups={groups}
                isSorting={isSorting}
                onSort={this.sort}
                playerColumnHeader={playerColumnHeader}
                pointsHeader={POINTS_HEADERS.find(([flag]) => this.props[flag])?.[1] ?? 'SEASON'}
                sortStatId={sortStatId}
                viewportWidth={width}
              />
            </FixedRow>
            <StatsTableRows
              onViewableItemsChanged={this.followRows}
              playerIds={playerIds}
              renderItem={renderRow}
            />
          </View>
        ) : null}
      </Animated.ScrollView>
    )
  }
}

/**
 * A table of players and their statistics. It scrolls with its page, which must be a
 * `VirtualizedScrollView`. Otherwise the table draws all rows at once.
 */
export const StatsTable = (props: Props) => (
  <SizedStatsTable {...props} columnSize={usePlayerColumnSize()} />
)
