/** Tells screen readers the page's language, and keeps browsers from offering a translation. */
export const setDocumentLanguage = (language: string): void => {
  document.documentElement.lang = language
}
