import type { UserState } from '@/store/userSlice'
import { Video, type VideoProps } from '@/video/Video'

interface Props extends Pick<VideoProps, 'onDismiss' | 'playlist' | 'playlistVideoIndex'> {
  readonly environment: string
  readonly userState: UserState
}

const HOME = {
  adConfig: { iuSection: 'video/home', section: 'home', title: 'landing' },
  analytics: { pageDetail: 'landing', siteSection: 'home', siteSubsection: 'home' },
}

/** The films among the stories, one after the other. */
export const HomeVideo = ({ environment, userState, ...video }: Props) => (
  <Video
    {...HOME}
    {...video}
    defaultClosedCaptionEnabled={Boolean(userState.closedCaptioning)}
    loop
    staging={environment === 'staging'}
  />
)
