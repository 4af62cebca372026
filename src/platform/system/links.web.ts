// Read before navigation writes the address anew. The page's own address may be a link, and so may
// one that it carries: "/?link=qorff://...".
const { href, search } = window.location
const launchedBy = new URLSearchParams(search).get('link') ?? href

export const launchUrl = async (): Promise<string | null> => launchedBy

/** The page to which other sites send their visitors back; it hands its link to the open app. */
export const wayBack = `${window.location.origin}/signed-in.html`

const handedOver = new BroadcastChannel('links')

/** No other link reaches an open page: each opens a page of its own. */
export const onUrl = (listener: (url: string) => void): (() => void) => {
  const hear = ({ data }: MessageEvent<unknown>) => listener(String(data))
  handedOver.addEventListener('message', hear)
  return () => handedOver.removeEventListener('message', hear)
}

// A browser can't say whether an app answers to a scheme, and a script's address must never run.
export const canOpenUrl = async (url: string): Promise<boolean> =>
  /^(https?|mailto|tel):/i.test(url)

export const openUrl = async (url: string): Promise<void> => {
  if (!(await canOpenUrl(url))) throw new Error(`The browser can't open ${url}`)
  window.open(url, '_blank', 'noopener')
}
