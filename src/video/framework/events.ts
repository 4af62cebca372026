/**
 * The events between the parts of a player. Those marked "unsent" are names that the league's other
 * apps know; this app doesn't send them.
 */
export const EVENTS = {
  COMPONENT: { COMPONENT_READY: 'componentReady' },

  /** Commands of the controls. */
  CONTROLS: {
    CLOSE: 'close',
    CLOSED_CAPTIONS_STYLES_CHANGED: 'closedCaptionsStylesChange',
    ENTER_FULLSCREEN: 'enterFullscreen',
    EXIT_FULLSCREEN: 'exitFulscreen',
    FOCUS: 'focus',
    HIDE_CLOSED_CAPTIONS: 'hideClosedCaptions',
    HIDE_CLOSED_CAPTIONS_STYLES: 'hideClosedCaptionStyles',
    HIDE_CONTROLS: 'hideControls',
    HIDE_OPTIONS_MENU: 'hideOptionsMenu',
    LEARN_MORE: 'learnMore',
    MUTE: 'mute',
    PAUSE: 'pause',
    PIP: 'pip',
    /** Picture-in-picture has opened or closed. */
    PIP_SWITCH: 'pipSwitch',
    PLAY: 'play', // unsent
    PREVIOUS: 'previous', // unsent
    REPLAY: 'replay',
    RESUME: 'resume',
    SEEK: 'seek',
    SEEK_BY: 'seekBy',
    SET_CURRENT_OPTIONS_MENU: 'setCurrentOptionsMenu',
    SET_PLAYBACK_RATE: 'setPlaybackRate',
    SET_SHOW_DRAWER: 'setShowDrawer',
    SET_VOLUME: 'setVolume',
    SHOW_CLOSED_CAPTIONS: 'showClosedCaptions',
    SHOW_CLOSED_CAPTIONS_STYLES: 'showClosedCaptionStyles',
    SHOW_CONTROLS: 'showControls',
    SHOW_OPTIONS_MENU: 'showOptionsMenu',
    SKIP: 'skip',
    SKIP_AD: 'skipAd',
    UNMUTE: 'unmute',
  },

  FRAMEWORK: { STATE_CHANGE: 'stateChange' },

  /** Reports of the engines; times are in seconds. */
  PLAYER: {
    AD_ENDED: 'adEnded',
    AD_SLOTS_DETECTED: 'adSlotsDetected',
    AD_STARTED: 'adStarted',
    /** The user has pressed the ad's picture. */
    AD_VIEW_PRESSED: 'adViewPressed',
    AD_WEB_VIEW_DISMISSED: 'adWebViewDismissed', // unsent
    AD_WEB_VIEW_VISIBLE: 'adWebViewVisible', // unsent
    BUFFERED: 'buffered', // unsent
    BUFFERING: 'buffering',
    BUFFERING_COMPLETED: 'bufferingCompleted',
    CAPTIONS_READY: 'captionsReady',
    CHROMECAST_CONNECTED: 'chromecastConnected',
    CHROMECAST_UNAVAILABLE: 'chromecastUnavailable',
    DURATION_CHANGED: 'durationChanged',
    ENDED: 'ended',
    ERROR: 'error',
    LOADED_DATA: 'loadedData',
    LOADED_META_DATA: 'loadedMetaData',
    META_DATA_CHANGE: 'metaDataChange', // unsent
    MUTED: 'muted',
    NEW_BEACON: 'newBeacon',
    NEW_PROGRAM: 'newProgram',
    PAUSED: 'paused',
    PLAYBACK_STOPPED: 'playbackStopped',
    PLAYHEAD: 'playhead',
    PLAYING: 'playing', // unsent
    PREVIEW_MATRICES_DETECTED: 'previewMatricesDetected',
    RATE_CHANGE: 'rateChange',
    READY: 'ready',
    RESUMED: 'resumed',
    SEEKED: 'seeked',
    SEEKING: 'seeking',
    STARTED: 'started',
    STOPPED: 'stopped', // unsent
    UNMUTED: 'unmuted',
    VOLUME_CHANGED: 'volumeChanged',
    /** The device's volume when an engine starts. */
    VOLUME_INIT: 'volumeInit', // unsent
  },
} as const

/** Number of automatic reloads for the same error message. */
export const MAX_ERROR_RETRIES = 3
