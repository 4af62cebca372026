/** What a token can cover: the user, or a sign-in with a streaming service or TV provider. */
export type QORRefreshableTokenRequestVariant =
  'USER' | 'AMAZON_PRIME' | 'ESPN_PLUS' | 'PEACOCK' | 'DUZ' | 'YOUTUBE' | 'MVPD'

/** The identity token for requests to the league's backends. */
export interface AuthToken {
  readonly accessToken: string
  readonly refreshToken?: string
  /** Time of issue by the service's clock. Both this and `exp` are in seconds since 1970. */
  readonly iat?: number
  readonly exp?: number
  readonly expiresIn?: number
  /** The user's account id. Missing if nobody is signed in. */
  readonly uid?: string
  readonly deviceId?: string
  readonly networkType?: string
  readonly countryCode?: string
  readonly dmaCode?: string
  readonly hmaTeams?: readonly string[]
  readonly networks?: readonly string[]
  readonly claims?: readonly QORRefreshableTokenRequestVariant[]
}
