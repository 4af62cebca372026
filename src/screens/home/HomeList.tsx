/*
 * Puts home into one list: the header holds what stands above the news, the rows are stories, and
 * the footer tells how loading further pages goes. useStories supplies the items and the paging,
 * and the list's scroll events are fed back into it. A story hands its films up through setFilms,
 * and HomeOverlay plays them over the list until they are dismissed.
 */
import { memo, useContext, useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { onDemand } from '@/components/onDemand/onDemand'
import { FlatList } from '@/components/scroll/lists'
import { HeightBelowScreen } from '@/components/scroll/spaceAtEnd'
import { COLORS } from '@/components/theme/colors'
import { ViewportProvider } from '@/components/viewport/ViewportProvider'
import { useLanguage } from '@/i18n/useLanguage'
import type { Films } from '@/video/films'
import { HomeHeader, type HomeHeaderProps } from './HomeHeader'
import { getContentItemKey } from './homeContent'
import { type StoriesSource, useStories } from './useStories'

const HomeStory = onDemand(
  () => import('./belowFirstView').then((module) => module.HomeStory),
  () => <View style={styles.waitingCard} />,
)
const HomeOverlay = onDemand(
  () => import('./belowFirstView').then((module) => module.HomeOverlay),
  () => null,
)

/**
 * Subscribes to the paging itself, so that the footer follows each change even if the list around
 * it isn't drawn again. A failure takes precedence over the loading state.
 */
const NewsEnd = ({ paging, tryAgain }: ReturnType<typeof useStories>) => {
  const { failed, loading } = useSyncExternalStore(paging.subscribe, paging.get)
  return failed ? (
    <LoadFailure onPress={tryAgain} text="Couldn’t load news" />
  ) : (
    <LoadingFooter loading={loading !== null} />
  )
}

interface Props extends Omit<HomeHeaderProps, 'hasStories'>, StoriesSource {
  /** Session id from a link with which developers follow this device's analytics. */
  readonly griffonSessionId?: string | undefined
  /**
   * Shown as the list's refreshing state, so the present content stays visible meanwhile.
   */
  readonly isLoading: boolean
}

/** The user's leagues, the sections below them, and the news. */
export const HomeList = memo((props: Props) => {
  // The result isn't used. The texts come from i18nService while drawing, and no prop tells memo
  // about a new language, so this hook is what can make the list draw again.
  useLanguage()
  // While there are no items, onEndReached is null below: the end of an empty list is in view at
  // once and would ask for more pages.
  const stories = useStories(props)
  // Null means that nothing plays. A story also reports null if it finds no films, and the overlay
  // then draws no player.
  const [films, setFilms] = useState<Films | null>(null)
  // The context is null without a provider above; the inset then counts as 0.
  const { bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {}
  return (
    <HeightBelowScreen value={bottom}>
      <View style={[styles.container, { paddingBottom: bottom }]}>
        <ViewportProvider>
          <FlatList
            data={stories.items}
            initialNumToRender={2}
            keyExtractor={getContentItemKey}
            ListFooterComponent={<NewsEnd {...stories} />}
            ListHeaderComponent={<HomeHeader {...props} hasStories={stories.items.length > 0} />}
            onEndReached={stories.items.length ? stories.listMore : null}
            onRefresh={props.reload}
            onScroll={({ nativeEvent }) => stories.onScroll(nativeEvent)}
            refreshing={props.isLoading}
            renderItem={({ item }) => <HomeStory item={item} onFilms={setFilms} />}
            testID="home"
            windowSize={10}
          />
        </ViewportProvider>
        {props.showsAll ? (
          <HomeOverlay
            films={films}
            griffonSessionId={props.griffonSessionId}
            onDismissFilms={() => setFilms(null)}
          />
        ) : null}
      </View>
    </HeightBelowScreen>
  )
})

const styles = StyleSheet.create({
  container: { backgroundColor: COLORS.WESTAR, flex: 1 },
  // As tall as a card, so that the list doesn't load further pages yet.
  waitingCard: { height: 320 },
})
