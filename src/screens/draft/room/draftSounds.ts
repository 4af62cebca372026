import { draftStatus } from '@/domain/constants'
import { getUndoablePlayerId } from '@/domain/draft/picks'
import { getClockSeconds, getCurrentPick, getIsOnClock } from '@/domain/draft/selectors'
import type { DraftState } from '@/domain/draft/types'
import { playSound } from '@/platform/system/sounds'
import { draftActions } from '@/store/actionTypes/draft'

const SOUNDS = {
  beep: require('../../../../assets/audio/beep.wav'),
  draftOver: require('../../../../assets/audio/draft-over.wav'),
  draftStart: require('../../../../assets/audio/draft-start.wav'),
  onTheClock: require('../../../../assets/audio/on-the-clock.wav'),
} as const

interface Cue {
  readonly sound: keyof typeof SOUNDS
  /** When this changes, the sound plays again. */
  readonly second?: number
}

/** Whether the draft runs, but nobody has drafted or nominated a player. */
const isStarting = (draftState: DraftState) =>
  Boolean(getCurrentPick({ draftState })) && !getUndoablePlayerId(draftState)

/**
 * The sound for the start or end of the draft, for the user's turn, or for each of its last
 * seconds. If the user has the first turn, its sound is enough.
 */
export const getAudioSource = (draftState: DraftState): Cue | undefined => {
  if (!draftState.userPlayDraftSounds || draftState.paused) return undefined
  if (draftState.draftStatus === draftStatus.postdraft) return { sound: 'draftOver' }
  if (!getIsOnClock(draftState)) return isStarting(draftState) ? { sound: 'draftStart' } : undefined
  if (draftState.status !== draftActions.PICK_TIME_LOW) return { sound: 'onTheClock' }
  const second = getClockSeconds({ draftState })
  return second < 0 ? undefined : { second, sound: 'beep' }
}

const nothing = () => undefined

/** Plays each cue once. */
export const createDraftSounds = () => {
  let heard = ''
  let silence: () => void = nothing
  return {
    follow(draftState: DraftState) {
      const cue = getAudioSource(draftState)
      const wanted = cue ? `${cue.sound} ${cue.second ?? ''}` : ''
      if (wanted === heard) return
      heard = wanted
      silence()
      silence = cue ? playSound(SOUNDS[cue.sound], nothing) : nothing
    },
    stop: () => silence(),
  }
}
