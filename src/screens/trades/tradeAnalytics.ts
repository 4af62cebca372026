import { trackingValues } from '@/tracking/trackingValues'

/** The page that players of a trade are opened from. */
export const tradesPage = trackingValues.view.trades

/** Goes with the stories that the players' pictures play. */
export const AVATAR_AD = { iuSection: 'video/tradeplayer', title: 'landing' }
