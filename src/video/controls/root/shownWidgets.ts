/*
 * Decides from the player's state whether a named widget is drawn. An open drawer can rule it out
 * first; then the first matching phase decides alone, and the general rule applies only if no
 * phase matches.
 */
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import type { ControlsInput } from './controlsFacts'
import type { WidgetName } from './widgets'

const { CONTROLS } = FRAMEWORK_TYPES
const { CLOSE, LOADER, PLAY_PAUSE_STOP, REPLAY, TITLE } = CONTROLS

/** Hidden while the drawer is open. */
const BEHIND_DRAWER: readonly WidgetName[] = [
  CONTROLS.CLOSED_CAPTION,
  CONTROLS.CLOSED_CAPTION_STYLES,
  CONTROLS.CONTENT_GUIDE,
  CONTROLS.FULLSCREEN,
  CONTROLS.LIVE,
  CONTROLS.MVPD_PROVIDER,
  CONTROLS.OPTIONS_MENU_CONTROL,
  CONTROLS.PLAY_PAUSE_STOP,
  CONTROLS.SCRUBBER,
  CONTROLS.VOLUME,
  'playTime',
]

interface Phase {
  readonly when: (player: ControlsInput) => boolean
  readonly widgets: readonly WidgetName[]
}

/** In these phases, only the listed widgets are shown. The first match decides. */
const PHASES: readonly Phase[] = [
  { when: ({ doublePress, loading }) => loading && doublePress, widgets: [LOADER] },
  { when: ({ loading }) => loading, widgets: [CLOSE, LOADER] },
  {
    when: ({ audio, endOfPlaylist }) => endOfPlaylist && !audio,
    widgets: [CLOSE, REPLAY, TITLE],
  },
  {
    // The drawer still takes precedence: if it is open before the playlist starts, the play button
    // stays hidden although it is listed here.
    when: ({ audio, playlistStarted }) => !playlistStarted && !audio,
    widgets: [CLOSE, PLAY_PAUSE_STOP, TITLE],
  },
]

export const isWidgetShown = (name: WidgetName, player: ControlsInput): boolean => {
  if (player.showDrawer && BEHIND_DRAWER.includes(name)) return false
  const phase = PHASES.find(({ when }) => when(player))
  if (phase) return phase.widgets.includes(name)
  // Audio at the end of a started playlist gets here once loaded, so replay joins the other
  // widgets instead of replacing them.
  return name !== LOADER && (name !== REPLAY || player.endOfPlaylist)
}
