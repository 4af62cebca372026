import { VideoView } from 'expo-video'
import { StyleSheet } from 'react-native'
import { CaptionWords } from './CaptionWords'
import type { MediaPlayer } from './mediaPlayer'

export interface MediaViewProps<Player = MediaPlayer> {
  /** It goes into a small window when its viewer leaves the app. */
  readonly entersSmallWindow?: boolean | undefined
  /** Their bar lies over the foot of the picture; captions that we draw ourselves go above it. */
  readonly hasControls?: boolean | undefined
  /** Fills the whole place, although the picture loses some of its edges. */
  readonly isCropped?: boolean | undefined
  readonly player: Player
}

/** The picture of a player, which plays on when it is shown somewhere else. */
export const MediaView = ({
  entersSmallWindow,
  hasControls,
  isCropped,
  player,
}: MediaViewProps) => (
  <>
    <VideoView
      contentFit={isCropped ? 'cover' : 'contain'}
      nativeControls={false}
      onPictureInPictureStart={() => player.followPictureInPicture(true)}
      onPictureInPictureStop={() => player.followPictureInPicture(false)}
      player={player.player}
      startsPictureInPictureAutomatically={entersSmallWindow ?? false}
      ref={(view) => {
        player.view = view
      }}
      style={StyleSheet.absoluteFill}
      // The other kind lies in a hole of the window, and stays behind when the picture moves.
      surfaceType="textureView"
    />
    <CaptionWords hasControls={hasControls} player={player} />
  </>
)
