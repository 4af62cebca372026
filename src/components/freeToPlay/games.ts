import { cdnStaticDomain, setting } from '@/config/environment/hosts'

// The league's other games, which a partner runs. A build without the partner's addresses has none.

const CLASSES = { production: '', staging: 'STAGING_' } as const

export type EnvironmentClass = keyof typeof CLASSES

export const environmentClassOf = (environment: string): EnvironmentClass =>
  environment === 'production' ? 'production' : 'staging'

export type FreeToPlayGame = 'sundaypicks' | 'cardpack' | 'bracket'

const PAGES: Readonly<Record<FreeToPlayGame, string>> = {
  sundaypicks: 'sunday-picks',
  cardpack: 'card-pack',
  bracket: 'playoff-bracket',
}

const siteOf = (environmentClass: EnvironmentClass) =>
  setting(`${CLASSES[environmentClass]}FREE_TO_PLAY_SITE`)

export const areGamesOffered = (environment: string): boolean =>
  Boolean(siteOf(environmentClassOf(environment)))

export const gamePageOf = (environmentClass: EnvironmentClass, game: FreeToPlayGame): string =>
  `${siteOf(environmentClass)}/${PAGES[game]}`

/** Where the partner tells who has entered a game; "" without such a service. */
export const entriesServiceOf = (environmentClass: EnvironmentClass): string =>
  setting(`${CLASSES[environmentClass]}FREE_TO_PLAY_ENTRIES`)

/** "<user>:<password>" in Base64. */
export const partnerCredential = setting('FREE_TO_PLAY_CREDENTIAL')

interface Sponsor {
  readonly logo: string
  /** For dark grounds. */
  readonly logoLight?: string
  readonly disclosure?: string
}

const logo = (name: string) =>
  `${cdnStaticDomain}/content/static/img/vuzazad/app/2.0/logos/${name}.png`

export const SPONSORS: Readonly<Partial<Record<FreeToPlayGame, Sponsor>>> = {
  sundaypicks: { logo: logo('sunday-picks-sponsor') },
  cardpack: {
    logo: logo('card-pack-sponsor'),
    disclosure: 'No purchase necessary. Cards have no cash value.',
  },
}
