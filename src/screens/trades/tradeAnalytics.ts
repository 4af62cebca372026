import { trackingValues } from '@/tracking/trackingValues'

/** Analytics data of the page from which the players of a trade are opened. */
export const tradesPage = trackingValues.view.trades

/** Ads in the stories that play from a player's picture. */
export const AVATAR_AD = { iuSection: 'video/tradeplayer', title: 'landing' }
