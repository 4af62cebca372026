/*
 * Ties the event names in `EVENTS` to the type of data that travels with them, so that senders and
 * listeners are checked against each other at compile time. `Carried` maps names to data,
 * `EventType` gathers the names of all groups, and `PlayerEvent` joins the two into a union that
 * can be narrowed by `type`. Nothing here exists at run time: even `EVENTS` is imported only for
 * its type.
 */
import type { CaptionStyles } from '../controls/captions/captionStyles'
import type { Data, ErrorReport } from '../engines/engine'
import type { CaptionTrack } from '../videoItem'
import type { MidrollSlot } from './displayTime'
import type { EVENTS } from './events'
import type { OptionsPage, PlayerState } from './playerState'
import type { Previews } from './previewThumbnails'

/** A stream's progress. Fields that are missing, 0 or false change nothing. */
export interface Playhead {
  /**
   * A report of 0 can't reset this, so the listener for `AD_ENDED` writes the 0 itself.
   */
  readonly adCurrentTime?: number | undefined
  readonly adDuration?: number | undefined
  readonly currentTime?: number | undefined
  readonly duration?: number | undefined
  /**
   * Only true has an effect: a later false doesn't take back an earlier true.
   */
  readonly live?: boolean | undefined
  readonly vod?: boolean | undefined
}

/** The program that a live stream has moved on to. */
export interface Beacon {
  readonly eventId?: string | undefined
  readonly externalId?: string | undefined
  readonly payload?: unknown
  readonly startTime?: number | undefined
}

/** The data of each event; events that aren't listed have none. */
interface Carried {
  readonly [EVENTS.COMPONENT.COMPONENT_READY]: { readonly frameworkType: string }

  readonly [EVENTS.CONTROLS.CLOSED_CAPTIONS_STYLES_CHANGED]: CaptionStyles
  readonly [EVENTS.CONTROLS.PIP_SWITCH]: { readonly pipState: boolean }
  readonly [EVENTS.CONTROLS.SEEK]: { readonly destination: number; readonly target: string }
  readonly [EVENTS.CONTROLS.SEEK_BY]: {
    readonly distance: number
    readonly doublePress: boolean
    readonly target: string
  }
  readonly [EVENTS.CONTROLS.SET_CURRENT_OPTIONS_MENU]: OptionsPage
  readonly [EVENTS.CONTROLS.SET_PLAYBACK_RATE]: number
  readonly [EVENTS.CONTROLS.SET_SHOW_DRAWER]: boolean
  readonly [EVENTS.CONTROLS.SET_VOLUME]: number
  readonly [EVENTS.CONTROLS.SKIP]: { readonly forward: boolean }

  readonly [EVENTS.FRAMEWORK.STATE_CHANGE]: {
    readonly prevState: PlayerState
    readonly state: PlayerState
  }

  readonly [EVENTS.PLAYER.AD_SLOTS_DETECTED]: { readonly midrollSlots: readonly MidrollSlot[] }
  readonly [EVENTS.PLAYER.AD_STARTED]: {
    readonly adClickThroughUrl?: string | undefined
    /** In seconds; missing if the ad can't be skipped. */
    readonly adSkippableAfter?: number | undefined
  }
  readonly [EVENTS.PLAYER.BUFFERING]: Pick<Playhead, 'duration' | 'live' | 'vod'>
  readonly [EVENTS.PLAYER.CAPTIONS_READY]: { readonly captions: readonly CaptionTrack[] }
  readonly [EVENTS.PLAYER.CHROMECAST_CONNECTED]: { readonly friendlyName: string }
  readonly [EVENTS.PLAYER.DURATION_CHANGED]: Pick<Playhead, 'adDuration' | 'duration'>
  readonly [EVENTS.PLAYER.ERROR]: ErrorReport
  readonly [EVENTS.PLAYER.LOADED_DATA]: Pick<Playhead, 'currentTime' | 'duration' | 'live' | 'vod'>
  /**
   * Fills in only what the current video lacks; a title or description of its own wins.
   */
  readonly [EVENTS.PLAYER.LOADED_META_DATA]: {
    readonly description?: string | undefined
    readonly title?: string | undefined
  }
  readonly [EVENTS.PLAYER.NEW_BEACON]: Beacon
  readonly [EVENTS.PLAYER.NEW_PROGRAM]: { readonly event?: Data | undefined }
  readonly [EVENTS.PLAYER.PLAYHEAD]: Playhead
  readonly [EVENTS.PLAYER.PREVIEW_MATRICES_DETECTED]: Previews
  readonly [EVENTS.PLAYER.RATE_CHANGE]: { readonly playbackRate: number }
  readonly [EVENTS.PLAYER.STARTED]: { readonly isAd: boolean }
  /**
   * Goes to the state unfiltered, so 0 counts here, unlike in a `Playhead`.
   */
  readonly [EVENTS.PLAYER.VOLUME_CHANGED]: { readonly volume: number }
  readonly [EVENTS.PLAYER.VOLUME_INIT]: { readonly volume: number }
}

type Groups = typeof EVENTS

/**
 * The union of the names' strings, such as 'seek' or 'paused', which are literal types because
 * `EVENTS` is declared `as const`. The string alone identifies an event, so it has to be unique
 * across the groups.
 */
export type EventType = {
  [Group in keyof Groups]: Groups[Group][keyof Groups[Group]]
}[keyof Groups]

/**
 * Maps over the names one at a time, so that in a union of events each `type` stays paired with
 * its own data. An event without an entry in `Carried` may leave `data` out, but can't carry any.
 */
export type PlayerEvent<Type extends EventType = EventType> = {
  [Name in Type]: { readonly type: Name } & (Name extends keyof Carried
    ? { readonly data: Carried[Name] }
    : { readonly data?: undefined })
}[Type]

export type PlayerListener<Type extends EventType = EventType> = (event: PlayerEvent<Type>) => void
