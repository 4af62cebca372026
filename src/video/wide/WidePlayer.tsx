/*
 * Plays a playlist with a title, a seek bar and buttons below the picture. The index held here
 * picks the video, whose address goes to `usePlayer`; the time and state that come back feed the
 * stage, the seek bar and the labels. The end of a video and the skip buttons share one path,
 * `skip`, which moves the index or closes the player. Keys, buttons and a tap on the picture call
 * the same player functions.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { useWindowKeys } from '@/platform/system/keyboard'
import { useFullWindow } from '@/platform/views/fullWindow'
import { clockTime } from '@/util/clockTime'
import { textOrEmpty } from '@/util/conversions'
import { PlayerButton } from '../PlayerButton'
import { Stage } from '../Stage'
import { usePlayer } from '../usePlayer'
import type { VideoProps } from '../Video'
import { addressOf, neighbourOf } from '../videoItems'
import { LEAP, SeekBar } from './SeekBar'

export const WidePlayer = (props: VideoProps) => {
  const { loop, onDismiss, playlist, playlistVideoIndex = 0, staging } = props
  // The prop sets just the first video; later changes to it don't move the player. An index with
  // no entry, such as 5 in a list of three, starts at 0.
  const [index, setIndex] = useState(playlist[playlistVideoIndex] ? playlistVideoIndex : 0)
  // An empty playlist gives an empty video, so the title and the address become "".
  const video = playlist[index] ?? {}
  // `skip` is defined further down, which works because `onEnd` calls it after this render has
  // finished. A new index gives a new address here.
  const player = usePlayer({ address: addressOf(video, staging), onEnd: () => skip(true) })
  const { currentTime, duration, isMuted, isPlaying, restart, seek, togglePlaying } = player
  const { isFull, toggle: toggleFull } = useFullWindow()
  const insets = useSafeAreaInsets()

  const skip = (forward: boolean) => {
    const next = neighbourOf({ count: playlist.length, forward, index, loop })
    // Without a loop, the end of the last video closes the player, and so does the end of a
    // playlist of one.
    if (next === null) return onDismiss()
    setIndex(next)
    // The index can stay the same: going back from the first video, or looping a playlist of one,
    // gives 0 again. Setting it then changes nothing, so the restart has to be asked for
    // separately.
    restart()
  }

  // The handlers hold the `currentTime` of their render, so they are passed anew each time: at 42
  // seconds the left arrow seeks to 37. The leap is the one that the seek bar's accessibility
  // actions use.
  useWindowKeys({
    ' ': togglePlaying,
    ArrowLeft: () => seek(currentTime - LEAP),
    ArrowRight: () => seek(currentTime + LEAP),
  })

  return (
    <View style={[styles.player, { paddingBottom: insets.bottom, paddingTop: insets.top }]}>
      <View style={styles.header}>
        <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
          {textOrEmpty(video.title)}
        </Text>
        <PlayerButton icon={ICON_TYPES.VUZAZAD_CLOSE} label="Close" onPress={onDismiss} />
      </View>
      <Stage player={player}>
        {/* The button below says the same to keyboards and screen readers. */}
        <Pressable
          accessibilityRole="none"
          accessible={false}
          onPress={togglePlaying}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
        />
      </Stage>
      <View style={styles.controls}>
        <SeekBar currentTime={currentTime} duration={duration} onSeek={seek} />
        <View style={styles.buttons}>
          <PlayerButton
            icon={isPlaying ? ICON_TYPES.PAUSE : ICON_TYPES.PLAY}
            label={isPlaying ? 'Pause' : 'Play'}
            onPress={togglePlaying}
          />
          {playlist.length > 1 ? (
            <>
              <PlayerButton
                icon={ICON_TYPES.SKIP_PREVIOUS}
                label="Previous video"
                onPress={() => skip(false)}
              />
              <PlayerButton
                icon={ICON_TYPES.SKIP_NEXT}
                label="Next video"
                onPress={() => skip(true)}
              />
            </>
          ) : null}
          <Text style={styles.time} testID="videoTime">
            {clockTime(currentTime)} / {clockTime(duration)}
          </Text>
          <PlayerButton
            icon={isMuted ? ICON_TYPES.VOLUME_MUTE : ICON_TYPES.VOLUME_HIGH}
            label={isMuted ? 'Unmute' : 'Mute'}
            onPress={player.toggleMuted}
          />
          {toggleFull ? (
            <PlayerButton
              icon={isFull ? ICON_TYPES.FULLSCREEN_EXIT : ICON_TYPES.FULLSCREEN_ENTER}
              label={isFull ? 'Leave full window' : 'Full window'}
              onPress={toggleFull}
            />
          ) : null}
        </View>
      </View>
    </View>
  )
}

/**
 * The time takes the spare width of its row, which pushes the mute and full window buttons to the
 * far end. Its digits are equally wide, so the text doesn't shift as the seconds change.
 */
const styles = StyleSheet.create({
  player: { flex: 1 },
  header: { alignItems: 'center', flexDirection: 'row', gap: 16, padding: 8, paddingLeft: 16 },
  title: {
    color: COLORS.WHITE,
    flex: 1,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 16,
    lineHeight: 20,
  },
  controls: { padding: 8 },
  buttons: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  time: { color: COLORS.WHITE, flex: 1, fontVariant: ['tabular-nums'] },
})
