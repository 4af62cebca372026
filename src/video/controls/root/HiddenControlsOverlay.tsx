import type { VideoData } from '../../nowPlaying/NowPlayingStore'
import type { ControlsInput } from './controlsFacts'

type Props = Pick<ControlsInput, 'nowPlayingStore' | 'settings'>

/** Drawn by the screen around the player while the controls are hidden. */
export const HiddenControlsOverlay = ({ nowPlayingStore, settings }: Props) =>
  settings.renderCustomHiddenControlsOverlay?.({
    onPress: (videoData: VideoData) => nowPlayingStore?.updateVideoState({ videoData }),
    videoState: nowPlayingStore?.getVideoState() ?? {},
  })
