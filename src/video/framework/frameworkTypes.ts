/** By these names a set of controls says which widgets it holds. */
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
} as const
