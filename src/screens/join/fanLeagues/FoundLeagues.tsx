/*
 * Lists the leagues found in the directory below a search field, a button for the filters and the
 * active filters. A submitted text, a removed filter, the next page and a refresh all go through
 * `change`, and `useDirectoryChanges` returns the resulting `query` and the `status` of its
 * search. The leagues, their total and the answered query come from the store. The status and the
 * offset together decide whether the leagues, a spinner, a failure or an empty message appears.
 */
import { memo, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { cardColumn } from '@/components/card/cardColumn'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { FlatList } from '@/components/scroll/lists'
import { EmptyList } from '@/components/table/EmptyList'
import { SearchInput } from '@/components/textInput/SearchInput'
import { COLORS } from '@/components/theme/colors'
import type { JoinableLeague } from '@/domain/league/types'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { stillOutOfView } from '@/navigation/stillOutOfView'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { unique } from '@/util/values'
import { ActiveFilters } from './ActiveFilters'
import { getDirectoryQuery, searchDirectory } from './directoryQuery'
import { JoinableLeagueCard } from './JoinableLeagueCard'
import { useDirectoryChanges } from './useDirectoryChanges'

/**
 * The same key removes duplicates and identifies the rows, so no two rows can have the same one.
 */
const keyOf = ({ id }: JoinableLeague) => String(id)

// Two pages can have the same league, because a newly published league moves the others down.
const getLeagues = keptView((leagues: readonly JoinableLeague[] | null = []) =>
  unique({ data: leagues ?? [], keyExtractor: keyOf }),
)

/**
 * A missing total counts as 0, and then `loadMore` asks for nothing.
 */
const connector = connect(
  (state: RootState) => ({
    answered: getDirectoryQuery(state),
    leagues: getLeagues(state.leagueState.joinableLeagues),
    total: state.leagueState.totalJoinableLeagueCount ?? 0,
  }),
  { searchDirectory },
)

/**
 * The next page loads this close to the end, as a part of the visible height. Not 0, because a
 * scroll can stop a fraction before the end.
 */
const AT_THE_END = 0.01
/**
 * One shared array, so the list gets the same `data` in each render while the leagues are hidden.
 * A new `[]` would look like changed data.
 */
const NOTHING: readonly JoinableLeague[] = []

/**
 * A league without an id can't be opened, so a press on it does nothing.
 */
const openLeague = ({ id: leagueId }: JoinableLeague) => {
  if (leagueId) debouncedNavigate(SCREENS.FAN_LEAGUES_JOIN.KEY, { leagueId })
}

type Props = ConnectedProps<typeof connector> & FocusProps

const BaseFoundLeagues = (props: Props) => {
  const { answered, leagues, total } = props
  // Typing changes just this text. It becomes part of the query when the user submits it, so there
  // is no search for each letter.
  const [text, setText] = useState('')
  // `query` is what the user has asked for and `answered` is what the leagues in the store belong
  // to. The two differ while a search runs and after it has failed.
  const { change, query, retry, status } = useDirectoryChanges({
    answered,
    search: props.searchDirectory,
  })
  const isResting = status === 'answered'
  // An offset above 0 asks for more of the same list, so the leagues so far stay visible while it
  // loads or fails. A search from offset 0 hides them until it is answered, because they belong to
  // the previous query. A missing offset becomes `NaN` and counts as the first page.
  const isNextPage = Number(query.offset) > 0

  const loadMore = () => {
    // The next offset comes from the answered page, not from the number of leagues held, which is
    // smaller once duplicates are removed. With 250 leagues and pages of 100, offset 100 leads to
    // 200, and then 300 is past the total and nothing is sent. `isResting` keeps a repeated end
    // event from asking twice, and leaves a failed page to the retry in the footer.
    const offset = Number(answered.offset) + Number(answered.count)
    if (isResting && offset < total) change({ offset })
  }
  const failure = <LoadFailure onPress={retry} text="Couldn’t load leagues" />
  // What the list shows when it has no rows, by status. When a later page loads or fails there are
  // usually rows, so the footer shows it instead.
  const nothing = { answered: <NoLeaguesFound />, failed: failure, loading: <Searching /> }

  return (
    <ScreenContainer style={styles.screen} testID="FAN_LEAGUES_SCREEN">
      <FlatList
        contentContainerStyle={styles.column}
        data={isResting || isNextPage ? leagues : NOTHING}
        keyExtractor={keyOf}
        ListEmptyComponent={nothing[status]}
        ListFooterComponent={
          isNextPage && status === 'failed' ? (
            failure
          ) : (
            <LoadingFooter loading={isNextPage && status === 'loading'} />
          )
        }
        ListHeaderComponent={
          <View style={styles.header}>
            <SearchInput
              accessibilityLabel="Search by league name"
              onChangeText={setText}
              onDismiss={() => change({ searchQuery: '' })}
              onSubmit={() => change({ searchQuery: text })}
              placeholder="Search by league name"
              testID="SEARCH_BY_LEAGUE_NAME_TEXT_FIELD"
              value={text}
            />
            <Button
              accessibilityLabel="Filters"
              onPress={() => debouncedNavigate(SCREENS.FAN_LEAGUES_FILTERS.KEY)}
              tertiary
              testID="FAN_LEAGUES_FILTER_BUTTON"
            >
              Filters
            </Button>
            <ActiveFilters onPress={change} query={query} />
          </View>
        }
        onEndReached={loadMore}
        onEndReachedThreshold={AT_THE_END}
        onRefresh={() => change({})}
        // `Searching` shows that the leagues are loading.
        refreshing={false}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <JoinableLeagueCard
              league={item}
              onPress={() => openLeague(item)}
              testID="JOINABLE_LEAGUE_CARD"
            />
          </View>
        )}
      />
    </ScreenContainer>
  )
}

/**
 * Fills the empty list while a first page loads. Later pages use `LoadingFooter`.
 */
const Searching = () => (
  <ActivityIndicator
    accessibilityLabel="Loading"
    color={COLORS.CERULEAN}
    size="large"
    style={styles.searching}
  />
)

/**
 * Appears when a search was answered without leagues. A failed one offers a retry instead.
 */
const NoLeaguesFound = () => (
  <EmptyList
    body="Try adjusting your filters or checking back later as more leagues are created"
    header="No Leagues Found"
    picture={require('../../../../assets/images/league--off.png')}
  />
)

/** The fan leagues that match the user's search and filters. */
export const FoundLeagues = connector(memo(BaseFoundLeagues, stillOutOfView))

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WHITE },
  // Makes the cards as wide as on the other screens for joining a league.
  column: { ...cardColumn, maxWidth: cardColumn.maxWidth + 16, paddingVertical: 8 },
  header: { gap: 8, paddingBottom: 8 },
  // Padding, not `gap`: the list estimates its length without gaps, and its end would stay blank.
  card: { paddingBottom: 8 },
  searching: { paddingVertical: 24 },
})
