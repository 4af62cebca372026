/** A company that brings its customers television, and the league's streams with it. */
export interface TvProvider {
  /** By which the sign-in services and the identity platform know it alike. */
  readonly id: string
  readonly name: string
  /** What its logo says, beside an outline of the icon package. */
  readonly lettering: string
  readonly mark: string
  readonly color: string
  /** "atOnce" knows its customers by their line at home. */
  readonly signIn: 'atOnce' | 'password'
  /** Why it lets nobody watch. */
  readonly refusal?: string
  /** How long a sign-in lasts: a month, unless it is told. */
  readonly seconds?: number
  /** Its pages don't work inside an app. */
  readonly opensInBrowser?: boolean
}

const MONTH = 30 * 24 * 60 * 60

/** The first eight are offered before all others. */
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
    refusal: 'Your package has no football in it.',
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
    // The app knows by this id that the sign-in leads through the browser.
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

/** Those whose customers may watch, by the names that the networks give to them. */
export const PROVIDER_GROUPS = ['QOR_MVPD', 'DUZ_MVPD', 'FOX_MVPD'].map((name) => ({
  id: name.toLowerCase().replace('_', '-'),
  name,
}))
