/*
 * Draws one story and gives each kind of card its press: an article opens through navigation, a
 * promo opens its link, and a video looks up its films and passes them to onFilms, since the
 * player lies outside the row.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { ContentCard } from '@/components/contentCards/ContentCard'
import type { ContentItem } from '@/domain/content/contentSlice'
import { openArticleOf } from '@/navigation/openArticle'
import { openUrl } from '@/platform/system/links'
import type { AppThunk } from '@/store/types'
import { type Films, findFilms } from '@/video/films'
import { getContentItems } from './homeContent'

const onArticleCardPress = openArticleOf('home')

const onPromoCardPress = ({ ctaLink }: ContentItem) => {
  // Nothing happens if no app on the device can open the link.
  if (ctaLink) openUrl(ctaLink).catch(() => undefined)
}

/**
 * Searches among the store's content items, starting from the pressed one. It runs synchronously,
 * so the press handler gets the result at once.
 */
const findStoryFilms =
  (film: ContentItem): AppThunk<Films | null> =>
  (dispatch, getState) =>
    dispatch(findFilms(getContentItems(getState().contentState), film))

const connector = connect(null, { findStoryFilms, onArticleCardPress })

interface Props extends ConnectedProps<typeof connector> {
  readonly item: ContentItem
  /**
   * Also called with null, if the search gives no films.
   */
  readonly onFilms: (films: Films | null) => void
}

/** An item of home's news. */
const BaseHomeStory = ({ findStoryFilms, item, onArticleCardPress, onFilms }: Props) => (
  <ContentCard
    item={item}
    onArticleCardPress={onArticleCardPress}
    onPromoCardPress={onPromoCardPress}
    onVideoCardPress={(film) => onFilms(findStoryFilms(film))}
  />
)

export const HomeStory = connector(BaseHomeStory)
