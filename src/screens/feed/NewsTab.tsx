/*
 * Loads editorial content page by page and shows it as cards, with stories and an ad above them.
 * The pages go to the store through `loadNewsPage`, and the connector turns the stored content
 * into `items`. A press on a card opens an article, a web view or, for a video, a player that this
 * component draws beside the list while `films` is set.
 */
import { useCallback, useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getStoryVideos } from '@/api/vuzazad/actions/playerStories'
import { ContentCard } from '@/components/contentCards/ContentCard'
import { PagedList } from '@/components/pagedList/PagedList'
import { usePaging } from '@/components/pagedList/usePaging'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import type { ContentItem } from '@/domain/content/contentSlice'
import { i18nService } from '@/i18n/i18nService'
import { useLoad } from '@/loading/useLoad'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { openArticleOf } from '@/navigation/openArticle'
import { SCREENS } from '@/navigation/screens'
import { WhileInView } from '@/navigation/WhileInView'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { memoize } from '@/util/memoize'
import { FilmPlayer } from '@/video/FilmPlayer'
import { type Films, findFilms } from '@/video/films'
import { VIDEO_AD } from './feedAds'
import { loadNewsPage, NEWS, shapeNewsItems } from './newsItems'
import { SponsorAd } from './SponsorAd'
import { TopicalStories } from './topicalStories/TopicalStories'

/**
 * Memoised so that the same content in the same language gives the same array. A new array at each
 * change in the store would redraw the list and also renew `openFilm`, which depends on `items`.
 */
const getNewsItems = memoize(shapeNewsItems)

const openArticle = openArticleOf('vuzazad news')

const openPromo = ({ ctaLink, title = '' }: ContentItem) => {
  // A promotion without a link does nothing when pressed.
  if (ctaLink) debouncedNavigate(SCREENS.WEB_VIEW.KEY, { TITLE: title, URI: ctaLink })
}

/**
 * `items` is shaped from all of `mixed`, while `news` is the one entry under `NEWS` that tells how
 * far the paging has come.
 */
const connector = connect(
  ({ contentState }: RootState) => ({
    items: getNewsItems(contentState.mixed, i18nService.language()),
    news: contentState.mixed[NEWS],
  }),
  { findFilms, getStoryVideos, loadNewsPage, openArticle },
)

type Props = ConnectedProps<typeof connector> & FocusProps

const VIDEO_PAGE = { pageDetail: 'landing', siteSection: 'feed', siteSubsection: 'feed' }

const keyOf = ({ id }: ContentItem) => id

/** Editorial articles, videos and promotions. */
export const BaseNewsTab = (props: Props) => {
  // These names hide the imports and the constant of the same name. The ones here are bound to the
  // store by `connect`; calling an import directly would dispatch nothing.
  const { findFilms, getStoryVideos, isFocused, items, loadNewsPage, news, openArticle } = props
  const { loadFirst, loadNext, paging } = usePaging(loadNewsPage)
  // Null while no player is open. A press on a video sets it from the whole list and the pressed
  // item, and dismissing the player sets it back.
  const [films, setFilms] = useState<Films | null>(null)
  // Memoised, since a new function would redraw every card.
  const openFilm = useCallback(
    (film: ContentItem) => setFilms(findFilms(items, film)),
    [findFilms, items],
  )

  // Serves both the first load and the pull to refresh. The result of the news page alone is
  // returned, so the stories load alongside it without being waited for.
  const load = () => {
    if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)) getStoryVideos()
    return loadFirst()
  }
  useLoad(isFocused, load)
  const onEndReached = () => {
    // Counts the entries under `NEWS` and not `items`, whose length may differ after shaping. With
    // 20 entries loaded, the next page is asked for with 20. Until the first page is there, or
    // once the news is complete, nothing loads.
    if (news && !news.complete) loadNext(news.data.length)
  }
  return (
    <>
      <WhileInView isFocused={isFocused}>
        <PagedList
          data={items}
          failureText="Couldn’t load news"
          header={
            <>
              <TopicalStories adConfig={VIDEO_AD} analytics={trackingValues.view.feedVuzazadNews} />
              <SponsorAd />
            </>
          }
          keyExtractor={keyOf}
          onEndReached={onEndReached}
          onRefresh={load}
          paging={paging}
          renderItem={({ item }) => (
            <ContentCard
              item={item}
              onArticleCardPress={openArticle}
              onPromoCardPress={openPromo}
              onVideoCardPress={openFilm}
            />
          )}
          testID="vuzazadNews"
        />
      </WhileInView>
      {films ? (
        <FilmPlayer
          {...films}
          adConfig={VIDEO_AD}
          analytics={VIDEO_PAGE}
          onDismiss={() => setFilms(null)}
        />
      ) : null}
    </>
  )
}

export const NewsTab = connector(BaseNewsTab)
