import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_HOME_CONTENT } from '@/config/features/features'
import type { ContentItem, ContentState } from '@/domain/content/contentSlice'

/** The editors' list of the day's stories. */
export const HOME_FEED = 'vuzazad-app-home'

const NONE: readonly ContentItem[] = []

export const hasHomeContent = () => FeatureService.shared.isKeyEnabled(FEATURE_HOME_CONTENT)

/** The stories of the day. */
export const getContentItems = ({ mixed }: ContentState) =>
  (hasHomeContent() && mixed[HOME_FEED]?.data) || NONE

export const getContentItemKey = ({ id }: ContentItem) => id
