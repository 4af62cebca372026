import { observed } from '@/util/observed'
import type { PageMessage } from '../views/webView'

/** A page of the account site, open over the app. */
export interface AccountPage {
  readonly uri: string
  onClose(): void
  onMessage(message: PageMessage): void
}

const page = observed<AccountPage | null>(null)

/** The page that `AccountPageHost` shows. */
export const accountPage = {
  current: page.get,

  /** If another page is open, it is closed first. */
  open(next: AccountPage): void {
    page.get()?.onClose()
    page.set(next)
  },

  close(closed: AccountPage): void {
    if (page.get() === closed) page.set(null)
  },

  subscribe: page.subscribe,
}
