type Text = string | null | undefined
type Texts = readonly string[] | null | undefined

/** What an ad service may know of the ad that it chooses; an entry's own settings win. */
export interface PrerollSettings {
  /** The name of the app, as the ad service knows it. */
  readonly an?: Text
  readonly appBundleId?: Text
  readonly categoryId?: Text
  /** Of the banners that go with the ad. */
  readonly ciuSzs?: Text
  readonly club?: Text
  readonly country?: Text
  readonly descriptionUrl?: Text
  /** For whose screens the ad is meant, such as "androidtv"; missing for phones and tablets. */
  readonly device?: Text
  readonly gameIds?: Texts
  /** The place for ads that is asked for. */
  readonly iu?: Text
  /** In milliseconds. */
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
  /** A text names a test of the ad service's own. */
  readonly test?: boolean | string | undefined
  readonly url?: Text
  readonly vid?: Text

  readonly adsRequestTimeout?: number | undefined
  readonly bitrate?: number | undefined
  /** The first video of a player comes without an ad. */
  readonly contentFirst?: boolean | undefined
  readonly frequency?: number | undefined
}

export interface PlayerPreroll extends PrerollSettings {
  /** Of the page. */
  readonly title?: Text
  /** A ready request, of the link that has opened the app. */
  readonly deeplinkAdTagUrl?: Text
  /** Whether a sponsor stands above the playlist. */
  readonly displayAdTargeting?: { readonly enabled: boolean } | undefined
}

/** How a live stream's own breaks are sold. */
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

/** The ad before a video, and how often one comes. */
export interface Preroll {
  /** Without an address there is no ad. */
  readonly config: { readonly adTagUrl?: string; readonly isActive?: boolean }
  readonly adsRequestTimeout?: number | undefined
  readonly bitrate?: number | undefined
  readonly contentFirst?: boolean | undefined
  readonly disableAds?: boolean | undefined
  readonly frequency?: number | undefined
  /** Who has opened the app with an ad has decided that it comes. */
  readonly overrideWithSenderFrequency?: boolean | undefined
}
