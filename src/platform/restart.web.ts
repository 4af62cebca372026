import { pageAnswers } from './pageAnswers'
import { serverOrigin } from './server'

/** False when the server doesn't answer: a reload would end on the browser's own error page. */
export const restartApp = async (): Promise<boolean> => {
  if (!(await pageAnswers(serverOrigin()))) return false
  window.location.reload()
  return true
}
