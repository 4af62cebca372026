/** Sets the page's language for screen readers, and keeps the browser from offering a translation. */
export const setDocumentLanguage = (language: string): void => {
  document.documentElement.lang = language
}
