/** Not needed on Android, where unused styles take no time. */
export const writeStyles = async (): Promise<void> => undefined
