import { VideoView } from 'expo-video'
import { StyleSheet } from 'react-native'
import type { MediaPlayer } from './mediaPlayer'

export interface MediaViewProps<Player = MediaPlayer> {
  /** Fills the whole place, although the picture loses some of its edges. */
  readonly isCropped?: boolean | undefined
  readonly player: Player
}

/** The picture of a player, which plays on when it is shown somewhere else. */
export const MediaView = ({ isCropped, player }: MediaViewProps) => (
  <VideoView
    contentFit={isCropped ? 'cover' : 'contain'}
    nativeControls={false}
    onPictureInPictureStart={() => player.followPictureInPicture(true)}
    onPictureInPictureStop={() => player.followPictureInPicture(false)}
    player={player.player}
    ref={(view) => {
      player.view = view
    }}
    style={StyleSheet.absoluteFill}
  />
)
