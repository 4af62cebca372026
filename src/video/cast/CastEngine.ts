/*
 * Plays videos on a television through a `Caster` and turns the receiver's reports into events of
 * the player. `begin` subscribes to the receiver and announces the device, and `load` sends a
 * video. Each report then passes through `follow`, where `readStatus` compares it with the last
 * status and the `tell` table emits what has changed. `request`, `video` and `status` describe the
 * video sent last, and `turn` shows a running `load` that it is outdated. The function returned by
 * `begin` has to be called at the end, because it removes the subscriptions.
 */
import { type Caster, caster as platformCaster } from '@/platform/services/casting/caster'
import { casting } from '@/platform/services/casting/casting'
import type {
  CastPlayerState,
  CastStatus,
  CastVideo,
  CastVolume,
} from '@/platform/services/casting/messages'
import { MEDIA_ERRORS } from '@/platform/video/media'
import type { Preroll } from '../ads/adConfig'
import { incrementVideoWatched, shouldShowAd } from '../ads/adFrequency'
import type { EngineProps, LoadRequest, VideoPlayerEngine } from '../engines/engine'
import { DEFAULT_ERROR_MESSAGE } from '../errors'
import type { PlayerEvent } from '../framework/eventData'
import { EVENTS } from '../framework/events'
import { trackAdobeAction, trackEvent } from '../tracking'
import { blankStatus, type CastEvent, readStatus } from './castEvents'
import { getCastVideo } from './castVideo'
import { Logger } from './VizbeeLogger'

const { COMPONENT, CONTROLS, PLAYER } = EVENTS

export interface CastProps extends EngineProps {
  readonly getPrerollAd: () => Preroll
  /** An inline player stays open when the receiver is stopped, and can start again. */
  readonly isInline?: boolean | undefined
  readonly isStories?: boolean | undefined
}

/**
 * In these states the receiver has nothing left to continue: `load` sends even the same video
 * again, and `resume` loads instead of playing.
 */
const OVER: readonly CastPlayerState[] = ['Ended', 'Error', 'Stopped']

const inSeconds = (milliseconds: number) => Math.ceil(milliseconds / 1000)

/** Sends videos to the receiver, a television, and reports its messages as events of the player. */
export class CastEngine implements VideoPlayerEngine {
  /**
   * Reset by each load that sends a video, since its tracks have to be announced anew.
   */
  private areCaptionsKnown = false
  private friendlyName: string | undefined
  /**
   * Limits `COMPONENT_READY` to one emission per engine, even if `begin` runs again.
   */
  private isAnnounced = false
  /**
   * Kept so that `resume` can start the video over and `track` can name it.
   */
  private request: LoadRequest | undefined
  /** In seconds. Set by `seek`, since the user can seek before the receiver has the video. */
  private soughtTime: number | undefined
  /**
   * Always a complete status, so that readers need no check for null. A report that leads to no
   * event doesn't replace it.
   */
  private status = blankStatus('Idle')
  private video: CastVideo | undefined
  /** Increased by each load and when casting ends, to cancel a load that is still running. */
  private turn = 0

  /**
   * `props` can be replaced while the engine runs. Methods read it when they are called, so a
   * change such as `isInline` applies from the next event on.
   */
  constructor(
    public props: CastProps,
    private readonly caster: Caster = platformCaster,
  ) {}

  /** Follows the receiver until the returned function is called. */
  begin(): () => void {
    const ends = [
      this.caster.onMediaStatus((status) => this.follow(status)),
      this.caster.onVolume((volume) => this.followVolume(volume)),
      // The video of a user who signs out doesn't move to this device.
      casting.userChanges.subscribe(() => this.tellStopped()),
    ]
    // An object rather than a boolean, because `connect` is still waiting when the end comes and
    // has to see the change.
    const state = { hasLeft: false }
    this.connect(state)
    return () => {
      state.hasLeft = true
      for (const end of ends) end()
      // Answers of the receiver that arrive later are ignored.
      this.turn += 1
      // Emitted after unsubscribing, so no report of the receiver can follow it.
      this.emit({ type: PLAYER.CHROMECAST_UNAVAILABLE })
      this.track('chromecast disconnected', 'Chromecast Disconnected')
    }
  }

