/*
 * Draws the table for adding players over a large invented league, with a simulated delay in place
 * of a server. Choosing a position or a sort column changes the request at once; the listed rows
 * follow when a timer copies the request into listed, and the gap between the two drives the
 * loading and sorting flags. The table asks getPlayerData for each row by ID, which reads maps
 * built once when the module loads. Scrolling goes into an animated value shared with the table.
 */
import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { VirtualizedScrollView } from '@/components/scroll/VirtualizedScrollView'
import { StatsTable } from '@/components/statsTable/StatsTable'
import { addPlayersScreenStyles } from '@/components/statsTable/statsTableStyles'
import { COLORS } from '@/components/theme/colors'
import { addPlayerStats } from '@/domain/stats/playerTables'
import { statGroup } from '@/domain/stats/statGroups'
import { showDialog } from '@/platform/views/dialog'
import { hasNativeDriver } from '@/platform/views/nativeDriver'
import { type InventedPlayer, inventPlayers } from '../inventedPlayers'

/**
 * The list starts with up to 2000 players and grows by 50 each time its end is reached. For a full
 * league of 2200, four steps show everybody; a larger count is harmless because slice stops at the
 * end.
 */
const FIRST_PLAYERS = 2000
const MORE_PLAYERS = 50
const ANSWER_TIME = 400
const LEAGUE = new Map(inventPlayers(2200).map((player) => [player.playerId, player]))

const POSITIONS = ['ALL', 'QB', 'RB', 'WR', 'TE', 'K', 'DEF']
const GENERAL = [
  statGroup('Points', 'pts', 'projectedRank'),
  statGroup('Fan pts agnst', 'rankAgainstPosition', 'vuzazadPointsAllowed'),
]
/**
 * Picked by projected rank modulo the length, eight: rank 9 gives index 1, 'ADD', and rank 10
 * gives index 2, 'WATCH'. Adding an entry shifts the action of many players.
 */
const ACTIONS = ['WATCH', 'ADD', 'WATCH', 'TRADE', 'CLAIM', 'WATCH', 'DROP', 'UNDROPPABLE']

/**
 * Hand this object on as it is. Spreading it into another would read the getter once and store a
 * plain false, and later draws would leave no mark.
 */
const cellOf = (player: InventedPlayer) => ({
  advanced: { opponent: { isAway: true, rankAgainstPosition: 27, teamAbbr: 'OKM' } },
  game: { gameClock: 'Q3 10:24' },
  player,
  /** Read each time the row is drawn, so that benchmarks can count this. */
  get showByeWeek() {
    performance.mark(`row ${player.playerId}`)
    return false
  },
})

/**
 * Built once, so a player's row gets the same playerProps object on every render.
 */
const CELLS = new Map([...LEAGUE].map(([playerId, player]) => [playerId, cellOf(player)]))

/**
 * Filters before it cuts, so the count applies to the chosen position. Sorting is from high to low
 * with a missing stat as 0: values of 5, none and 12 come out as 12, 5, none. Ties keep the
 * league's order.
 */
const listPlayers = (position: string, statId: string, count: number) =>
  [...LEAGUE.values()]
    .filter((player) => position === 'ALL' || player.position === position)
    .sort((one, other) => (other.stats[statId] ?? 0) - (one.stats[statId] ?? 0))
    .slice(0, count)
    .map(({ playerId }) => playerId)

/** The table from the screen for adding players. */
export const Statistics = () => {
  const scrollOffset = useRef(new Animated.Value(0)).current
  const [tableOffset, setTableOffset] = useState(0)
  const [count, setCount] = useState(FIRST_PLAYERS)
  const [position, setPosition] = useState('ALL')
  const [sortStatId, setSortStatId] = useState('pts')
  // Holds the request that the rows answer, while position and sortStatId hold the one the user
  // made last.
  const [listed, setListed] = useState({ position, sortStatId })
  const [watched, setWatched] = useState<ReadonlySet<string>>(new Set())

  // Waits as if a server sorted the players.
  useEffect(() => {
    const answer = setTimeout(() => setListed({ position, sortStatId }), ANSWER_TIME)
    // Cancels the pending answer when the request changes or the page goes away. Choosing QB and
    // then RB within 400 ms therefore lists only RB.
    return () => clearTimeout(answer)
  }, [position, sortStatId])

  const playerIds = useMemo(
    () => listPlayers(listed.position, listed.sortStatId, count),
    [count, listed],
  )
  // Depends on the chosen position, not the listed one, so the columns change at once and the rows
  // 400 ms later. A position without stats of its own gets the general columns alone.
  const statColumns = useMemo(() => [...GENERAL, ...(addPlayerStats[position] ?? [])], [position])

  const watch = ({ playerId }: { readonly playerId: string }) => {
    const others = new Set(watched)
    // Set.delete returns false if the ID was absent, so this one line toggles it. The work is done
    // on a copy, because React would skip a render for the same Set.
    if (!others.delete(playerId)) others.add(playerId)
    setWatched(others)
  }
  const getPlayerData = (playerId: string) => {
    const player = LEAGUE.get(playerId)
    const playerProps = CELLS.get(playerId)
    // The listed IDs come from LEAGUE, and CELLS has the same keys, so this fires only for an ID
    // from elsewhere. It also narrows both types for the code below.
    if (!player || !playerProps) throw new Error(`Nobody is called ${playerId}`)
    return {
      leagueId: 'gallery',
      onPlayerButtonPress: watch,
      onPlayerPress: () => showDialog({ title: player.name }),
      playerId,
      playerProps,
      playerTeamId: 'gallery',
      stats: player.stats,
      vuzazadTeamAction: ACTIONS[player.stats.projectedRank % ACTIONS.length],
      watching: watched.has(playerId),
    }
  }

  // The sticky index 0 means the position buttons, which must remain the first child. The table
  // receives the number of watched players as extraData; one toggle always changes that number by
  // one, so it differs after each press.
  return (
    <VirtualizedScrollView
      animated
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
        useNativeDriver: hasNativeDriver,
      })}
      scrollEventThrottle={16}
      stickyHeaderIndices={[0]}
      testID="galleryPage"
    >
      <View style={styles.positions} testID="positions">
        {POSITIONS.map((name) => (
          <Button filter key={name} onPress={() => setPosition(name)} reverse={name === position}>
            {name}
          </Button>
        ))}
      </View>
      <SectionHeader paddingHorizontal={16}>
        <SectionHeaderSubhead>Filter results</SectionHeaderSubhead>
      </SectionHeader>
      <View
        onLayout={({ nativeEvent: { layout } }) => setTableOffset(layout.y)}
        style={addPlayersScreenStyles.tableContainer}
      >
        <StatsTable
          extraData={String(watched.size)}
          getPlayerData={getPlayerData}
          isLoading={position !== listed.position}
          isSorting={sortStatId !== listed.sortStatId}
          offsetY={tableOffset}
          onEndReached={() => setCount((known) => known + MORE_PLAYERS)}
          onSort={setSortStatId}
          playerColumnHeader="PLAYERS"
          playerIds={playerIds}
          position={position}
          scrollOffset={scrollOffset}
          sortStatId={sortStatId}
          statColumns={statColumns}
        />
      </View>
    </VirtualizedScrollView>
  )
}

/**
 * The bar stays in place while the table passes beneath it, so it needs a background of its own.
 */
const styles = StyleSheet.create({
  positions: {
    backgroundColor: COLORS.WESTAR,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    padding: 16,
  },
})
