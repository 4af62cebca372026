import { askForPage } from '../network/askForPage'
import { serverOrigin } from '../network/server'

let isLeaving = false

/**
 * Resolves with false if the server can't send the app, since a reload would show an error page
 * instead.
 */
export const restartApp = async (): Promise<boolean> => {
  if ((await askForPage(serverOrigin())) !== 'found') return false
  // A second reload while the first is under way can crash the page.
  if (!isLeaving) window.location.reload()
  isLeaving = true
  return true
}
