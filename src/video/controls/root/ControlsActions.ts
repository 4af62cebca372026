import { isAppInFront } from '@/platform/system/appState'
import type { PlayerEvent } from '../../framework/eventData'
import { EVENTS } from '../../framework/events'
import { OptionsMenuEnum, type OptionsPage } from '../../framework/playerState'
import { heroes } from '../../hero/heroes'
import type { CaptionStyles } from '../captions/captionStyles'
import { openOutside } from '../info/openOutside'
import { type ControlsInput, getControlsFacts } from './controlsFacts'

/** In ms. After this time without a touch, the controls of a playing video disappear. */
const IDLE_TIMEOUT = 3000
/** In ms. Quick presses on "Skip Forward" or "Skip Backward" take effect this far apart. */
const BETWEEN_SKIPS = 500
/** A remote control's held key sends many presses, which would take effect long after its release. */
const MOST_SKIPS = 5
/** In ms. A second press this soon is ignored: televisions react slowly, so users press again. */
const BETWEEN_REMOTE_TOGGLES = 1000

const { CONTROLS } = EVENTS

/** The actions of the controls: sent as events to the player, or saved in its store. */
export class ControlsActions {
  private idleTimer: ReturnType<typeof setTimeout> | undefined
  /** For each press, whether it skips forward. The first has taken effect; the others wait. */
  private readonly skips: boolean[] = []
  private lastToggle = Number.NEGATIVE_INFINITY

  constructor(public player: ControlsInput) {}

  /** Restarts the time until the controls disappear. */
  readonly scheduleHideControls = (): void => {
    const { controlsVisible, isOptionsMenuOpen, loading, playing, showDrawer } = this.player
    this.cancelHiding()
    if (!controlsVisible || isOptionsMenuOpen || loading || !playing || showDrawer) return
    const { idleTimeout = IDLE_TIMEOUT } = this.player.settings
    this.idleTimer = setTimeout(() => this.tell({ type: CONTROLS.HIDE_CONTROLS }), idleTimeout)
  }

  readonly cancelHiding = (): void => clearTimeout(this.idleTimer)

  readonly close = () => this.tell({ type: CONTROLS.CLOSE })
  readonly enterPip = () => this.tell({ type: CONTROLS.PIP })
  readonly replay = () => this.tell({ type: CONTROLS.REPLAY })

  readonly show = () => {
    this.tell({ type: CONTROLS.SHOW_CONTROLS })
    this.scheduleHideControls()
  }

  readonly tapPicture = () => {
    const { controlsVisible, doublePress, isOptionsMenuOpen, operatedBy } = this.player
    const isShown = controlsVisible && !doublePress
    if (isOptionsMenuOpen) this.toggleOptionsMenu()
    // A mouse shows the controls as soon as it moves, so a click can play and pause.
    else if (operatedBy === 'mouse') this.togglePlaying()
    else this.tell({ type: CONTROLS[isShown ? 'HIDE_CONTROLS' : 'SHOW_CONTROLS'] })
  }

  readonly togglePlaying = () => {
    const { adShowing, operatedBy, playing } = this.player
    if (operatedBy === 'remote') {
      const now = performance.now()
      const isHeldDown = now - this.lastToggle < BETWEEN_REMOTE_TOGGLES
      if (isHeldDown || (adShowing && playing) || !isAppInFront()) return
      this.lastToggle = now
    }
    this.tell({ type: CONTROLS[playing ? 'PAUSE' : 'RESUME'] })
  }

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

  /** Seeks after a double tap, and hides the controls, since they would cover the picture. */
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

  readonly toggleCaptionStyles = () => {
    const { closedCaptionStylesVisible: isOpen } = this.player
    this.tell({
      type: CONTROLS[isOpen ? 'HIDE_CLOSED_CAPTIONS_STYLES' : 'SHOW_CLOSED_CAPTIONS_STYLES'],
    })
    this.scheduleHideControls()
  }

  readonly setCaptionStyles = (styles: CaptionStyles) =>
    this.keep(this.player.controlsStore.setClosedCaptionStyles(styles, true))

  /** Also tells the screen around the player, which provides the drawer's content. */
  readonly toggleDrawer = (showDrawer: boolean) => {
    this.tell({ data: showDrawer, type: CONTROLS.SET_SHOW_DRAWER })
    this.player.nowPlayingStore?.updateVideoState({ showDrawer })
  }

  readonly toggleMuted = () => {
    const { controlsStore, muted } = this.player
    this.keep(controlsStore.setMuted(!muted, true))
  }

  /** Opens the advertiser's page and pauses the ad. */
  readonly learnMore = () => {
    const { adClickThroughUrl, playing } = this.player
    openOutside(adClickThroughUrl)
    this.tell({ type: CONTROLS.LEARN_MORE })
    if (playing) this.tell({ type: CONTROLS.PAUSE })
  }

  readonly skipAd = () => this.tell({ type: CONTROLS.SKIP_AD })

  readonly setPlaybackRate = (rate: number) =>
    this.keep(this.player.controlsStore.setPlaybackRate(rate))

  readonly setVolume = (volume: number) => this.keep(this.player.controlsStore.setVolume(volume))

  readonly turnVolume = (difference: number) => this.setVolume(this.player.volume + difference)

  private skip(forward: boolean): void {
    if (this.skips.length === MOST_SKIPS) return
    this.skips.push(forward)
    if (this.skips.length === 1) this.takeSkip(forward)
  }

  private takeSkip(forward: boolean): void {
    this.tell({ data: { forward }, type: CONTROLS.SKIP })
    this.scheduleHideControls()
    const { nowPlayingStore } = this.player
    const findIndex = () => nowPlayingStore?.getVideoState().videoData?.currentVideoIndex
    const index = findIndex()
    setTimeout(() => {
      // If another video has been opened meanwhile, the waiting presses weren't meant for it.
      this.skips.splice(0, findIndex() === index ? 1 : MOST_SKIPS)
      const [next] = this.skips
      if (next !== undefined) this.takeSkip(next)
    }, BETWEEN_SKIPS)
  }

  private tell(event: PlayerEvent): void {
    this.player.eventEmitter.emit(event)
  }

  /** A choice takes effect at once. If saving fails, it lasts until the app closes. */
  private keep(saving: Promise<void>): void {
    saving.catch(() => undefined)
    this.scheduleHideControls()
  }
}
