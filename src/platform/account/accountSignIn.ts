/*
 * Turns a visit to the sign-in page into one promise: opens the page, then waits for its message
 * or its closing. accountPage holds the open page, and both ways out take it away before the
 * promise settles.
 */
import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import type { PageMessage } from '../views/webView'
import { AccountFailure } from './AccountFailure'
import { type AccountPage, accountPage } from './accountPage'

type Members = Readonly<Record<string, unknown>>

const cancelled = () =>
  new AccountFailure('200001', '{"errorDetails":"Login was cancelled by user"}')

const pageAddress = (origin: string, params: Members) => {
  // Drops missing values, which String would turn into 'undefined' or 'null'.
  const given = Object.entries(params).filter(([, value]) => value !== undefined && value !== null)
  const query = new URLSearchParams(given.map(([name, value]) => [name, String(value)]))
  return `${origin}/accounts/sign-in?${query}`
}

/**
 * The slash matters: without it, an origin ending in ':4100' would also match port 41000.
 */
const isFrom = (origin: string, url: string) => url === origin || url.startsWith(`${origin}/`)

/** Reads the page's message. Messages from other sites are ignored. */
const readMessage = ({ data, url }: PageMessage, origin: string): Members => {
  const message = isFrom(origin, url) ? parseJson(data) : null
  return isRecord(message) ? message : {}
}

/** Resolves with the account of the user who signs in. */
export const signInOnPage = (origin: string, params: Members): Promise<Members> =>
  new Promise((resolve, reject) => {
    const page: AccountPage = {
      uri: pageAddress(origin, params),
      onClose() {
        accountPage.close(page)
        reject(cancelled())
      },
      onMessage(posted) {
        const { reply, type } = readMessage(posted, origin)
        if (type === 'account-cancelled') page.onClose()
        if (type !== 'account-signed-in' || !isRecord(reply)) return
        // Not page.onClose(), which would reject the promise before the account is handed over.
        accountPage.close(page)
        resolve(reply)
      },
    }
    accountPage.open(page)
  })
