import { useEffect } from 'react'
import { caster } from '@/platform/services/casting/caster'
import { leaveTelevisions } from '@/platform/services/casting/leaveTelevisions'
import type { CastPlayerState } from '@/platform/services/casting/messages'
import { heroes } from '../hero/heroes'
import { dockForTelevision } from '../Video'
import { type TelevisionVideo, televisionVideo } from './televisionVideo'
import { useCastingSignIn } from './useCastingSignIn'
import { hasInlineVideo } from './useLeftOnTelevision'

const OVER: readonly CastPlayerState[] = ['Ended', 'Error', 'Idle', 'Stopped']

const returnTo = async (video: TelevisionVideo) => {
  // If it is in use, perhaps by another tab of the app, the next start tries again.
  const isBack = await caster.rejoin(video.device).catch(() => undefined)
  if (isBack === false) televisionVideo.forget()
  if (!isBack) return
  const end = caster.onMediaStatus(({ guid, playerState }) => {
    end()
    // A player that has opened in the meantime controls the television.
    if (!televisionVideo.get() || heroes.getShown() || hasInlineVideo()) return
    if (guid === video.guid && !OVER.includes(playerState)) {
      const { audio, currentVideoIndex, live, playlist } = video
      dockForTelevision({ audio, live, playlist, playlistVideoIndex: currentVideoIndex })
    } else {
      caster.leave()
      televisionVideo.forget()
    }
  })
}

/**
 * Connects to the television again, and docks a player for the video if it still plays there. Stops
 * the televisions that the user left while they couldn't be reached.
 */
export const ReturnToTelevision = () => {
  useCastingSignIn()
  useEffect(() => {
    leaveTelevisions()
    const video = televisionVideo.get()
    if (video) returnTo(video)
  }, [])
  return null
}