  async load(request: LoadRequest): Promise<void> {
    // Each wait below is followed by a comparison with this number. If it differs, a newer load or
    // the end of casting has taken over.
    const turn = ++this.turn
    // Cleared before the first wait: a seek in an earlier video is forgotten, while one made
    // during the preparation still counts.
    this.soughtTime = undefined
    const { friendlyName } = this
    // The player may have missed this event when the receiver connected.
    if (friendlyName) this.emit({ data: { friendlyName }, type: PLAYER.CHROMECAST_CONNECTED })
    const video = await getCastVideo(request, await this.decideAd())
    // Gives up before any field is changed, so an outdated load can't overwrite the video of a
    // newer one.
    if (turn !== this.turn) return
    // Two videos without an id would look the same, so they count as different and are sent each
    // time.
    const isSame = video.guid !== undefined && video.guid === this.video?.guid
    if (isSame && !OVER.includes(this.status.playerState)) return
    this.request = request
    this.video = video
    // Set before `smartPlay`, because reports can arrive while the call is pending. They must be
    // compared with a blank status and not with the state of the previous video.
    this.status = blankStatus('Loading')
    this.areCaptionsKnown = false
    Logger.info(`VizbeeProxyPlayer::load - ${video.guid} "${video.title}"`)
    try {
      // `??` lets a seek to 0 win over the start position of the request.
      const startPositionInSeconds = this.soughtTime ?? video.startPositionInSeconds
      await this.caster.smartPlay({ ...video, startPositionInSeconds })
    } catch {
      // An error of an outdated load stays silent, since the user is already looking at another
      // video.
      if (turn === this.turn) this.fail()
      return
    }
    if (turn !== this.turn) return
    this.emit({ data: {}, type: PLAYER.BUFFERING })
    this.track('chromecast started casting to TV', 'Chromecast started casting to TV')
  }

  pause(): void {
    Logger.info('VizbeeProxyPlayer::pause')
    this.caster.pause()
  }

  resume(): void {
    Logger.info('VizbeeProxyPlayer::resume')
    // After "Ended", "Stopped" or "Error" the video starts where the request says and not at the
    // last sought time, because `load` clears that.
    if (this.request && OVER.includes(this.status.playerState)) this.load(this.request)
    else this.caster.play()
  }

  seek(seconds: number): void {
    Logger.info(`VizbeeProxyPlayer::seek - ${seconds}`)
    this.soughtTime = seconds
    // The receiver counts in whole milliseconds: 12.3456 seconds become 12345.
    this.caster.seek(Math.floor(seconds * 1000))
  }

  mute(): void {
    Logger.info('VizbeeProxyPlayer::mute')
    this.caster.mute()
  }

  unmute(): void {
    Logger.info('VizbeeProxyPlayer::unmute')
    this.caster.unmute()
  }

  setCaptionsVisibility(isVisible: boolean): void {
    const [track] = this.status.availableTracks
    Logger.info(`VizbeeProxyPlayer::setCaptionsVisibility - ${isVisible}, track=${track?.name}`)
    // Hiding works without a track, but showing does nothing until the receiver has reported one.
    if (!isVisible) this.caster.resetActiveTrack()
    else if (track) this.caster.setActiveTrack(track)
  }

  setFullscreen(): void {
    // The receiver's picture always fills its screen.
  }

