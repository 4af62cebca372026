/*
 * Plays a video with `expo-video` and keeps the parent informed. Events of the player make the
 * component read the player's whole state and hand it to `onChange`, while the end of the video
 * goes to `onEnd`. In the other direction, the parent pauses, plays and seeks through `ref`.
 */
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react'
import { StyleSheet } from 'react-native'

/** How a video stands; times are in seconds. */
export interface VideoMoment {
  readonly currentTime: number
  /** 0 until it is known. */
  readonly duration: number
  readonly hasFailed: boolean
  readonly isLoading: boolean
  readonly isPlaying: boolean
}

export interface VideoControls {
  readonly pause: () => void
  readonly play: () => void
  readonly seek: (seconds: number) => void
}

export interface VideoPictureProps {
  readonly address: string
  /** Fills the whole place, although the picture loses some of its edges. */
  readonly isCropped?: boolean | undefined
  readonly isMuted: boolean
  /**
   * Called when playback starts or stops, when the status changes, and about every 0.25 s as the
   * video advances.
   */
  readonly onChange: (moment: VideoMoment) => void
  readonly onEnd: () => void
  readonly ref: Ref<VideoControls>
}

const SECONDS_BETWEEN_REPORTS = 0.25

/**
 * Reads everything from the player at once, so a report doesn't depend on which event caused it. A
 * failed video doesn't count as loading.
 */
const momentOf = ({ currentTime, duration, playing, status }: VideoPlayer): VideoMoment => ({
  currentTime,
  duration,
  hasFailed: status === 'error',
  isLoading: status === 'idle' || status === 'loading',
  isPlaying: playing,
})

/** Plays a video once, from its start, as soon as it is drawn. It has no controls of its own. */
export const VideoPicture = (props: VideoPictureProps) => {
  const { address, isCropped, isMuted, onChange, onEnd, ref } = props
  const player = useVideoPlayer(address, (created) => {
    created.timeUpdateEventInterval = SECONDS_BETWEEN_REPORTS
    created.play()
  })
  // Depends on `player`, so that `ref` controls the current player if the hook returns another
  // one.
  useImperativeHandle(
    ref,
    () => ({
      pause: () => player.pause(),
      play: () => player.play(),
      seek: (seconds) => {
        player.currentTime = seconds
      },
    }),
    [player],
  )

  // As effect events, these call the latest `onChange` and `onEnd`. The listeners therefore stay
  // in place when the parent passes new functions, and change only with the player.
  const tell = useEffectEvent(() => onChange(momentOf(player)))
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    const listeners = [
      player.addListener('playingChange', () => tell()),
      player.addListener('playToEnd', () => end()),
      player.addListener('statusChange', () => tell()),
      player.addListener('timeUpdate', () => tell()),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [player])

  // Runs for another player, too, which wouldn't know the setting yet.
  useEffect(() => {
    player.muted = isMuted
  }, [isMuted, player])

  return (
    <VideoView
      contentFit={isCropped ? 'cover' : 'contain'}
      nativeControls={false}
      player={player}
      style={styles.picture}
    />
  )
}

const styles = StyleSheet.create({ picture: { height: '100%', width: '100%' } })
