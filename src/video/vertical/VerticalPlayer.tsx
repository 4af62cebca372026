import { LinearGradient } from 'expo-linear-gradient'
import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { useWindowKeys } from '@/platform/system/keyboard'
import { PlayerButton } from '../PlayerButton'
import { Stage } from '../Stage'
import { usePlayer } from '../usePlayer'
import type { Story, VerticalVideoProps } from '../VerticalVideo'
import { addressOf, neighbourOf } from '../videoItems'
import { PlaylistIndicator } from './PlaylistIndicator'
import { StoryCredits } from './StoryCredits'
import { StorySubject } from './StorySubject'
import { StoryTouches } from './StoryTouches'

interface Props extends Pick<VerticalVideoProps, 'index' | 'onDismiss' | 'onVideoStart'> {
  readonly playlists: readonly (readonly Story[])[]
  /** Missing when there is one playlist, which belongs to nobody. */
  readonly playlistIndex: number | undefined
}

const NO_STORY: Story = {}

/** Keeps white words legible over a bright picture. */
const SHADE = [rgba(COLORS.BLACK, 0.6), COLORS.TRANSPARENT] as const

export const VerticalPlayer = (props: Props) => {
  const { onDismiss, onVideoStart, playlists } = props
  const [place, setPlace] = useState(() => {
    const playlistIndex = props.playlistIndex ?? 0
    return { index: playlists[playlistIndex]?.[props.index] ? props.index : 0, playlistIndex }
  })
  const { index, playlistIndex } = place
  const stories = playlists[playlistIndex] ?? []
  const story = stories[index] ?? NO_STORY

  const player = usePlayer({
    address: addressOf(story),
    onEnd: () => skip(true),
    onStart: () =>
      onVideoStart?.(props.playlistIndex === undefined ? { index } : { index, playlistIndex }),
  })
  const { currentTime, duration, hasFailed, isLoading, isMuted, isPlaying, togglePlaying } = player

  const show = (next: typeof place) => {
    setPlace(next)
    player.restart()
  }
  const swipe = (forward: boolean) => {
    const next = playlistIndex + (forward ? 1 : -1)
    if (playlists[next]) show({ index: 0, playlistIndex: next })
  }
  const skip = (forward: boolean) => {
    const next = neighbourOf({ count: stories.length, forward, index })
    if (next !== null) return show({ index: next, playlistIndex })
    if (playlists[playlistIndex + 1]) return swipe(true)
    onDismiss()
  }

  useWindowKeys({
    ' ': togglePlaying,
    ArrowDown: () => swipe(true),
    ArrowLeft: () => skip(false),
    ArrowRight: () => skip(true),
    ArrowUp: () => swipe(false),
  })

  const { formFactor } = useContext(LayoutContext)
  const insets = useSafeAreaInsets()
  return (
    <Stage isCropped={formFactor.compactWidth} player={player}>
      <StoryTouches
        isPaused={!isPlaying && !isLoading && !hasFailed}
        onClose={onDismiss}
        onSkip={skip}
        onSwipe={swipe}
        onTogglePlaying={togglePlaying}
      />
      <LinearGradient colors={SHADE} pointerEvents="none" style={styles.shade} />
      <View pointerEvents="box-none" style={[styles.overlay, { paddingTop: insets.top + 8 }]}>
        <View pointerEvents="box-none" style={styles.column}>
          <PlaylistIndicator
            count={stories.length}
            currentTime={currentTime}
            duration={duration}
            index={index}
            // The bars of another player don't glide on from these.
            key={playlistIndex}
          />
          <View pointerEvents="box-none" style={styles.header}>
            <Text accessibilityRole="header" style={styles.title}>
              {story.showName}
            </Text>
            <PlayerButton icon={ICON_TYPES.VUZAZAD_CLOSE} label="Close" onPress={onDismiss} />
          </View>
          <StoryCredits story={story} />
          <View
            pointerEvents="box-none"
            style={[styles.bottom, { marginBottom: insets.bottom || 24 }]}
          >
            <StorySubject playerId={story.playerId} />
            <View style={styles.mute}>
              <PlayerButton
                icon={isMuted ? ICON_TYPES.VOLUME_MUTE : ICON_TYPES.VOLUME_HIGH}
                label="Mute"
                onPress={player.toggleMuted}
              />
            </View>
          </View>
        </View>
      </View>
    </Stage>
  )
}

const styles = StyleSheet.create({
  shade: { height: 200, left: 0, position: 'absolute', right: 0, top: 0 },
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', padding: 8 },
  column: { flex: 1, maxWidth: NARROW_CONTAINER_MAX_WIDTH, width: '100%' },
  header: { flexDirection: 'row', gap: 16, justifyContent: 'space-between', marginTop: 16 },
  title: {
    color: COLORS.WHITE,
    flexShrink: 1,
    fontFamily: FONTS.QUENTADISPLAYC_BOLD_ITALIC,
    fontSize: 28,
    lineHeight: 40,
    textTransform: 'uppercase',
  },
  bottom: { alignItems: 'center', marginTop: 'auto' },
  mute: { alignSelf: 'flex-end' },
})