  private async connect(state: { readonly hasLeft: boolean }): Promise<void> {
    // A failed lookup is only logged. `device` is then undefined, and the connection is announced
    // under the name "TV".
    const device = await this.caster.getConnectedDevice().catch(() => {
      Logger.warn('VizbeeProxyPlayer - Failed to get the connected device')
    })
    // Casting may have ended during the lookup. Announcing the device now would put "connected"
    // after "unavailable".
    if (state.hasLeft) return
    const { eventEmitter, nowPlayingStore } = this.props
    const friendlyName = device || 'TV'
    this.friendlyName = friendlyName
    eventEmitter.emitAndSave({ data: { friendlyName }, type: PLAYER.CHROMECAST_CONNECTED })
    this.track('chromecast connected', 'Chromecast Connected')
    if (!this.isAnnounced) {
      this.isAnnounced = true
      eventEmitter.emitAndSave({
        data: { frameworkType: 'player' },
        type: COMPONENT.COMPONENT_READY,
      })
    }
    const volume = await this.caster.getVolume().catch(() => undefined)
    if (!volume || state.hasLeft) return
    // The level comes from the receiver, but whether the sound is off comes from the app's own
    // state. Without a store, it counts as on.
    this.followVolume({ ...volume, isMute: nowPlayingStore?.getVideoState().muted ?? false })
  }

  /** Decides whether the receiver shows an ad first. */
  private async decideAd(): Promise<Preroll> {
    const { getPrerollAd, isStories } = this.props
    const preroll = getPrerollAd()
    const { contentFirst, disableAds, frequency } = preroll
    const isActive = await shouldShowAd({
      adThreshold: frequency,
      contentFirst,
      disableAds,
      isStories,
    })
    // A video without an ad is counted here, one with an ad in `adEnded`, so neither is counted
    // twice. With a frequency of 2, four videos in a row get an ad, none, an ad, none.
    if (!isActive) incrementVideoWatched()
    // The decision replaces any `isActive` in the app's config, so the receiver doesn't have to
    // know the rules.
    return { ...preroll, config: { ...preroll.config, isActive } }
  }

  private follow(status: CastStatus): void {
    // Until this player has sent a video, the receiver may still be playing an earlier one.
    if (!this.video) return
    const { guid } = this.video
    // If the video was sent without an id, there is nothing to compare, and reports about any
    // video are accepted.
    if (guid !== undefined && status.guid !== guid) {
      Logger.debug(`VizbeeProxyPlayer - status of another video, guid=${status.guid}`)
      return
    }
    const events = readStatus(this.status, status, this.areCaptionsKnown)
    if (!events.length) return
    // Stored before the events are told, because `playhead`, `tellCaptions` and `emitFailure` read
    // `this.status`. In the other order they would report the previous values.
    this.status = status
    Logger.debug(`VizbeeProxyPlayer - player state=${status.playerState}`)
    for (const event of events) this.tell[event]()
  }

  private followVolume({ isMute, volume }: CastVolume): void {
    this.emit({ type: isMute ? PLAYER.MUTED : PLAYER.UNMUTED })
    // A muted receiver reports no level, so the app keeps the last one it was told.
    if (!isMute) this.emit({ data: { volume }, type: PLAYER.VOLUME_CHANGED })
  }

  /**
   * The record needs a key for each `CastEvent`, so the type checker points here when a new one is
   * added.
   */
  private readonly tell: Readonly<Record<CastEvent, () => void>> = {
    adEnded: () => {
      incrementVideoWatched()
      this.emit({ type: PLAYER.AD_ENDED })
    },
    adStarted: () => this.emit({ data: {}, type: PLAYER.AD_STARTED }),
    // Listed only because the record must be complete; the app isn't told.
    buffering: () => undefined,
    captionsFound: () => this.tellCaptions(),
    captionsHidden: () => this.emit({ type: CONTROLS.HIDE_CLOSED_CAPTIONS }),
    captionsShown: () => this.emit({ type: CONTROLS.SHOW_CLOSED_CAPTIONS }),
    ended: () => this.emit({ type: PLAYER.ENDED }),
    failed: () => this.emitFailure(),
    loaded: () => this.tellLoaded(),
    paused: () => this.emit({ type: PLAYER.PAUSED }),
    playhead: () => this.emit({ data: this.playhead, type: PLAYER.PLAYHEAD }),
    resumed: () => this.emit({ type: PLAYER.RESUMED }),
    stopped: () => this.tellStopped(),
  }

