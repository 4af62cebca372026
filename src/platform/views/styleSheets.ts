/** In browsers, writes all styles into the page. Not needed on Android. */
export const writeStyles = async (): Promise<void> => undefined
