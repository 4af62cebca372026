import { useInsertionEffect } from 'react'
import { caster } from '@/platform/services/casting/caster'

/** In ms. Within this time, another player can take over a television, such as the next film's. */
const BETWEEN_PLAYERS = 1000

let players = 0

/** Stops the television once the app has no player left with which to control it. */
export const useTelevision = () =>
  // Other effects also end when an error view hides the screen, but the video has to keep playing.
  useInsertionEffect(() => {
    players += 1
    return () => {
      players -= 1
      setTimeout(() => {
        if (!players) caster.stop()
      }, BETWEEN_PLAYERS)
    }
  }, [])
