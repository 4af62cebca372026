/** Not needed on Android, where screen readers use the device's language. */
export const setDocumentLanguage = (_language: string): void => undefined
