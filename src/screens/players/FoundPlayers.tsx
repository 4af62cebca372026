/*
 * Shows the results of a player search as a heading and a table that loads further pages as the
 * user nears its end. All state comes from the `search` object; this component only chooses
 * between the table, an empty message and failures. Sorting goes to the search first and then asks
 * the page to scroll back to the table's top. A failed first page and a failed next page are shown
 * in different places and retried in different ways.
 */
import { ActivityIndicator, View } from 'react-native'
import { RowButtons } from '@/components/button/RowButtons'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { useSpokenCount } from '@/components/list/useSpokenCount'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { useScrollPastTop } from '@/components/scroll/useScrollOffset'
import { StatsTable } from '@/components/statsTable/StatsTable'
import type { StatsTablePlayer } from '@/components/statsTable/StatsTableRow'
import { addPlayersScreenStyles as styles } from '@/components/statsTable/statsTableStyles'
import { COLORS } from '@/components/theme/colors'
import { i18nService } from '@/i18n/i18nService'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import { trackingValues } from '@/tracking/trackingValues'
import { NoPlayers } from './NoPlayers'
import { getStatColumns } from './playerColumns'
import type { PlayerSearch } from './usePlayerSearch'

interface Props {
  /**
   * Called by the table for each row it draws, so the rows are not all built in advance.
   */
  readonly getPlayerData: (playerId: string) => StatsTablePlayer
  readonly hidePlayerRank: boolean
  /** Scrolls the page back to the top of the table, at `offset`, when the user sorts it. */
  readonly onStart: (offset: number) => void
  readonly scrollOffset: AnimatedNumber
  readonly search: PlayerSearch
  /** Changes whenever the content of a row may have changed. */
  readonly version: string
}

const FAILURE = 'Couldn’t load players'

/** The players that the search has found, with their statistics. */
export const FoundPlayers = (props: Props) => {
  const { search, version } = props
  // `isLoading` and `isSorting` together choose the loading look. A load caused by sorting is
  // shown by the table itself through its `isSorting` prop, while any other load covers the table
  // with a spinner.
  const { filters, isLoading, isSearching, isSorting, listMore, paging, playerIds } = search
  // `statsType` and `timeType` are added to `version` in the table's `extraData`, because the same
  // players can have other numbers to show after these filters change.
  const { position, statsType, timeType } = filters
  const { onLayout, scrollOffset, top } = useScrollPastTop(props.scrollOffset)
  // Passes null instead of the filters during a load, when `total` may still belong to the
  // previous search.
  useSpokenCount(search.total, isLoading ? null : filters)
  const sort = (statId: string) => {
    search.sortBy(statId)
    // Reads the ref at the time of the press, so it uses the latest measured top, even if the
    // content above has changed height since the last render.
    props.onStart(top.current)
  }
  // Only a failed first page is handled here, and `reload` starts the list again. A failed next
  // page appears below the rows, where `listMore` asks for just that page.
  const failure =
    paging.failed === 'first' ? <LoadFailure onPress={search.reload} text={FAILURE} /> : null

  // An empty list during a load goes on to the table, so nobody reads "no players" before the
  // answer is there. Once loading has ended, a failure takes precedence over the empty message,
  // since nothing is known about the matches. If older rows exist, the failure is shown above them
  // instead.
  if (!playerIds.length && !isLoading) {
    return failure ?? <NoPlayers filters={filters} isSearching={isSearching} />
  }
  return (
    <>
      <SectionHeader paddingHorizontal={16}>
        <SectionHeaderSubhead>
          {i18nService.t(
            isSearching ? 'addPlayersScreen.searchResults' : 'addPlayersScreen.filterResults',
          )}
        </SectionHeaderSubhead>
      </SectionHeader>
      {failure}
      <View onLayout={onLayout} style={styles.tableContainer}>
        <RowButtons order={playerIds}>
          <StatsTable
            analytics={trackingValues.view.players}
            extraData={`${version}-${statsType}-${timeType}`}
            getPlayerData={props.getPlayerData}
            hidePlayerRank={props.hidePlayerRank}
            is2WeekStats={timeType === 'twoWeekStats'}
            is4WeekStats={timeType === 'fourWeekStats'}
            isLoading={isLoading}
            isProjectedStats={statsType !== 'stats'}
            isSorting={isLoading && isSorting}
            isWeekStats={timeType.startsWith('week-')}
            onEndReached={listMore}
            onSort={sort}
            playerIds={playerIds}
            position={position}
            scrollOffset={scrollOffset}
            sortStatId={search.sortStatId}
            statColumns={getStatColumns(filters)}
          />
        </RowButtons>
        {paging.failed === 'next' ? (
          <LoadFailure onPress={listMore} text={FAILURE} />
        ) : (
          <LoadingFooter loading={paging.loading === 'next'} />
        )}
        {isLoading && !isSorting ? (
          <View style={styles.loadingOverlay}>
            <ActivityIndicator accessibilityLabel="Loading" color={COLORS.CERULEAN} size="large" />
          </View>
        ) : null}
      </View>
    </>
  )
}
