import { trackingValues } from '@/tracking/trackingValues'

/** How analytics names the trades page. */
export const tradesPage = trackingValues.view.trades

/** Tells advertisers that a player's stories play during a trade. */
export const AVATAR_AD = { iuSection: 'video/tradeplayer', title: 'landing' }
