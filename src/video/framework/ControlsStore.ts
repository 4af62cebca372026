/*
 * Keeps one set of player settings for the whole app in module variables and writes it to storage.
 * The first `getControlsState` reads what was stored and merges it with what has been chosen in
 * the meantime; later calls return the current state. The setters go through `change`, which
 * replaces the state, sends an event and saves. Instances share the settings but not the events,
 * which reach only the emitter an instance was created with.
 */
import { shallowEqual } from 'react-redux'
import { SessionStorage } from '@/platform/storage/sessionStorage'
import { textStorage } from '@/platform/storage/storage'
import { decimal, isTrue } from '@/util/conversions'
import { parseJson } from '@/util/parseJson'
import { recordAt, shapeRecord, whenPresent, whenSet } from '@/util/shapeRecord'
import { clamp } from '@/util/values'
import type { CaptionStyles } from '../controls/captions/captionStyles'
import type { EventEmitter } from './EventEmitter'
import type { PlayerEvent } from './eventData'
import { EVENTS } from './events'

/** The user's settings for all videos. */
export interface ControlsState {
  readonly ccVisible?: boolean
  readonly closedCaptionStyles?: CaptionStyles | undefined
  readonly muted?: boolean
  readonly playbackRate?: number
  /** The last volume above 0, used again after muting. */
  readonly volume?: number
}

const KEY = 'controlsState'

let state: ControlsState = {}
let isLoaded = false
/**
 * Shared by all callers, so that several players opening together cause a single read.
 */
let loading: Promise<ControlsState> | undefined

const save = async () => {
  // Until the stored settings are read, saving would overwrite them with the few chosen so far.
  // `read` saves the merged result later.
  if (!isLoaded) return
  const kept = { controlsState: state }
  SessionStorage.set(KEY, kept)
  await textStorage.setItem(KEY, JSON.stringify(kept))
}

let defaultMuted: boolean | undefined

/** Overrides the stored value. Has to be called before the first player opens. */
export const setDefaultMuted = (isMuted: boolean): void => {
  defaultMuted = isMuted
}

const KEPT = {
  ccVisible: whenPresent(isTrue),
  muted: whenPresent(isTrue),
  volume: whenSet(decimal),
}

const readStyles = (kept: unknown): CaptionStyles | undefined => {
  // Drops single entries that aren't strings and keeps the others; if none remain, there are no
  // styles.
  const styles = Object.entries(recordAt(kept, 'closedCaptionStyles')).filter(
    (style): style is [string, string] => typeof style[1] === 'string',
  )
  return styles.length ? Object.fromEntries(styles) : undefined
}

const read = async (): Promise<ControlsState> => {
  const stored = await textStorage.getItem(KEY).catch(() => null)
  // Taken after the wait for storage, so it includes what setters have changed during it. These
  // choices override the stored values below, and `defaultMuted` overrides both.
  const chosenMeanwhile = state
  const kept = recordAt(parseJson(stored), 'controlsState')
  state = {
    ...shapeRecord(KEPT, kept),
    closedCaptionStyles: readStyles(kept),
    // The speed isn't kept after the app closes.
    playbackRate: 1,
    ...chosenMeanwhile,
    ...(defaultMuted !== undefined && { muted: defaultMuted }),
  }
  isLoaded = true
  // Not awaited, and a failure is ignored: players get their settings even if they can't be
  // written.
  save().catch(() => undefined)
  return state
}

/** Changes the settings for all videos, saves them and sends an event to this player. */
export class ControlsStore {
  constructor(private readonly eventEmitter: EventEmitter) {}

  async getControlsState(): Promise<ControlsState> {
    loading ??= read()
    await loading
    // Returns the variable rather than the result of `loading`, which would be the state at the
    // time of reading.
    return state
  }

  setCcVisible(isVisible: boolean, force = false): Promise<void> {
    return this.change({ ccVisible: isVisible }, force, {
      type: EVENTS.CONTROLS[isVisible ? 'SHOW_CLOSED_CAPTIONS' : 'HIDE_CLOSED_CAPTIONS'],
    })
  }

  setClosedCaptionStyles(styles: CaptionStyles, force = false): Promise<void> {
    return this.change({ closedCaptionStyles: styles }, force, {
      data: styles,
      type: EVENTS.CONTROLS.CLOSED_CAPTIONS_STYLES_CHANGED,
    })
  }

  setPlaybackRate(rate: number, force = false): Promise<void> {
    return this.change({ playbackRate: rate }, force, {
      data: rate,
      type: EVENTS.CONTROLS.SET_PLAYBACK_RATE,
    })
  }

  /**
   * Unmuting also sends the last volume again: with 0.5 kept, listeners get `UNMUTE` and then
   * `SET_VOLUME` with 0.5. `change` replaces the state before it first waits, so `setVolume`
   * already finds the sound on and doesn't call back here.
   */
  async setMuted(isMuted: boolean, force = false): Promise<void> {
    if (state.muted === isMuted && !force) return
    const saving = this.change({ muted: isMuted }, true, {
      type: EVENTS.CONTROLS[isMuted ? 'MUTE' : 'UNMUTE'],
    })
    const { volume } = state
    const isLouder = !isMuted && volume !== undefined
    await Promise.all([saving, isLouder && this.setVolume(volume, true)])
  }

  /**
   * Limits the volume to 0 to 1 and rounds it down to hundredths. For example, 0.29 * 100 is
   * 28.999999999999996, which would otherwise become 0.28. A volume of 0 mutes instead of being
   * stored, so the last audible one remains for unmuting.
   */
  async setVolume(wanted: number, force = false): Promise<void> {
    // Steps of 0.1 don't add up exactly. Without the 1e-6, some would lose 0.01.
    const volume = Math.floor(clamp(wanted, { max: 1, min: 0 }) * 100 + 1e-6) / 100
    const isSilent = volume === 0
    // The order matters. Going from muted to 0.3 with 0.5 kept, `setMuted` first brings back 0.5,
    // then `change` sets 0.3; the other way round, listeners would get the volumes in a different
    // order.
    await Promise.all([
      Boolean(state.muted) !== isSilent && this.setMuted(isSilent),
      isSilent
        ? save()
        : this.change({ volume }, force, { data: volume, type: EVENTS.CONTROLS.SET_VOLUME }),
    ])
  }

  private async change(change: ControlsState, force: boolean, event: PlayerEvent): Promise<void> {
    const changed = { ...state, ...change }
    // Without `force`, an unchanged value is neither announced nor saved. Caption styles are
    // compared by reference, so a new object with equal contents counts as a change.
    if (shallowEqual(changed, state) && !force) return
    state = changed
    // Sent after the state is replaced and before it is saved, so listeners find the new settings
    // without waiting for storage.
    this.eventEmitter.emit(event)
    await save()
  }
}
