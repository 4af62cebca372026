/*
 * Draws the strip that holds a docked player's controls, while the picture itself is a separate
 * view laid over it. The player's state arrives through a subscription to the now-playing store,
 * and `getDockView` reduces it and the current item to what the strip shows. Presses go out three
 * ways: pausing to the listener in that state, closing to `heroes`, opening to `onOpen`. Position,
 * drag handlers and animated values come from the parent.
 */
import { useSyncExternalStore } from 'react'
import { Animated, type PanResponderInstance, Pressable, StyleSheet, View } from 'react-native'
import { pressArea, pressAreaButton } from '@/components/button/pressArea'
import { Text } from '@/components/text/Text'
import { FONTS } from '@/components/theme/fonts'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { dragHandleStyle } from '@/platform/views/touches'
import { PlayPauseStop } from '../controls/buttons/PlayPauseStop'
import { ProgressIndicator } from '../controls/buttons/ProgressIndicator'
import { Close } from '../controls/info/windowButtons'
import { useSteadyLoading } from '../controls/root/useSteadyLoading'
import { EVENTS } from '../framework/events'
import { Loader } from '../Loader'
import { useNowPlayingStore } from '../nowPlaying/useNowPlayingStore'
import type { VideoItem } from '../videoItem'
import type { CustomContent } from './customContent'
import { getDockView } from './dockView'
import { heroes } from './heroes'
import { type Place, PROGRESS_HEIGHT } from './heroPlaces'

/**
 * Commands for the `onDockedScreenListener` in the player's state. Without a listener, pressing
 * the button does nothing.
 */
const { PAUSE, RESUME } = EVENTS.CONTROLS

/** In points. On phones, the strip's icons are larger than those over a picture. */
const PHONE_ICON = 24

interface Props extends Pick<CustomContent, 'renderCustomDockedContent'> {
  /**
   * True counts as audio whatever the item says; otherwise the item's own `audio` field decides.
   */
  readonly audio: boolean | undefined
  readonly dock: Place
  readonly item: VideoItem | undefined
  /**
   * Vertical offset in points, applied as a transform on top of the position in `dock`.
   */
  readonly lift: Animated.Value
  readonly onOpen: () => void
  readonly opacity: Animated.Value
  readonly panHandlers: PanResponderInstance['panHandlers']
  /** Position and size of the docked picture, which is drawn over the strip. */
  readonly picture: Place
}

/** The strip around the docked picture: what plays, and buttons to pause, close and open it. */
export const DockScreen = (props: Props) => {
  const { dock, item, lift, onOpen, opacity, panHandlers, picture } = props
  const { getVideoState, subscribe } = useNowPlayingStore()
  const player = useSyncExternalStore(subscribe, getVideoState)
  const { canPause, color, live, playing, progress, title } = getDockView(player, item, props.audio)
  const isLoading = player.loading === true
  // The loader has precedence over the play button. A player that can't be paused, such as one
  // showing an ad, gets neither once it has loaded.
  const { loading } = useSteadyLoading({ controlsVisible: true, loading: isLoading }, false)
  // Only the tablet card is as wide as its picture, so its controls go below. In a phone window of
  // 360 by 800, the picture is 108 wide and the strip 360. Live audio has a picture of width 0, so
  // its row starts at the left edge.
  const isBelow = picture.width === dock.width
  const iconSize = isBelow ? undefined : PHONE_ICON
  const room = isBelow ? { marginTop: picture.height } : { marginLeft: picture.width }
  return (
    <Animated.View
      {...panHandlers}
      style={[styles.dock, dragHandleStyle, dock, { opacity, transform: [{ translateY: lift }] }]}
      testID="VIDEO_DOCK_SCREEN"
    >
      <Pressable {...pressArea} onPress={() => onOpen()} style={styles.area}>
        <View style={[styles.row, room]}>
          <View
            {...pressAreaButton(onOpen)}
            accessibilityLabel={`Open ${title || 'video player'}`}
            style={styles.title}
          >
            {props.renderCustomDockedContent?.({ videoState: player }) ?? (
              <Text numberOfLines={2} style={[styles.titleText, isBelow && styles.largeText]}>
                {title}
              </Text>
            )}
          </View>
          {loading ? (
            <View style={styles.play}>
              <Loader />
            </View>
          ) : canPause ? (
            <PlayPauseStop
              iconSize={iconSize}
              live={live}
              onPress={() => player.onDockedScreenListener?.(playing ? PAUSE : RESUME)}
              playing={playing}
              style={styles.play}
            />
          ) : null}
          <Close iconSize={iconSize} onPress={heroes.close} style={styles.close} />
        </View>
        <View style={styles.progress}>
          {progress ? <ProgressIndicator color={color} {...progress} /> : null}
        </View>
      </Pressable>
    </Animated.View>
  )
}

/**
 * The `progress` row keeps its height even when empty, so the controls don't move when a film
 * starts. On a phone, `dockedPlaces` adds the same `PROGRESS_HEIGHT` to the strip: a picture 61
 * high gives a strip of 65, which leaves 61 for the row above.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  close: { alignItems: 'center', width: 48 },
  largeText: { fontSize: 18, lineHeight: 22 },
  dock: {
    backgroundColor: THEME_COLORS.GREY_HEADLINE,
    boxShadow: `0 2px 8px ${THEME_COLORS.BLACK_MASK}`,
    position: 'absolute',
  },
  play: { marginHorizontal: 6 },
  progress: { flexDirection: 'row', height: PROGRESS_HEIGHT },
  row: { alignItems: 'center', flex: 1, flexDirection: 'row' },
  title: { flex: 1, paddingLeft: 8 },
  titleText: {
    color: THEME_COLORS.WHITE,
    fontFamily: FONTS.QUENTA_REGULAR,
    fontSize: 14,
    lineHeight: 18,
  },
})
