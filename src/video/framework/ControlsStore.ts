import { shallowEqual } from 'react-redux'
import { textStorage } from '@/platform/storage/storage'
import { parseJson } from '@/util/parseJson'
import { recordAt } from '@/util/shapeRecord'
import { clamp } from '@/util/values'
import type { EventEmitter } from './EventEmitter'
import type { PlayerEvent } from './eventData'
import { EVENTS } from './events'

/** What the viewer has chosen for every video. */
export interface ControlsState {
  readonly ccVisible?: boolean
  readonly muted?: boolean
  readonly playbackRate?: number
  /** The last one above 0, to which the sound returns. */
  readonly volume?: number
}

const KEY = 'controlsState'

let state: ControlsState = {}
let isLoaded = false
let loading: Promise<ControlsState> | undefined

const save = async () => {
  if (isLoaded) await textStorage.setItem(KEY, JSON.stringify({ controlsState: state }))
}

const read = async (): Promise<ControlsState> => {
  const stored = await textStorage.getItem(KEY).catch(() => null)
  const chosenMeanwhile = state
  state = {
    ...recordAt(parseJson(stored), 'controlsState'),
    // Nobody wants the next film at the speed of the last one.
    playbackRate: 1,
    ...chosenMeanwhile,
  }
  isLoaded = true
  save().catch(() => undefined)
  return state
}

/** A player's hand on what the viewer has chosen for all: it is kept, and told to this player. */
export class ControlsStore {
  constructor(private readonly eventEmitter: EventEmitter) {}

  async getControlsState(): Promise<ControlsState> {
    loading ??= read()
    await loading
    return state
  }

  setCcVisible(isVisible: boolean, force = false): Promise<void> {
    return this.change({ ccVisible: isVisible }, force, {
      type: EVENTS.CONTROLS[isVisible ? 'SHOW_CLOSED_CAPTIONS' : 'HIDE_CLOSED_CAPTIONS'],
    })
  }

  setPlaybackRate(rate: number, force = false): Promise<void> {
    return this.change({ playbackRate: rate }, force, {
      data: rate,
      type: EVENTS.CONTROLS.SET_PLAYBACK_RATE,
    })
  }

  async setMuted(isMuted: boolean, force = false): Promise<void> {
    if (state.muted === isMuted && !force) return
    const saving = this.change({ muted: isMuted }, true, {
      type: EVENTS.CONTROLS[isMuted ? 'MUTE' : 'UNMUTE'],
    })
    const { volume } = state
    const isLouder = !isMuted && volume !== undefined
    await Promise.all([saving, isLouder && this.setVolume(volume, true)])
  }

  async setVolume(wanted: number, force = false): Promise<void> {
    const volume = Math.floor(clamp(wanted, { max: 1, min: 0 }) * 100) / 100
    const isSilent = volume === 0
    await Promise.all([
      Boolean(state.muted) !== isSilent && this.setMuted(isSilent),
      isSilent
        ? save()
        : this.change({ volume }, force, { data: volume, type: EVENTS.CONTROLS.SET_VOLUME }),
    ])
  }

  private async change(change: ControlsState, force: boolean, event: PlayerEvent): Promise<void> {
    const changed = { ...state, ...change }
    if (shallowEqual(changed, state) && !force) return
    state = changed
    this.eventEmitter.emit(event)
    await save()
  }
}
