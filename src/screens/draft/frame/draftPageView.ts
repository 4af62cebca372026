import { useEffect } from 'react'
import { Analytics } from '@/config/analytics/Analytics'
import type { DraftState } from '@/domain/draft/types'
import type { ViewTrackingData } from '@/tracking/trackingData'

/** Adds the kind of draft to the analytics data of a screen. */
export const draftPageView = (
  { info, mockDraft }: Pick<DraftState, 'info' | 'mockDraft'>,
  view: ViewTrackingData,
): ViewTrackingData => ({
  ...view,
  siteSection: mockDraft ? 'mock draft' : 'draft',
  siteSubsection: info?.draftFormat ? `${info.draftFormat} draft` : '',
})

/** Reports a page view when the screen gets the focus, and when `view` changes. */
export const useDraftPageView = (isFocused: boolean, view: ViewTrackingData) => {
  const { pageDetail, siteSection, siteSubsection } = view
  useEffect(() => {
    if (!isFocused) return
    Analytics.shared.trackViewWithRecomputedPropertiesCheck({
      pageDetail,
      siteSection,
      siteSubsection,
    })
  }, [isFocused, pageDetail, siteSection, siteSubsection])
}
