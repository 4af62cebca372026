/** Of the header before the page scrolls, with the row of statistics at its foot. */
export const EXPANDED_HEADER_HEIGHT = 264
export const HEADER_STATS_HEIGHT = 56
/** Of the title bar that is left of it. */
export const COLLAPSED_HEADER_HEIGHT = 48
export const TAB_BAR_HEIGHT = 50
export const HEXAGON_LENGTH = 72
export const FOOTER_HEIGHT = 72
/** Above and below the card. */
export const CARD_MARGIN = 8

/** The room of a tab's ad, which scrolls away before the header closes. */
export const AD_HEIGHT = 58
/** Of which so much is free above the ad. */
export const AD_MARGIN = 8
