/** The ids by which the channels' cards on the watch screen are asked for. */
export const BRIVIO_CARD_ID = 'brivio'
export const QOR_NETWORK_CARD_ID = 'qorNetwork'
