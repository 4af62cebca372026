/** Tells screen readers how to speak, and the browser that there is nothing to translate. */
export const setDocumentLanguage = (language: string): void => {
  document.documentElement.lang = language
}
