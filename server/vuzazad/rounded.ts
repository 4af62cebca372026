/** Rounds to hundredths in the same way as the app, so that both show the same points. */
export const rounded = (amount: number) => Number(amount.toFixed(2))
