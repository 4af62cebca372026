import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { useTimedText } from '@/loading/useTimedText'
import { useWindowKeys } from '@/platform/system/keyboard'
import { SECOND } from '@/util/durations'
import type { ControlsProps } from '../controls/controlsProps'
import { useSteadyLoading } from '../controls/root/useSteadyLoading'
import { PlayerControls } from '../controls/sets/PlayerControls'
import { EVENTS } from '../framework/events'
import { Loader } from '../Loader'
import type { Story } from '../VerticalVideo'
import { StoryTouches } from './StoryTouches'
import { STORY_PARTS, type StoryParts } from './storyParts'
import { useStoryPictures } from './storyPictures'
import { VerticalVideoPlaylistIndicator } from './VerticalVideoPlaylistIndicator'

interface Props {
  /** Index of the chosen story, which may still be loading. */
  readonly index: number
  /** The picture is cropped to fill the window, without black bars. */
  readonly isCropped: boolean
  /** Moves to the next or previous story. Returns false if there is none. */
  readonly onSkip: (forward: boolean) => boolean
  /** Moves to the next or previous group of stories. Returns false if there is none. */
  readonly onSwipe: (forward: boolean) => boolean
  readonly parts: Partial<StoryParts> | undefined
  readonly player: ControlsProps
  readonly stories: readonly Story[]
}

const { CONTROLS } = EVENTS

const NO_STORY: Story = {}

const DURING_AD = { hideFullScreenControl: true }

/** Keeps white text readable on a bright picture. */
const SHADE = [rgba(COLORS.BLACK, 0.6), COLORS.TRANSPARENT] as const

/** Everything drawn over a story, and the actions for touches and keys. */
export const VerticalVideoOverlay = (props: Props) => {
  const { index, isCropped, onSkip, onSwipe, player, stories } = props
  const { controlsStore, eventEmitter, muted, playing } = player
  const { isPiPEnabled, videoData } = player.nowPlayingStore?.getVideoState() ?? {}
  const { loading: isWaiting } = useSteadyLoading(player, false)
  const story = stories[index] ?? NO_STORY
  const { publishedTimestamp } = story
  const { authorImageUrl, sponsorImageUrl } = useStoryPictures(story)
  const parts = { ...STORY_PARTS, ...props.parts }
  const ageString = useTimedText(10 * SECOND, () =>
    publishedTimestamp ? parts.convertDate(publishedTimestamp) : '',
  )
  const insets = useSafeAreaInsets()

  const close = () => eventEmitter.emit({ type: CONTROLS.CLOSE })
  const togglePlaying = () => eventEmitter.emit({ type: CONTROLS[playing ? 'PAUSE' : 'RESUME'] })
  const toggleMuted = () => {
    // If saving fails, the choice lasts until the app closes.
    controlsStore.setMuted(!muted, true).catch(() => undefined)
  }
  const skip = (forward: boolean) => {
    if (onSkip(forward)) return
    // After the last story the player closes; before the first one, that story starts again.
    eventEmitter.emit({ type: CONTROLS[forward ? 'CLOSE' : 'REPLAY'] })
  }
  const keys = {
    ' ': togglePlaying,
    ArrowDown: () => onSwipe(true),
    ArrowLeft: () => skip(false),
    ArrowRight: () => skip(true),
    ArrowUp: () => onSwipe(false),
  }
  useWindowKeys(player.adShowing ? {} : keys)

  const safeArea = { bottom: insets.bottom, top: insets.top }
  // Picture-in-picture has no room for controls.
  if (isPiPEnabled) return null
  // Without an ad's own controls, the user couldn't pause, mute, skip or close it.
  if (player.adShowing) {
    return (
      <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, safeArea]}>
        <PlayerControls {...player} settings={DURING_AD} />
      </View>
    )
  }
  const hasCome = player.currentVideoIndex === index && player.playlist === videoData?.playlist
  return (
    <View style={StyleSheet.absoluteFill}>
      <StoryTouches
        isPaused={!playing && !player.loading}
        onClose={close}
        onSkip={skip}
        onSwipe={onSwipe}
        onTogglePlaying={togglePlaying}
      />
      {isWaiting ? (
        <View pointerEvents="none" style={styles.loader}>
          <View style={styles.loaderGround}>
            <Loader />
          </View>
        </View>
      ) : null}
      <LinearGradient colors={SHADE} pointerEvents="none" style={styles.shade} />
      <View pointerEvents="box-none" style={[styles.overlay, { paddingTop: insets.top + 8 }]}>
        <View pointerEvents="box-none" style={[styles.column, !isCropped && styles.ofPicture]}>
          <VerticalVideoPlaylistIndicator
            animated
            count={stories.length}
            currentTime={hasCome ? player.currentTime : 0}
            duration={player.duration ?? 0}
            index={index}
          />
          {parts.renderHeader({ close, title: story.showName })}
          {parts.renderPresBy({ sponsorImageUrl })}
          {parts.renderContentCreator({
            ageString,
            authorImageUrl,
            authorName: story.authorName,
          })}
          {parts.renderCustomContentSection()}
          <View
            pointerEvents="box-none"
            style={[styles.bottom, { marginBottom: insets.bottom || 24 }]}
          >
            {parts.renderBottom({ mute: toggleMuted, muted, playerId: story.playerId })}
          </View>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  loaderGround: { backgroundColor: rgba(COLORS.BLACK, 0.56), borderRadius: 40, padding: 16 },
  shade: { height: 200, left: 0, position: 'absolute', right: 0, top: 0 },
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', padding: 8 },
  column: { flex: 1, maxWidth: NARROW_CONTAINER_MAX_WIDTH, width: '100%' },
  ofPicture: { aspectRatio: 9 / 16, maxWidth: '100%', width: 'auto' },
  bottom: { alignItems: 'center', marginTop: 'auto' },
})
