import { type ComponentProps, useContext, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { onDemand } from '@/components/onDemand/onDemand'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { FlatList } from '@/components/scroll/lists'
import { HeightBelowScreen } from '@/components/scroll/spaceAtEnd'
import { COLORS } from '@/components/theme/colors'
import { ViewportProvider } from '@/components/viewport/ViewportProvider'
import { Analytics } from '@/config/analytics/Analytics'
import { loadInitialStorageData } from '@/config/preferences/actions'
import { useHasStarted } from '@/loading/useHasStarted'
import { useShown } from '@/loading/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { resetLastError } from '@/store/errorSlice'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import type { Films } from '@/video/films'
import { loadLeagueCards, loadPlayoffs, loadStories } from './firstLoads'
import { getHome } from './getHome'
import { HomeHeader } from './HomeHeader'
import { getContentItemKey } from './homeContent'
import { getLastLeagues, keepLeagues } from './lastLeagues'
import { useLeagues } from './useLeagues'
import { useStories } from './useStories'

const getView = (state: RootState) => ({ ...getHome(state), lastLeagues: getLastLeagues(state) })

const connector = connect(getView, {
  keepLeagues,
  loadInitialStorageData,
  loadLeagueCards,
  loadPlayoffs,
  loadStories,
  resetLastError,
})

interface OwnProps extends Pick<ComponentProps<typeof HomeHeader>, 'WatchCallToAction'> {
  /** Session id from a link with which developers follow this device's analytics. */
  readonly griffonSessionId?: string
}

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

const HomeStory = onDemand(
  () => import('./belowFirstView').then((module) => module.HomeStory),
  () => <View style={styles.waitingCard} />,
)
const HomeOverlay = onDemand(
  () => import('./belowFirstView').then((module) => module.HomeOverlay),
  () => null,
)

export const BaseHomeScreen = (props: Props) => {
  const leagues = useLeagues(props)
  const stories = useStories(props, leagues.round)
  const [films, setFilms] = useState<Films | null>(null)
  const { bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {}

  // Until the user's leagues have loaded, home shows them as they were stored on the device.
  const isFresh = !leagues.areAwaited && props.areLeaguesKnown && props.areSettingsKnown
  const home = isFresh ? props : { ...props, ...props.lastLeagues }
  const { cards, isSignedIn, keepLeagues, registration } = props
  useEffect(() => {
    if (isFresh && isSignedIn) keepLeagues({ cards, registration })
  }, [cards, isFresh, isSignedIn, keepLeagues, registration])

  useShown(useHasStarted(), () => {
    props.loadInitialStorageData()
    Analytics.shared.trackView(trackingValues.view.home)
  })

  if (leagues.areAwaited && !props.lastLeagues) return <ScreenLoading />
  return (
    <HeightBelowScreen value={bottom}>
      <View style={[styles.container, { paddingBottom: bottom }]}>
        <ViewportProvider>
          <FlatList
            data={stories.items}
            initialNumToRender={2}
            keyExtractor={getContentItemKey}
            ListFooterComponent={
              stories.hasFailed ? (
                <LoadFailure onPress={stories.tryAgain} text="Couldn’t load news" />
              ) : (
                <LoadingFooter loading={stories.isLoading} />
              )
            }
            ListHeaderComponent={
              <HomeHeader
                hasStories={stories.items.length > 0}
                home={home}
                leagues={leagues}
                WatchCallToAction={props.WatchCallToAction}
              />
            }
            onEndReached={stories.items.length ? stories.listMore : null}
            onRefresh={leagues.reload}
            onScroll={({ nativeEvent }) => stories.onScroll(nativeEvent)}
            refreshing={leagues.isLoading}
            renderItem={({ item }) => <HomeStory item={item} onFilms={setFilms} />}
            testID="home"
            windowSize={10}
          />
        </ViewportProvider>
        {leagues.round ? (
          <HomeOverlay
            films={films}
            griffonSessionId={props.griffonSessionId}
            onDismissFilms={() => setFilms(null)}
          />
        ) : null}
      </View>
    </HeightBelowScreen>
  )
}

export const HomeScreen = withNavigationFocus(connector(BaseHomeScreen))

const styles = StyleSheet.create({
  container: { backgroundColor: COLORS.WESTAR, flex: 1 },
  // As tall as a card, so that the list doesn't load further pages yet.
  waitingCard: { height: 320 },
})
