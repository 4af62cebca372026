import { pageAnswers } from '../network/pageAnswers'
import { serverOrigin } from '../network/server'

let isLeaving = false

/** False when the server doesn't answer: a reload would end on the browser's own error page. */
export const restartApp = async (): Promise<boolean> => {
  if (!(await pageAnswers(serverOrigin()))) return false
  // A second reload while the first is under way can crash the page.
  if (!isLeaving) window.location.reload()
  isLeaving = true
  return true
}
