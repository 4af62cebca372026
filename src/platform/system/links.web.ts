// Read at once, because navigation changes the address. The link is the page's address or its
// `link` parameter, as in "/?link=qorff://...".
const { href, search } = window.location
const launchedBy = new URLSearchParams(search).get('link') ?? href

export const launchUrl = async (): Promise<string | null> => launchedBy

/** Other sites return users to this page, which passes the link to the open app. */
export const wayBack = `${window.location.origin}/signed-in.html`

const handedOver = new BroadcastChannel('links')

/** Only links from `wayBack` reach an open page. All others open a new page. */
export const onUrl = (listener: (url: string) => void): (() => void) => {
  const hear = ({ data }: MessageEvent<unknown>) => listener(String(data))
  handedOver.addEventListener('message', hear)
  return () => handedOver.removeEventListener('message', hear)
}

// Browsers can't tell whether an app handles a scheme. Addresses with scripts must never run.
export const canOpenUrl = async (url: string): Promise<boolean> =>
  /^(https?|mailto|tel):/i.test(url)

export const openUrl = async (url: string): Promise<void> => {
  if (!(await canOpenUrl(url))) throw new Error(`The browser can't open ${url}`)
  window.open(url, '_blank', 'noopener')
}