  /**
   * Calculated on each access from the latest status. The receiver's milliseconds become seconds,
   * rounded up: 1001 gives 2.
   */
  private get playhead() {
    const { adDuration, adPosition, isStreamLive, streamDuration, streamPosition } = this.status
    return {
      adCurrentTime: inSeconds(adPosition),
      adDuration: inSeconds(adDuration),
      currentTime: inSeconds(streamPosition),
      duration: inSeconds(streamDuration),
      live: isStreamLive,
      vod: !isStreamLive,
    }
  }

  /**
   * The title comes from the video that was sent, the times from the receiver's report.
   */
  private tellLoaded(): void {
    const { subtitle: description, title } = this.video ?? {}
    this.emit({ data: { description, title }, type: PLAYER.LOADED_META_DATA })
    this.emit({ data: this.playhead, type: PLAYER.LOADED_DATA })
    this.emit({ data: { isAd: false }, type: PLAYER.STARTED })
  }

  /**
   * Reached when the receiver stops and when the user changes. An inline player reports a pause,
   * so its play button stays usable; once the state is "Stopped", `resume` loads the video again.
   * Other players close.
   */
  private tellStopped(): void {
    // The receiver can be stopped while it is still loading the video.
    if (this.props.isInline) this.emit({ type: PLAYER.BUFFERING_COMPLETED })
    this.emit({ type: this.props.isInline ? PLAYER.PAUSED : CONTROLS.CLOSE })
  }

  /** The app offers only the receiver's first caption track. */
  private tellCaptions(): void {
    const { availableTracks, currentTrack } = this.status
    // An empty language code also falls back to "en", which is why this is `||` and not `??`.
    const language = availableTracks[0]?.languageCode || 'en'
    const track = { id: language, label: `Subtitles (${language})`, language }
    this.areCaptionsKnown = true
    this.emit({ data: { captions: [track] }, type: PLAYER.CAPTIONS_READY })
    // Compares languages, not tracks: any current track in the first track's language counts as
    // shown.
    const isShown = currentTrack?.languageCode === language
    // Captions that are on in the app are switched on at the television, which then reports them.
    if (!isShown && this.props.closedCaptionVisible) {
      this.setCaptionsVisibility(true)
      return
    }
    this.emit({ type: CONTROLS[isShown ? 'SHOW_CLOSED_CAPTIONS' : 'HIDE_CLOSED_CAPTIONS'] })
  }

  /**
   * For a video that the receiver never accepted; failures that it reports itself come through
   * `failed`. "Error" is one of the `OVER` states, so `load` doesn't skip the same id, and the
   * network code is one for which the app offers a reload.
   */
  private fail(): void {
    const errorMessage = 'Chromecast could not cast video to TV'
    Logger.error(errorMessage)
    // Lets the user try the same video again.
    this.status = { ...blankStatus('Error'), errorCode: MEDIA_ERRORS.network }
    this.emitFailure()
    this.track('chromecast could not cast video to TV', 'Chromecast disconnected', errorMessage)
  }

  private emitFailure(): void {
    // The code is taken from `status`, so callers have to set that first, as `follow` and `fail`
    // do.
    const errorMessage = { errorCode: this.status.errorCode, message: DEFAULT_ERROR_MESSAGE }
    this.emit({ data: { errorMessage, toRetry: false }, type: PLAYER.ERROR })
  }

  private emit(event: PlayerEvent): void {
    this.props.eventEmitter.emit(event)
  }

  private track(event: string, linkName: string, errorMessage?: string): void {
    // Before the first load there is no request, so the action is tracked without an `mcpID`.
    const { currentVideoIndex = 0, playlist = [] } = this.request ?? {}
    trackEvent(event)
    trackAdobeAction({
      castingClient: 'Chromecast',
      errorMessage,
      linkName,
      linkType: 'Connection',
      mcpID: playlist[currentVideoIndex]?.mcpID,
    })
  }
}
