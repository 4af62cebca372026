/*
 * Loads the leaderboard of one tournament and shows it as a table whose header stays in view. The
 * connector supplies the standings from the store and the action that requests them. The load hook
 * calls that action, and its status, together with the standings, picks between a loading screen,
 * a failure with a retry, and the table. Pulling the table down refreshes it through the same
 * hook.
 */
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getLeaderboard } from '@/api/vuzazad/actions/leaderboard'
import { narrowColumn } from '@/components/card/cardColumn'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { SectionList } from '@/components/scroll/sectionList'
import { COLORS } from '@/components/theme/colors'
import { LeaderboardHeader } from '@/components/tournament/LeaderboardHeader'
import { LeaderboardRow } from '@/components/tournament/LeaderboardRow'
import { leaderboardCount, leaderboardStandingsSelector } from '@/domain/leaderboard/selectors'
import { useLoad } from '@/loading/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'

const connector = connect(leaderboardStandingsSelector, { getLeaderboard })

type Props = ConnectedProps<typeof connector> & FocusProps & { readonly siteId: string }

/**
 * Taken from the selector's result, so the row's type follows any change there.
 */
type Standing = Props['leaderboard'][number]

interface Row {
  readonly index: number
  readonly item: Standing
}

/**
 * Indexes start at 0, so the second row has index 1 and counts as even.
 */
const renderRow = ({ index, item }: Row) => (
  <LeaderboardRow
    avatarUrl={item.team_logo_url}
    even={index % 2 === 1}
    managerName={item.user_name}
    name={item.team_name}
    points={item.pts}
    rank={item.rank}
    record={item.record}
    selected={item.isUserTeam}
  />
)

const renderHeader = () => <LeaderboardHeader />

/**
 * The position stays unique even if teams share a rank or name. After a refresh, a row is reused
 * for whichever team now has that place.
 */
const placeOf = (_standing: Standing, index: number) => String(index)

/** The best teams of a tournament. If the load fails, the last known standings are shown. */
export const BaseTournamentStandingsScreen = ({
  isFocused,
  leaderboard,
  siteId,
  ...props
}: Props) => {
  // The request uses siteId, so it has to be in the list of dependencies.
  const { isRefreshing, refresh, reload, status } = useLoad(
    isFocused,
    (manner) => props.getLeaderboard({ count: leaderboardCount, siteId }, manner),
    [siteId],
  )
  if (status === 'loading') return <ScreenContainer loading />
  // Standings that are already known skip this branch. An empty result of a successful load does
  // too, and shows the header without rows.
  if (status === 'failed' && !leaderboard.length) {
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Couldn’t load standings" />
      </ScreenContainer>
    )
  }
  return (
    <ScreenContainer>
      <SectionList
        contentContainerStyle={styles.table}
        initialNumToRender={25}
        keyExtractor={placeOf}
        onRefresh={refresh}
        refreshing={isRefreshing}
        renderItem={renderRow}
        renderSectionHeader={renderHeader}
        sections={[{ data: leaderboard }]}
        stickySectionHeadersEnabled
      />
    </ScreenContainer>
  )
}

export const TournamentStandingsScreen = withNavigationFocus(
  connector(BaseTournamentStandingsScreen),
)

const styles = StyleSheet.create({
  table: { ...narrowColumn, backgroundColor: COLORS.WHITE },
})
