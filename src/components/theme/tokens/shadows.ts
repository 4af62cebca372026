/** Box shadows of the cards in a browser. */
export const SHADOWS = { CARD_SHADOW: '0px 2px 10px rgba(0, 0, 0, 0.16)' } as const
