import type { PageMessage } from './webView'

/** A page of the account site, open over the app. */
export interface AccountPage {
  readonly uri: string
  onClose(): void
  onMessage(message: PageMessage): void
}

let page: AccountPage | null = null
const listeners = new Set<() => void>()

const show = (next: AccountPage | null) => {
  page = next
  for (const listener of listeners) listener()
}

/** The one page that `AccountPageHost` draws. */
export const accountPage = {
  current: (): AccountPage | null => page,

  /** A page that is still open gives way. */
  open(next: AccountPage): void {
    page?.onClose()
    show(next)
  },

  close: (closed: AccountPage): void => {
    if (page === closed) show(null)
  },

  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
