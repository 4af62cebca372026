/** For ads in the stories of players on this screen. */
export const COMPARE_AD_CONFIG = { iuSection: 'video/compareplayers', title: 'landing' }

export const COMPARE_AD = { adUnitId: '/compareplayers', customTargeting: { title: 'landing' } }
