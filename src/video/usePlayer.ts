import { useRef, useState } from 'react'
import type { VideoControls, VideoMoment } from '@/platform/views/videoPicture'
import { clamp } from '@/util/values'

const START: VideoMoment = {
  currentTime: 0,
  duration: 0,
  hasFailed: false,
  isLoading: true,
  isPlaying: false,
}

interface Options {
  readonly address: string
  readonly onEnd: () => void
  /** Told once of each video, when its picture begins to move. */
  readonly onStart?: (() => void) | undefined
}

/** One video after the other: how the present one stands, and what can be done with it. */
export const usePlayer = ({ address, onEnd, onStart }: Options) => {
  const controls = useRef<VideoControls>(null)
  const hasStarted = useRef(false)
  const [isMuted, setMuted] = useState(false)
  const [moment, setMoment] = useState(START)
  const [take, setTake] = useState(0)

  const follow = (next: VideoMoment) => {
    setMoment(next)
    if (hasStarted.current || next.isLoading || !next.isPlaying) return
    hasStarted.current = true
    onStart?.()
  }

  const hasFailed = moment.hasFailed || !address
  const restart = () => {
    hasStarted.current = false
    setMoment(START)
    setTake(take + 1)
  }

  return {
    ...moment,
    hasFailed,
    isMuted,
    /** What the picture is drawn with. */
    picture: { address, isMuted, onChange: follow, onEnd, ref: controls },
    /** Another one after each restart, which needs a new picture. */
    take,
    /** Plays the address from its start, also when it is another one now. */
    restart,
    seek: (seconds: number) => {
      const time = clamp(seconds, { min: 0, max: moment.duration })
      controls.current?.seek(time)
      setMoment({ ...moment, currentTime: time })
    },
    toggleMuted: () => setMuted(!isMuted),
    togglePlaying: () => {
      if (hasFailed) restart()
      else if (moment.isPlaying) controls.current?.pause()
      else controls.current?.play()
    },
  }
}

export type Player = ReturnType<typeof usePlayer>
