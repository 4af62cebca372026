import { openUrl } from '@/platform/system/links'

/** Opens a web page, or an app's page in the store. Ignores other addresses, such as scripts. */
export const openOutside = (url: string | undefined): void => {
  if (url && /^(https?|market):/i.test(url)) openUrl(url).catch(() => undefined)
}
