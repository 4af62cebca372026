/** Ids of the channels' cards on the watch screen. */
export const BRIVIO_CARD_ID = 'brivio'
export const QOR_NETWORK_CARD_ID = 'qorNetwork'
