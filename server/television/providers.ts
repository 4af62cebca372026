/** A television company, whose customers can watch the league's streams. */
export interface TvProvider {
  /** Id at the sign-in services and the identity platform. */
  readonly id: string
  readonly name: string
  /** Name on its logo, beside the icon `mark`. */
  readonly lettering: string
  readonly mark: string
  readonly color: string
  /** "atOnce" recognises customers by their home connection. */
  readonly signIn: 'atOnce' | 'password'
  /** Tells its customers why they can't watch; missing if they can. */
  readonly refusal?: string
  /** How long a sign-in lasts; default: a month. */
  readonly seconds?: number
  /** Tells the app to open the sign-in pages in the browser, as some real providers need. */
  readonly opensInBrowser?: boolean
}

const MONTH = 30 * 24 * 60 * 60

/** The app's first screen for signing in shows the first `FEATURED_PROVIDERS`. */
export const TV_PROVIDERS: readonly TvProvider[] = [
  {
    color: '#0F5257',
    id: 'marrowby',
    lettering: 'Marrowby',
    mark: 'home-heart',
    name: 'Marrowby Home TV',
    signIn: 'atOnce',
  },
  {
    color: '#14213D',
    id: 'ostrel',
    lettering: 'Ostrel',
    mark: 'lighthouse',
    name: 'Ostrel Cable',
    signIn: 'password',
  },
  {
    color: '#9A4F2C',
    id: 'pennybrook',
    lettering: 'Penny',
    mark: 'piggy-bank',
    name: 'Pennybrook Basic',
    refusal: 'Your TV package doesn’t include football. Contact your provider to add it.',
    signIn: 'password',
  },
  {
    color: '#B3271E',
    id: 'sixty',
    lettering: 'Sixty',
    mark: 'timer-sand',
    name: 'Sixty Second TV',
    seconds: 60,
    signIn: 'atOnce',
  },
  {
    color: '#62466B',
    id: 'kestrin',
    lettering: 'Kestrin',
    mark: 'satellite-uplink',
    name: 'Kestrin Satellite',
    opensInBrowser: true,
    signIn: 'password',
  },
  {
    color: '#264027',
    id: 'juniper',
    lettering: 'Juniper',
    mark: 'pine-tree',
    name: 'Juniper Fiber',
    signIn: 'password',
  },
  {
    color: '#741B47',
    id: 'wexmoor',
    lettering: 'Wexmoor',
    mark: 'bell',
    name: 'Wexmoor Vision',
    signIn: 'password',
  },
  {
    color: '#2A7F9E',
    id: 'thornabel',
    lettering: 'Thorn',
    mark: 'compass-rose',
    name: 'Thornabel Telecast',
    signIn: 'password',
  },
  {
    color: '#0D8A8A',
    id: 'coralyn',
    lettering: 'Coralyn',
    mark: 'waves',
    name: 'Coralyn Connect',
    signIn: 'password',
  },
  {
    color: '#4F5D2F',
    id: 'dunmarsh',
    lettering: 'Dunmarsh',
    mark: 'antenna',
    name: 'Dunmarsh Digital',
    signIn: 'password',
  },
  {
    color: '#221D3A',
    id: 'northolme',
    lettering: 'North',
    mark: 'weather-night',
    name: 'Northolme Night TV',
    signIn: 'password',
  },
  {
    color: '#80611D',
    id: 'mirabeck',
    lettering: 'Mirabeck',
    mark: 'shield-half-full',
    name: 'Mirabeck Cable',
    signIn: 'password',
  },
  {
    color: '#BD3200',
    // The app looks for this id: with the feature `synacor.mvpd` on, it opens this provider's
    // sign-in in the browser.
    id: 'youtube',
    lettering: 'Marivon',
    mark: 'play-circle',
    name: 'Marivon',
    signIn: 'atOnce',
  },
]

export const FEATURED_PROVIDERS = 8

export const findProvider = (id: string) => TV_PROVIDERS.find((provider) => provider.id === id)

export const sessionOf = ({ seconds = MONTH }: TvProvider) => seconds

/** A group of providers for each television network. */
export const PROVIDER_GROUPS = ['QOR_MVPD', 'DUZ_MVPD', 'FOX_MVPD'].map((name) => ({
  id: name.toLowerCase().replace('_', '-'),
  name,
}))
