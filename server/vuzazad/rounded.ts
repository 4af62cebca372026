/** To the hundredth, as points are told. */
export const rounded = (amount: number) => Math.round(amount * 100) / 100
