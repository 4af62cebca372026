/** Pages can't tell on which display they are. */
export const blockExternalDisplays = (): void => undefined
