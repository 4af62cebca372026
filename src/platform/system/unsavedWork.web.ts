/**
 * Makes the browser confirm closing the page, by cancelling `beforeunload` from a hold until its
 * release.
 */
const ask = (event: BeforeUnloadEvent) => event.preventDefault()

export const holdPage = (): (() => void) => {
  window.addEventListener('beforeunload', ask)
  return () => window.removeEventListener('beforeunload', ask)
}
