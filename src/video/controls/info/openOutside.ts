import { openUrl } from '@/platform/system/links'

/** Opens a page or an app in the store; never a script. */
export const openOutside = (url: string | undefined): void => {
  if (url && /^(https?|market):/i.test(url)) openUrl(url).catch(() => undefined)
}
