/*
 * Stacks the layers of a player's picture: the film, the ad over it, a layer that catches presses
 * during ads, and the poster. Later layers cover earlier ones, so their order matters. The film's
 * view stays mounted under the ad and the poster, and which of the others appear follows from
 * `started`, `adShowing` and the ad's player.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image } from '@/components/image/Image'
import { COLORS } from '@/components/theme/colors'
import { MediaView } from '@/platform/video/mediaView'
import { EVENTS } from '../framework/events'
import type { EngineProps } from './engine'
import type { MediaEngine } from './MediaEngine'
import { posterOf } from './posterOf'

export interface PictureProps {
  /** The video continues in picture-in-picture when the user leaves the app. */
  readonly entersSmallWindow?: boolean | undefined
  /** Fills the whole area, which cuts off some of the picture's edges. */
  readonly expandVideoAspect?: boolean | undefined
  /**
   * Can't change the background, height or width: the container's own styles come after it and
   * win.
   */
  readonly style?: StyleProp<ViewStyle>
}

interface Props
  extends PictureProps,
    Pick<
      EngineProps,
      'adShowing' | 'controlsVisible' | 'currentVideo' | 'eventEmitter' | 'started'
    > {
  readonly engine: MediaEngine
}

/** An engine's picture; the video's poster until it starts. */
export const EngineView = (props: Props) => {
  const { adShowing, controlsVisible, currentVideo, engine, expandVideoAspect, style } = props
  // An ad hides the poster even though the film hasn't started, as the poster is the top layer and
  // would cover the ad.
  const poster = props.started || adShowing ? undefined : posterOf(currentVideo)
  // Can be undefined while `adShowing` is true. The film's view then keeps its picture-in-picture
  // setting, but presses are still reported as presses on the ad. When there is an ad player, that
  // setting passes from the film's view to the ad's.
  const ad = adShowing ? engine.prerolls.present?.media : undefined
  return (
    <View style={[style, styles.container]}>
      <MediaView
        entersSmallWindow={props.entersSmallWindow && !ad}
        hasControls={controlsVisible}
        isCropped={expandVideoAspect}
        player={engine.media}
      />
      {ad && (
        <View style={styles.ad}>
          <MediaView entersSmallWindow={props.entersSmallWindow} player={ad} />
        </View>
      )}
      {adShowing && (
        <Pressable
          accessibilityRole="none"
          accessible={false}
          aria-hidden
          onPress={() => props.eventEmitter.emit({ type: EVENTS.PLAYER.AD_VIEW_PRESSED })}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
        />
      )}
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

/**
 * The ad's black background hides the film wherever the ad's picture leaves part of the area
 * empty.
 */
const styles = StyleSheet.create({
  ad: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.BLACK },
  container: { backgroundColor: COLORS.BLACK, height: '100%', width: '100%' },
})
