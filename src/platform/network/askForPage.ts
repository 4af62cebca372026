import { lacksHead } from './lacksHead'

const TIME_LIMIT = 10000

/**
 * Asks whether a server of any origin has the page. Browsers hide the status of other origins, so any
 * answer of theirs counts as the page. For browsers only.
 */
export const askForPage = async (url: string): Promise<'found' | 'refused' | 'unanswered'> => {
  try {
    const answer = await fetch(url, {
      cache: 'no-store',
      method: 'HEAD',
      mode: 'no-cors',
      signal: AbortSignal.timeout(TIME_LIMIT),
    })
    // Browsers report a request as aborted if its answer is never read.
    await answer.text()
    // A hidden status is 0.
    return answer.status < 400 || lacksHead(answer.status) ? 'found' : 'refused'
  } catch {
    return 'unanswered'
  }
}
