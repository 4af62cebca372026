/** Rounds to hundredths as the app does, so that both show the same points. */
export const rounded = (amount: number) => Number(amount.toFixed(2))
