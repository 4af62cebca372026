import { getArticleUrl } from '@/config/bootstrap/selectors'
import type { ContentItem } from '@/domain/content/contentSlice'
import type { AppThunk } from '@/store/types'
import { debouncedNavigate } from './navigationFunctions'
import { SCREENS } from './screens'

/** Opens the articles of a list; `siteSubsection` is the part of the app for analytics. */
export const openArticleOf =
  (siteSubsection: string) =>
  ({ title = '', url }: ContentItem): AppThunk =>
  (_dispatch, getState) => {
    if (!url) return
    const article = getArticleUrl({ configState: getState().configState, url })
    debouncedNavigate(SCREENS.ARTICLE.KEY, { siteSubsection, title, url: article })
  }
