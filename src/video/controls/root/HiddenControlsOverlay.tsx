import type { VideoData } from '../../nowPlaying/NowPlayingStore'
import type { ControlsInput } from './controlsFacts'

type Props = Pick<ControlsInput, 'nowPlayingStore' | 'settings'>

/** What the screen around a player shows in the place of its hidden controls. */
export const HiddenControlsOverlay = ({ nowPlayingStore, settings }: Props) =>
  settings.renderCustomHiddenControlsOverlay?.({
    onPress: (videoData: VideoData) => nowPlayingStore?.updateVideoState({ videoData }),
    videoState: nowPlayingStore?.getVideoState() ?? {},
  })
