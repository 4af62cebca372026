/** Styles cost a device nothing before they are drawn. */
export const writeStyles = async (): Promise<void> => undefined
