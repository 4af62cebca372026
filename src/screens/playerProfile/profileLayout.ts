/** Height of the open header, including the figures at its bottom. */
export const EXPANDED_HEADER_HEIGHT = 264
export const HEADER_STATS_HEIGHT = 56
/** Height of the title bar that replaces the header. */
export const COLLAPSED_HEADER_HEIGHT = 48
export const TAB_BAR_HEIGHT = 50
export const HEXAGON_LENGTH = 72
export const FOOTER_HEIGHT = 72
/** Space above and below `ProfileCard`. */
export const CARD_MARGIN = 8

/** Height of a tab's ad, including its margin. It scrolls away before the header collapses. */
export const AD_HEIGHT = 58
/** Space above the ad. */
export const AD_MARGIN = 8
