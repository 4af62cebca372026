import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import type { ControlsInput } from './controlsFacts'
import type { WidgetName } from './widgets'

const { CLOSE, LOADER, PLAY_PAUSE_STOP, REPLAY, TITLE } = FRAMEWORK_TYPES.CONTROLS

interface Phase {
  readonly when: (player: ControlsInput) => boolean
  readonly widgets: readonly WidgetName[]
}

/** The first that holds leaves only its widgets. The way out is at most one tap away. */
const PHASES: readonly Phase[] = [
  { when: ({ doublePress, loading }) => loading && doublePress, widgets: [LOADER] },
  { when: ({ loading }) => loading, widgets: [CLOSE, LOADER] },
  {
    when: ({ audio, endOfPlaylist }) => endOfPlaylist && !audio,
    widgets: [CLOSE, REPLAY, TITLE],
  },
  {
    when: ({ audio, playlistStarted }) => !playlistStarted && !audio,
    widgets: [CLOSE, PLAY_PAUSE_STOP, TITLE],
  },
]

export const isWidgetShown = (name: WidgetName, player: ControlsInput): boolean => {
  const phase = PHASES.find(({ when }) => when(player))
  if (phase) return phase.widgets.includes(name)
  return name !== LOADER && (name !== REPLAY || player.endOfPlaylist)
}
