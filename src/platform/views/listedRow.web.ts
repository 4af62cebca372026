/** The browser lays out and paints such a row only when it comes near the window. */
export const listedRow = (height: number): object => ({ contentVisibility: 'auto', height })
