/*
 * Maps an environment name and a game to web addresses. The name is first reduced to one of two
 * classes; the class's prefix picks the setting to read, with the local league's address passed as
 * the second argument. The games' site and the entries service come from separate settings, so
 * each can be pointed elsewhere on its own, while the credential is read once at load and shared
 * by both classes.
 */
import { cdnStaticDomain, leagueOrigins, setting } from '@/config/environment/hosts'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'

// QOR's free-to-play games, which a partner runs. The local league has its own copies.

const CLASSES = { production: '', staging: 'STAGING_' } as const

const LOCAL_GAMES = {
  production: `${leagueOrigins.PRODUCTION}${LOCAL_LEAGUE.otherGamesPath}`,
  staging: `${leagueOrigins.STAGING}${LOCAL_LEAGUE.otherGamesPath}`,
} as const

export type EnvironmentClass = keyof typeof CLASSES

/**
 * Anything but the exact name "production" counts as staging, even "Production" or "".
 */
export const environmentClassOf = (environment: string): EnvironmentClass =>
  environment === 'production' ? 'production' : 'staging'

export type FreeToPlayGame = 'sundaypicks' | 'cardpack' | 'bracket'

const PAGES: Readonly<Record<FreeToPlayGame, string>> = {
  sundaypicks: 'sunday-picks',
  cardpack: 'card-pack',
  bracket: 'playoff-bracket',
}

/**
 * Staging reads `STAGING_FREE_TO_PLAY_SITE`, production the same name without the prefix.
 */
const siteOf = (environmentClass: EnvironmentClass) =>
  setting(`${CLASSES[environmentClass]}FREE_TO_PLAY_SITE`, LOCAL_GAMES[environmentClass])

/**
 * An empty site address means that the environment has no games.
 */
export const areGamesOffered = (environment: string): boolean =>
  Boolean(siteOf(environmentClassOf(environment)))

/**
 * For "cardpack" this gives the site's address followed by "/card-pack".
 */
export const gamePageOf = (environmentClass: EnvironmentClass, game: FreeToPlayGame): string =>
  `${siteOf(environmentClass)}/${PAGES[game]}`

/** Address of the partner's service that knows who has entered a game. */
export const entriesServiceOf = (environmentClass: EnvironmentClass): string =>
  setting(`${CLASSES[environmentClass]}FREE_TO_PLAY_ENTRIES`, LOCAL_GAMES[environmentClass])

/** "<user>:<password>" in Base64. */
export const partnerCredential = setting(
  'FREE_TO_PLAY_CREDENTIAL',
  LOCAL_LEAGUE.gamesPartnerCredential,
)

interface Sponsor {
  readonly logo: string
  /** For dark backgrounds. */
  readonly logoLight?: string
  readonly disclosure?: string
}

const logo = (name: string) =>
  `${cdnStaticDomain}/content/static/img/vuzazad/app/2.0/logos/${name}.png`

/**
 * Not every game has a sponsor: a lookup of "bracket" gives undefined.
 */
export const SPONSORS: Readonly<Partial<Record<FreeToPlayGame, Sponsor>>> = {
  sundaypicks: { logo: logo('sunday-picks-sponsor') },
  cardpack: {
    logo: logo('card-pack-sponsor'),
    disclosure: 'No purchase necessary. Cards have no cash value.',
  },
}
