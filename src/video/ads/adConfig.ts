type Text = string | null | undefined

/** What an ad service may know of the ad that it chooses; an entry's own settings win. */
export interface PrerollSettings {
  /** The name of the app, as the ad service knows it. */
  readonly an?: Text
  readonly categoryId?: Text
  readonly club?: Text
  readonly country?: Text
  readonly descriptionUrl?: Text
  /** The place for ads that is asked for. */
  readonly iu?: Text
  /** In milliseconds. */
  readonly maxAdDuration?: number | null | undefined
  readonly msid?: Text
  readonly partner?: Text
  readonly serveNonPersonalizedAds?: boolean | undefined
  readonly slot?: Text
  readonly tagUserAsUnderTheAgeOfConsent?: boolean | undefined
  readonly test?: boolean | undefined
  readonly url?: Text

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

export interface AdConfig {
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
