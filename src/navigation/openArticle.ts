import { getArticleUrl } from '@/config/bootstrap/selectors'
import type { ContentItem } from '@/domain/content/contentSlice'
import type { AppThunk } from '@/store/types'
import { debouncedNavigate } from './navigationFunctions'
import { SCREENS } from './screens'

/** `siteSubsection` tells the article's page from which part of the app the user came. */
export const openArticleOf =
  (siteSubsection: string) =>
  ({ title = '', url }: ContentItem): AppThunk =>
  (_dispatch, getState) => {
    if (!url) return
    const article = getArticleUrl({ configState: getState().configState, url })
    debouncedNavigate(SCREENS.ARTICLE.KEY, { siteSubsection, title, url: article })
  }
