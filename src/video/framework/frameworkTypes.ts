/** By these tags a player recognises its parts, and its controls their widgets. */
export const FRAMEWORK_TYPES = {
  CONTROLS: {
    CLOSE: 'close',
    CLOSED_CAPTION: 'closedCaption',
    DOCK: 'dock',
    FULLSCREEN: 'fullscreen',
    LIVE: 'live',
    LOADER: 'loader',
    MVPD_PROVIDER: 'mvpdProvider',
    OPTIONS_MENU_CONTROL: 'optionsMenuControl',
    PIP: 'pip',
    PLAY_PAUSE_STOP: 'playPauseStop',
    REPLAY: 'replay',
    SCRUBBER: 'scrubber',
    SEEK_BACKWARD: 'seekBackward',
    SEEK_FORWARD: 'seekForward',
    SKIP_BACKWARD: 'skipBackward',
    SKIP_FORWARD: 'skipForward',
    TITLE: 'title',
    VIZBEE: 'vizbee',
    VOLUME: 'volume',
  },
  ERROR: 'error',
  PLAYER: 'player',
  TRACKER: 'tracker',
} as const

type ControlTypes = typeof FRAMEWORK_TYPES.CONTROLS

export type ControlType = ControlTypes[keyof ControlTypes]
