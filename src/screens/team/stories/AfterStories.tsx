import type { PropsWithChildren } from 'react'
import { useSelector } from 'react-redux'
import { LoadingPlace } from '@/components/list/LoadingPlace'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import { useShortWait } from '@/loading/lateSections'
import type { RootState } from '@/store/types'

/** Height of the row of stories. */
const HEIGHT = 148

const areStoriesKnown = ({ playerVideosState }: RootState) => Boolean(playerVideosState.storyVideos)

/**
 * Waits a moment for the stories that are still loading. Otherwise they would push down what stands
 * below them.
 */
export const AfterStories = ({
  children,
  isLoading,
}: PropsWithChildren<{ readonly isLoading: boolean }>) => {
  const isKnown = useSelector(areStoriesKnown)
  const isOn = FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)
  return useShortWait(isLoading && !isKnown && isOn) ? <LoadingPlace height={HEIGHT} /> : children
}
