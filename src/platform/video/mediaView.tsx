import { VideoView } from 'expo-video'
import { StyleSheet } from 'react-native'
import { CaptionWords } from './CaptionWords'
import type { MediaPlayer } from './mediaPlayer'

export interface MediaViewProps<Player = MediaPlayer> {
  /** Continues in a small window when the user leaves the app. */
  readonly entersSmallWindow?: boolean | undefined
  /** Moves the captions above the control bar. */
  readonly hasControls?: boolean | undefined
  /** Fills the view and crops the picture. */
  readonly isCropped?: boolean | undefined
  readonly player: Player
}

/**
 * Shows a player's picture. The player continues when it moves to another view, and when the user
 * pushes the small window to the edge of the screen, which its library doesn't report.
 */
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
      // The default "surfaceView" doesn't follow animations of the view.
      surfaceType="textureView"
    />
    <CaptionWords hasControls={hasControls} player={player} />
  </>
)
