import { openUrl } from '@/platform/system/links'

/** Opens an address that isn't ours: a page or an app in the store, and never a script. */
export const openOutside = (url: string | undefined): void => {
  if (url && /^(https?|market):/i.test(url)) openUrl(url).catch(() => undefined)
}
