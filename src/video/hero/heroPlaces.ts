import type { EdgeInsets } from 'react-native-safe-area-context'
import { BOTTOM_TABS_HEIGHT } from '@/components/header/bottomTabs'

const RATIO = 16 / 9
/** The docked picture's share of the window's width; on phones, of the window's shorter side. */
const DOCKED_SCALE = 0.3
/** In landscape windows from this width on, the playlist is next to the picture. */
const WIDE = 1024
const LIST_WIDTH = 360
const WIDEST_STRIP = 480
const GAP = 8
export const PROGRESS_HEIGHT = 4

export interface Size {
  readonly height: number
  readonly width: number
}

/** Position in the window, in points. */
export interface Place extends Size {
  readonly left: number
  readonly top: number
}

interface Surroundings {
  /** Height of anything below the app, such as a banner. */
  readonly belowApp?: number | undefined
  /** Distance of a docked player from the app's lower edge. Default: just above the tabs. */
  readonly dockedMarginBottom?: number | undefined
  /**
   * Height of the visible screen's buttons at the lower edge, which a docked player must not cover.
   */
  readonly footHeight: number
  /** False for live audio, which has no picture when docked. */
  readonly hasDockedPicture?: boolean | undefined
  readonly hasPlaylist: boolean
  readonly insets: EdgeInsets
  readonly isFullscreen: boolean
  readonly isTablet: boolean
  readonly window: Size
}

/** The largest 16:9 area inside another one, centred. */
const largestIn = ({ height, left, top, width }: Place): Place => {
  const size = Math.min(width, height * RATIO)
  return {
    height: size / RATIO,
    left: left + (width - size) / 2,
    top: top + (height - size / RATIO) / 2,
    width: size,
  }
}

/** The positions of the open player's picture and of the content next to it. */
const openPlaces = ({ hasPlaylist, insets, isFullscreen, window }: Surroundings) => {
  const whole = { ...window, left: 0, top: 0 }
  if (isFullscreen) return { content: null, picture: whole }
  const { top } = insets
  const height = window.height - top - insets.bottom
  if (window.height > window.width) {
    const picture = { height: window.width / RATIO, left: 0, top, width: window.width }
    const below = top + picture.height
    return { content: { ...whole, height: window.height - below, top: below }, picture }
  }
  const isBeside = hasPlaylist && window.width >= WIDE
  const width = window.width - (isBeside ? LIST_WIDTH : 0)
  return {
    content: isBeside ? { height: window.height - top, left: width, top, width: LIST_WIDTH } : null,
    picture: largestIn({ height, left: 0, top, width }),
  }
}

/** Phones dock a strip with the picture on the left, tablets a card with the picture at the top. */
const dockedPlaces = (around: Surroundings) => {
  const { belowApp = 0, dockedMarginBottom, insets, isTablet, window } = around
  const side = isTablet ? window.width : Math.min(window.width, window.height)
  const width = Math.round(side * DOCKED_SCALE)
  const height = Math.round(width / RATIO)
  const picture = around.hasDockedPicture === false ? { height: 0, width: 0 } : { height, width }
  const dock = isTablet
    ? { height: Math.round(picture.height + height / 3), width }
    : { height: height + PROGRESS_HEIGHT, width: Math.min(window.width, WIDEST_STRIP) }
  const gap = dock.width < window.width ? GAP : 0
  const left = window.width - dock.width - gap - (gap && insets.right)
  const margin = Math.max(dockedMarginBottom || BOTTOM_TABS_HEIGHT, around.footHeight)
  const foot = margin + insets.bottom + belowApp
  const top = window.height - dock.height - foot - gap
  return {
    /** The lower right part of the app that a docked player covers. */
    covered: { height: window.height - top + gap, width: window.width - left + gap },
    dock: { ...dock, left, top },
    docked: { ...picture, left, top },
  }
}

export const getHeroPlaces = (around: Surroundings) => ({
  ...openPlaces(around),
  ...dockedPlaces(around),
})
