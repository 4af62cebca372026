import { useEffect, useImperativeHandle, useRef } from 'react'
import type { VideoMoment, VideoPictureProps } from './videoPicture'

const momentOf = (video: HTMLVideoElement): VideoMoment => ({
  currentTime: video.currentTime,
  duration: Number.isFinite(video.duration) ? video.duration : 0,
  hasFailed: video.error !== null,
  isLoading: video.readyState < video.HAVE_FUTURE_DATA && !video.ended,
  isPlaying: !video.paused,
})

/** Plays a video once, from its start, as soon as it is drawn. It has no controls of its own. */
export const VideoPicture = (props: VideoPictureProps) => {
  const { address, isCropped, isMuted, onChange, onEnd, ref } = props
  const video = useRef<HTMLVideoElement>(null)
  const tell = () => {
    if (video.current) onChange(momentOf(video.current))
  }

  useImperativeHandle(ref, () => ({
    pause: () => video.current?.pause(),
    // A browser that won't play yet leaves the video paused.
    play: () => void video.current?.play().catch(tell),
    seek: (seconds) => {
      if (video.current) video.current.currentTime = seconds
    },
  }))

  // A hidden screen keeps its video, which would go on talking.
  useEffect(() => {
    const element = video.current
    return () => element?.pause()
  }, [])

  return (
    <video
      autoPlay
      muted={isMuted}
      onCanPlay={tell}
      onDurationChange={tell}
      onEnded={onEnd}
      onError={tell}
      onPause={tell}
      onPlay={tell}
      onPlaying={tell}
      onSeeked={tell}
      onTimeUpdate={tell}
      onWaiting={tell}
      playsInline
      ref={video}
      src={address}
      style={{ height: '100%', objectFit: isCropped ? 'cover' : 'contain', width: '100%' }}
    />
  )
}
