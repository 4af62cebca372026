import { getArticleUrl } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_HOME_CONTENT } from '@/config/features/features'
import type { ContentItem, ContentState } from '@/domain/content/contentSlice'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { openUrl } from '@/platform/system/links'
import { contentActions } from '@/store/actionTypes/content'
import type { AppThunk } from '@/store/types'

/** The editors' lists that home shows. */
export const HOME_FEED = 'vuzazad-app-home'
export const OTHER_GAMES = 'vuzazad-app-more-ways-to-play'

const NONE: readonly ContentItem[] = []

export const hasHomeContent = () => FeatureService.shared.isKeyEnabled(FEATURE_HOME_CONTENT)

/** The stories of the day. */
export const getContentItems = ({ mixed }: ContentState) =>
  (hasHomeContent() && mixed[HOME_FEED]?.data) || NONE

export const getContentItemKey = ({ id }: ContentItem) => id

export const getOtherGames = ({ mixed }: ContentState) => mixed[OTHER_GAMES]?.data ?? NONE

/** Also while another screen's list loads: all of them share one status. */
export const isContentPending = ({ status }: ContentState) =>
  status === contentActions.GET_MIXED_PENDING

export const onArticleCardPress =
  ({ title = '', url }: ContentItem): AppThunk =>
  (_dispatch, getState) => {
    if (!url) return
    const { configState } = getState()
    const article = { siteSubsection: 'home', title, url: getArticleUrl({ configState, url }) }
    debouncedNavigate(SCREENS.ARTICLE.KEY, article)
  }

export const onPromoCardPress = ({ ctaLink }: ContentItem) => {
  // What no app on the device can open is not the user's business.
  if (ctaLink) openUrl(ctaLink).catch(() => undefined)
}
