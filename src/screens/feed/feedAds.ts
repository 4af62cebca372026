/** For all banners on the feed's screen. */
export const FEED_AD = { adUnitId: '/feed', customTargeting: { title: 'landing' } }

/** For all videos on the feed's screen. */
export const VIDEO_AD = { iuSection: 'video/feed', title: 'landing' }
