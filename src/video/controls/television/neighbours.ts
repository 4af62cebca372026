import type { Direction } from '@/platform/views/focusLinks'
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'

const { CLOSED_CAPTION, SEEK_BACKWARD, SEEK_FORWARD, SKIP_BACKWARD, SKIP_FORWARD } =
  FRAMEWORK_TYPES.CONTROLS

/** Focus ids of these controls. The others use their widget's name. */
export const FOCUS_IDS = {
  CONTENT_GUIDE: 'contentGuide',
  DRAWER: 'CTVDrawer',
  PLAY_PAUSE: 'controlsPlayPause',
  SCRUBBER: 'CTVScrubber',
} as const

const { CONTENT_GUIDE, DRAWER, PLAY_PAUSE, SCRUBBER } = FOCUS_IDS

/** For each arrow key, the next controls. The first one that is shown gets the focus. */
export type Neighbours = Readonly<Partial<Record<Direction, readonly string[]>>>

const BELOW = [SCRUBBER, DRAWER]

/** The neighbours of each control on televisions. */
export const NEIGHBOURS: Readonly<Record<string, Neighbours>> = {
  [CONTENT_GUIDE]: { down: [PLAY_PAUSE, DRAWER], right: [CLOSED_CAPTION] },
  [CLOSED_CAPTION]: { down: [PLAY_PAUSE, DRAWER], left: [CONTENT_GUIDE] },
  [SKIP_BACKWARD]: { down: BELOW, right: [SEEK_BACKWARD, PLAY_PAUSE], up: [CLOSED_CAPTION] },
  [SEEK_BACKWARD]: {
    down: BELOW,
    left: [SKIP_BACKWARD],
    right: [PLAY_PAUSE, SEEK_FORWARD],
    up: [CLOSED_CAPTION],
  },
  [PLAY_PAUSE]: {
    down: BELOW,
    left: [SEEK_BACKWARD, SKIP_BACKWARD],
    right: [SEEK_FORWARD, SKIP_FORWARD],
    up: [CLOSED_CAPTION, CONTENT_GUIDE],
  },
  [SEEK_FORWARD]: {
    down: BELOW,
    left: [PLAY_PAUSE, SEEK_BACKWARD],
    right: [SKIP_FORWARD],
    up: [CLOSED_CAPTION],
  },
  [SKIP_FORWARD]: { down: BELOW, left: [SEEK_FORWARD, PLAY_PAUSE], up: [CLOSED_CAPTION] },
  [SCRUBBER]: { down: [DRAWER], up: [PLAY_PAUSE] },
  [DRAWER]: { up: [SCRUBBER, PLAY_PAUSE, CLOSED_CAPTION, CONTENT_GUIDE] },
}

/** When the controls appear, the first of these that is shown gets the focus. */
export const FIRST = [PLAY_PAUSE, CLOSED_CAPTION, CONTENT_GUIDE, DRAWER]
