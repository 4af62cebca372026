import type { VideoData } from '../../nowPlaying/NowPlayingStore'
import type { ControlsInput } from './controlsFacts'

type Props = Pick<ControlsInput, 'nowPlayingStore' | 'settings'>

/** What the screen around the player draws over the picture while the controls are hidden. */
export const HiddenControlsOverlay = ({ nowPlayingStore, settings }: Props) =>
  settings.renderCustomHiddenControlsOverlay?.({
    onPress: (videoData: VideoData) => nowPlayingStore?.updateVideoState({ videoData }),
    videoState: nowPlayingStore?.getVideoState() ?? {},
  })
