/** The style of a row in a long list. Its height has to be fixed, and nothing may stand out of it. */
export const listedRow = (height: number): object => ({ height })
