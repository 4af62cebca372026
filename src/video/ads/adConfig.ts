type Text = string | null | undefined
type Texts = readonly string[] | null | undefined

/**
 * What the ad service may know when it chooses an ad, and how the app plays the ad. A video's own
 * settings override the player's, but can't allow personalised ads if the user has refused them.
 */
export interface PrerollSettings {
  /** The app's name at the ad service. */
  readonly an?: Text
  readonly appBundleId?: Text
  readonly categoryId?: Text
  /** Sizes of the banners that accompany the ad. */
  readonly ciuSzs?: Text
  readonly club?: Text
  readonly country?: Text
  readonly descriptionUrl?: Text
  /** Kind of device, such as "androidtv"; missing for phones and tablets. */
  readonly device?: Text
  readonly gameIds?: Texts
  /** The ad unit. */
  readonly iu?: Text
  /** In ms. */
  readonly maxAdDuration?: number | null | undefined
  readonly msid?: Text
  readonly partner?: Text
  readonly players?: Texts
  readonly s1?: Text
  readonly s2?: Text
  readonly s3?: Text
  readonly s4?: Text
  readonly s5?: Text
  readonly serveNonPersonalizedAds?: boolean | undefined
  readonly slot?: Text
  readonly tagUserAsUnderTheAgeOfConsent?: boolean | undefined
  readonly teams?: Texts
  /** A string names one of the ad service's own tests. */
  readonly test?: boolean | string | undefined
  readonly url?: Text
  readonly vid?: Text

  readonly adsRequestTimeout?: number | undefined
  readonly bitrate?: number | undefined
  /** The player's first video has no ad. */
  readonly contentFirst?: boolean | undefined
  readonly frequency?: number | undefined
}

export interface PlayerPreroll extends PrerollSettings {
  /** Name of the page that the video plays on, such as "landing". */
  readonly title?: Text
  /** A complete ad request from the link that opened the app. */
  readonly deeplinkAdTagUrl?: Text
  /** Whether a sponsor is shown above the playlist. */
  readonly displayAdTargeting?: { readonly enabled: boolean } | undefined
}

/** How the ad breaks within a live stream are sold. */
interface Midroll {
  readonly adClub: string
  readonly application: string
  readonly marketId: string
  readonly marketName: string
  readonly platform: string
}

export interface AdConfig {
  readonly midroll?: Midroll | undefined
  readonly preroll?: PlayerPreroll | undefined
}

export interface Preroll {
  /** Without `adTagUrl` there is no ad. */
  readonly config: { readonly adTagUrl?: string; readonly isActive?: boolean }
  readonly adsRequestTimeout?: number | undefined
  readonly bitrate?: number | undefined
  readonly contentFirst?: boolean | undefined
  readonly disableAds?: boolean | undefined
  readonly frequency?: number | undefined
  /** True for the ad of the link that opened the app: it always comes unless ads are disabled. */
  readonly overrideWithSenderFrequency?: boolean | undefined
}
