import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image } from '@/components/image/Image'
import { COLORS } from '@/components/theme/colors'
import { MediaView } from '@/platform/video/mediaView'
import type { EngineProps } from './engine'
import type { MediaEngine } from './MediaEngine'
import { posterOf } from './posterOf'

/** How a player's picture lies in its place. */
export interface PictureProps {
  /** Fills the whole place, although the picture loses some of its edges. */
  readonly expandVideoAspect?: boolean | undefined
  readonly style?: StyleProp<ViewStyle>
}

interface Props
  extends PictureProps,
    Pick<EngineProps, 'controlsVisible' | 'currentVideo' | 'started'> {
  readonly engine: MediaEngine
}

/** The picture of an engine; until it moves, the one that the video is announced with. */
export const EngineView = (props: Props) => {
  const { controlsVisible, currentVideo, engine, expandVideoAspect, started, style } = props
  const poster = started ? undefined : posterOf(currentVideo)
  return (
    <View style={[style, styles.container]}>
      <MediaView
        hasControls={controlsVisible}
        isCropped={expandVideoAspect}
        player={engine.media}
      />
      {poster && (
        <Image
          resizeMode={expandVideoAspect ? 'cover' : 'contain'}
          source={poster}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { backgroundColor: COLORS.BLACK, height: '100%', width: '100%' },
})
