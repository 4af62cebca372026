/** What a token is asked for: its user, or a sign-in with a television provider. */
export type QORRefreshableTokenRequestVariant =
  'USER' | 'AMAZON_PRIME' | 'ESPN_PLUS' | 'PEACOCK' | 'DUZ' | 'YOUTUBE' | 'MVPD'

/** The identity token that goes with every request to the league's backends. */
export interface AuthToken {
  readonly accessToken: string
  readonly refreshToken?: string
  /** When it was made, by the service's clock: in seconds since 1970, as its end is. */
  readonly iat?: number
  readonly exp?: number
  readonly expiresIn?: number
  /** The user's account id; a device without a user has none. */
  readonly uid?: string
  readonly deviceId?: string
  readonly networkType?: string
  readonly countryCode?: string
  readonly dmaCode?: string
  readonly hmaTeams?: readonly string[]
  readonly networks?: readonly string[]
  readonly claims?: readonly QORRefreshableTokenRequestVariant[]
}
