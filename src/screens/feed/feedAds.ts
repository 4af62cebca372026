/** Of every banner on the feed's screen. */
export const FEED_AD = { adUnitId: '/feed', customTargeting: { title: 'landing' } }

/** Of the videos that its news and its players' stories play. */
export const VIDEO_AD = { iuSection: 'video/feed', title: 'landing' }
