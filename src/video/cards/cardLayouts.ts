/*
 * Decides how a card is laid out and how large its picture is. `layoutOf` reduces the flags of a
 * card to one key of `LAYOUTS`. From that entry, `pictureOf` makes styles and `getThumbnailSize`
 * makes a size in points for callers that draw the picture themselves. Both ask `layoutOf`, so
 * they can't disagree about the layout.
 */
import type { ReactNode } from 'react'

/** Widths of a card, in relation to its parent or in points. */
export const CARD_WIDTHS = {
  full: '100%',
  threeQuarters: '75%',
  half: '50%',
  third: '33%',
  quarter: '25%',
  miniTablet: 216,
  mini: 143,
} as const

export type CardSize = keyof typeof CARD_WIDTHS

export interface CardShape {
  readonly banner?: boolean | undefined
  /** Default: "column", with the picture above the text. In a row, it is beside the text. */
  readonly flexDirection?: 'column' | 'row' | 'row-reverse' | undefined
  readonly livePromo?: boolean | undefined
  readonly playlist?: boolean | undefined
}

const LANDSCAPE = 16 / 9
const CORNER = 4
const TOP_CORNERS = { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER } as const
const LEFT_CORNERS = { borderBottomLeftRadius: CORNER, borderTopLeftRadius: CORNER } as const

/** Position and shape of a card's picture. */
const LAYOUTS = {
  banner: {
    box: { alignSelf: 'center', height: 148, margin: 16, width: 256 },
    corners: TOP_CORNERS,
    ratio: LANDSCAPE,
  },
  livePromo: { box: { alignSelf: 'center', width: '50%' }, corners: TOP_CORNERS, ratio: LANDSCAPE },
  playlistRow: {
    box: { alignSelf: 'center', height: 64, width: 114 },
    corners: undefined,
    ratio: LANDSCAPE,
  },
  row: {
    box: { alignSelf: 'center', height: 144, width: 136 },
    corners: LEFT_CORNERS,
    ratio: 136 / 144,
  },
  column: { box: undefined, corners: TOP_CORNERS, ratio: LANDSCAPE },
} as const

export type CardLayout = keyof typeof LAYOUTS

/**
 * The order of the checks is a ranking: `banner` beats `livePromo`, and both beat the direction.
 * `playlist` matters only in a row, so a playlist's card without a direction is a plain column.
 */
export const layoutOf = ({ banner, flexDirection, livePromo, playlist }: CardShape): CardLayout => {
  if (banner) return 'banner'
  if (livePromo) return 'livePromo'
  if (!flexDirection || flexDirection === 'column') return 'column'
  return playlist ? 'playlistRow' : 'row'
}

export const isRow = (layout: CardLayout) => layout === 'row' || layout === 'playlistRow'

/**
 * `playlist` removes the rounded corners in every layout, but the margin is added only in a
 * playlist's row.
 */
export const pictureOf = (shape: CardShape) => {
  const { box, corners, ratio } = LAYOUTS[layoutOf(shape)]
  const margin = shape.flexDirection === 'row-reverse' ? { marginRight: 16 } : { marginLeft: 16 }
  return {
    box: [box, layoutOf(shape) === 'playlistRow' && margin],
    corners: shape.playlist ? undefined : corners,
    ratio,
  }
}

export interface PictureSize {
  readonly height: number
  readonly width: number
}

/** Draws what a card shows instead of its `imageSrc`. */
export type DrawPicture = (data: unknown, size: PictureSize) => ReactNode

interface OwnSize {
  readonly height?: number | undefined
  readonly width?: number | undefined
}

/**
 * Rounds up, so a fraction of a point never makes the picture smaller than calculated.
 */
const wholePoints = (height: number, width: number): PictureSize => ({
  height: Math.ceil(height),
  width: Math.ceil(width),
})

/** The size for `DrawPicture`; 0 by 0 if the card has no fixed size. */
export const getThumbnailSize = (shape: CardShape, card: OwnSize): PictureSize => {
  const { box } = LAYOUTS[layoutOf(shape)]
  // The box of `livePromo` has only a relative width, which can't be given in points. The test for
  // `height` therefore sends it on to the card's own size, like a column.
  if (box && 'height' in box) return wholePoints(box.height, box.width)
  // A height wins over a width: 90 gives 160 by 90, whatever the width is.
  if (card.height) return wholePoints(card.height, card.height * LANDSCAPE)
  // A width of 143 gives a height of 80.4, rounded up to 81.
  return wholePoints((card.width ?? 0) / LANDSCAPE, card.width ?? 0)
}
