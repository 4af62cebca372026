import { useEffect, useInsertionEffect } from 'react'
import { caster } from '@/platform/services/casting/caster'
import type { EngineProps } from '../engines/engine'
import { guidOf } from './castVideo'
import { televisionVideo } from './televisionVideo'

/** In ms. Within this time, another player can take over a television, such as the next film's. */
const BETWEEN_PLAYERS = 1000

let players = 0

type Player = Pick<EngineProps, 'audio' | 'currentVideo' | 'live' | 'nowPlayingStore'>

/**
 * Stops the television once the app has no player left with which to control it. Until then, its
 * video is remembered for a restart of the app.
 */
export const useTelevision = ({ audio, currentVideo, live, nowPlayingStore }: Player) => {
  useEffect(() => {
    const device = caster.getSession().receiver
    const { videoData } = nowPlayingStore?.getVideoState() ?? {}
    if (!currentVideo || !device || !videoData) return
    const { currentVideoIndex, playlist } = videoData
    const guid = guidOf(currentVideo)
    televisionVideo.keep({ audio, currentVideoIndex, device, guid, live, playlist })
  }, [audio, currentVideo, live, nowPlayingStore])
  // Other effects also end when an error view hides the screen, but the video has to keep playing.
  useInsertionEffect(() => {
    players += 1
    return () => {
      players -= 1
      setTimeout(() => {
        if (players) return
        caster.stop()
        televisionVideo.forget()
      }, BETWEEN_PLAYERS)
    }
  }, [])
}
