/** The shadow of cards in browsers. */
export const SHADOWS = { CARD_SHADOW: '0px 2px 10px rgba(0, 0, 0, 0.16)' } as const
