import { pageAnswers } from '../network/pageAnswers'
import { serverOrigin } from '../network/server'

let isLeaving = false

/**
 * Resolves with false if the server doesn't answer, since a reload would show the browser's error.
 */
export const restartApp = async (): Promise<boolean> => {
  if (!(await pageAnswers(serverOrigin()))) return false
  // A second reload while the first is under way can crash the page.
  if (!isLeaving) window.location.reload()
  isLeaving = true
  return true
}
