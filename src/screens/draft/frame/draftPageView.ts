import { useEffect } from 'react'
import { Analytics } from '@/config/analytics/Analytics'
import type { DraftState } from '@/domain/draft/types'
import type { ViewTrackingData } from '@/tracking/trackingData'

/** The record of a page of the room, as the analytics file it by the kind of draft. */
export const draftPageView = (
  { info, mockDraft }: Pick<DraftState, 'info' | 'mockDraft'>,
  view: ViewTrackingData,
): ViewTrackingData => ({
  ...view,
  siteSection: mockDraft ? 'mock draft' : 'draft',
  siteSubsection: info?.draftFormat ? `${info.draftFormat} draft` : '',
})

/** Reports what the screen in view shows, and anew when it shows something else. */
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
