/** For ads in the stories of players on the comparison screen. */
export const COMPARE_AD_CONFIG = { iuSection: 'video/compareplayers', title: 'landing' }

export const COMPARE_AD = { adUnitId: '/compareplayers', customTargeting: { title: 'landing' } }
