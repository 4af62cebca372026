/** Parameters from the link's path and query. */
export type LinkParams = Readonly<Record<string, string | undefined>>

export interface DeepLinkRoute {
  readonly path: RegExp
  /** Names of the capture groups in `path`, in order. */
  readonly pathParams?: readonly string[]
  readonly action: (params: LinkParams) => Promise<void> | void
}

/** The first entry whose path matches opens the link. */
export type DeepLinks = Readonly<Record<string, DeepLinkRoute>>

interface Link {
  readonly deepLinks: DeepLinks
  readonly url: string | null | undefined
}

const SCHEME_AND_HOST = /^([^:/?]*:)?\/\/[^/]*/
const PARAMETER = /\{(\w+)\}/g

/** Matches the end of a path, such as "/leagues/{leagueId}[/teams]", where "/teams" is optional. */
export const linkTo = (ending: string, action: DeepLinkRoute['action']): DeepLinkRoute => {
  const pattern = ending.replace('[', '(?:').replace(']', ')?').replace(PARAMETER, '([^/]+)')
  const pathParams = [...ending.matchAll(PARAMETER)].map(([, name = '']) => name)
  return { path: new RegExp(`${pattern}$`), pathParams, action }
}

export const findDeepLink = ({ deepLinks, url }: Link) => {
  if (!url) return undefined
  const [address = ''] = url.replace(SCHEME_AND_HOST, '').split('#')
  const [path = '', ...query] = address.split('?')
  for (const deepLink of Object.values(deepLinks)) {
    const match = deepLink.path.exec(path)
    if (!match) continue
    const params: LinkParams = {
      ...Object.fromEntries(deepLink.pathParams?.map((name, at) => [name, match[at + 1]]) ?? []),
      ...Object.fromEntries(new URLSearchParams(query.join('?'))),
    }
    return { deepLink, params }
  }
  return undefined
}
