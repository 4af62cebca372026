/*
 * Reads home's news from the content state, behind a feature flag.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_HOME_CONTENT } from '@/config/features/features'
import type { ContentItem, ContentState } from '@/domain/content/contentSlice'

/** Id of the editorial list with home's news. */
export const HOME_FEED = 'vuzazad-app-home'

/**
 * One shared list, so that selectors return the same object while there is no news and cause no
 * needless renders.
 */
const NONE: readonly ContentItem[] = []

export const hasHomeContent = () => FeatureService.shared.isKeyEnabled(FEATURE_HOME_CONTENT)

export const getContentItems = ({ mixed }: ContentState) =>
  (hasHomeContent() && mixed[HOME_FEED]?.data) || NONE

export const getContentItemKey = ({ id }: ContentItem) => id
