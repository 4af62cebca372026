/** Tells screen readers and the browser's translator which language the page is in. */
export const setDocumentLanguage = (language: string): void => {
  document.documentElement.lang = language
}
