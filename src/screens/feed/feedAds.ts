/** Ad settings for all banners on the feed's screen. */
export const FEED_AD = { adUnitId: '/feed', customTargeting: { title: 'landing' } }

/** Ad settings for all videos on the feed's screen. */
export const VIDEO_AD = { iuSection: 'video/feed', title: 'landing' }
