/** An Android app has no document; its screen reader follows the device. */
export const setDocumentLanguage = (_language: string): void => undefined
