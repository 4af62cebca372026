/** The address of the app's web page; an installed app has none. */
export const pageAddress = (): string | undefined => undefined

/** Does nothing, since an installed app has no page views to report. */
export const reportPageView = (_view: {
  readonly apikey: string
  readonly url: string
  readonly uuid: string
}): void => undefined
