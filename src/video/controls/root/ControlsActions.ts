import type { PlayerEvent } from '../../framework/eventData'
import { EVENTS } from '../../framework/events'
import { OptionsMenuEnum, type OptionsPage } from '../../framework/playerState'
import { heroes } from '../../hero/heroes'
import { type ControlsInput, getControlsFacts } from './controlsFacts'

/** Controls that nobody touches leave a playing video after these milliseconds. */
const IDLE_TIMEOUT = 3000
const BETWEEN_SKIPS = 500

const { CONTROLS } = EVENTS

/** What the viewer does with the controls, said on the player's bus or kept in its store. */
export class ControlsActions {
  private idleTimer: ReturnType<typeof setTimeout> | undefined
  private lastSkip = Number.NEGATIVE_INFINITY

  constructor(public player: ControlsInput) {}

  /** Anything that the viewer does gives the controls their whole time again. */
  readonly scheduleHideControls = (): void => {
    const { controlsVisible, isOptionsMenuOpen, loading, playing } = this.player
    this.stay()
    if (!controlsVisible || isOptionsMenuOpen || loading || !playing) return
    this.idleTimer = setTimeout(() => this.tell({ type: CONTROLS.HIDE_CONTROLS }), IDLE_TIMEOUT)
  }

  readonly stay = (): void => clearTimeout(this.idleTimer)

  readonly close = () => this.tell({ type: CONTROLS.CLOSE })
  readonly enterPip = () => this.tell({ type: CONTROLS.PIP })
  readonly replay = () => this.tell({ type: CONTROLS.REPLAY })

  readonly show = () => {
    this.tell({ type: CONTROLS.SHOW_CONTROLS })
    this.scheduleHideControls()
  }

  readonly tapPicture = () => {
    const { controlsVisible, doublePress, isOptionsMenuOpen } = this.player
    const isShown = controlsVisible && !doublePress
    if (isOptionsMenuOpen) this.toggleOptionsMenu()
    else this.tell({ type: CONTROLS[isShown ? 'HIDE_CONTROLS' : 'SHOW_CONTROLS'] })
  }

  readonly togglePlaying = () =>
    this.tell({ type: CONTROLS[this.player.playing ? 'PAUSE' : 'RESUME'] })

  readonly toggleFullscreen = () =>
    this.tell({ type: CONTROLS[this.player.fullscreen ? 'EXIT_FULLSCREEN' : 'ENTER_FULLSCREEN'] })

  readonly toggleOptionsMenu = () => {
    const { isOptionsMenuOpen } = this.player
    this.tell({ type: CONTROLS[isOptionsMenuOpen ? 'HIDE_OPTIONS_MENU' : 'SHOW_OPTIONS_MENU'] })
    this.openOptionsPage(OptionsMenuEnum.MAIN)
  }

  readonly openOptionsPage = (page: OptionsPage) =>
    this.tell({ data: page, type: CONTROLS.SET_CURRENT_OPTIONS_MENU })

  readonly dock = () => {
    this.tell({ type: CONTROLS.HIDE_CONTROLS })
    heroes.dock()
  }

  readonly seekBy = (distance: number, doublePress = false) => {
    if (getControlsFacts(this.player).isSeekEnabled) {
      this.tell({ data: { distance, doublePress, target: '' }, type: CONTROLS.SEEK_BY })
    }
    this.scheduleHideControls()
  }

  /** The controls would cover what is looked for. */
  readonly leap = (distance: number) => {
    this.tell({ type: CONTROLS.HIDE_CONTROLS })
    this.seekBy(distance, true)
  }

  readonly seek = (destination: number) => {
    this.tell({ data: { destination, target: 'scrubber' }, type: CONTROLS.SEEK })
    this.scheduleHideControls()
  }

  readonly skipBackward = () => this.skip(false)
  readonly skipForward = () => this.skip(true)

  readonly toggleCaptions = () => {
    const { closedCaptionVisible, controlsStore } = this.player
    this.keep(controlsStore.setCcVisible(!closedCaptionVisible, true))
  }

  readonly toggleMuted = () => {
    const { controlsStore, muted } = this.player
    this.keep(controlsStore.setMuted(!muted, true))
  }

  readonly setPlaybackRate = (rate: number) =>
    this.keep(this.player.controlsStore.setPlaybackRate(rate))

  readonly turnVolume = (difference: number) =>
    this.keep(this.player.controlsStore.setVolume(this.player.volume + difference))

  private skip(forward: boolean): void {
    const now = Date.now()
    if (now - this.lastSkip < BETWEEN_SKIPS) return
    this.lastSkip = now
    this.tell({ data: { forward }, type: CONTROLS.SKIP })
    this.scheduleHideControls()
  }

  private tell(event: PlayerEvent): void {
    this.player.eventEmitter.emit(event)
  }

  /** A choice counts at once; one that the device can't keep is gone with the app. */
  private keep(saving: Promise<void>): void {
    saving.catch(() => undefined)
    this.scheduleHideControls()
  }
}
