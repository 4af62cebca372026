/** The address of the app's web page; an installed app has none. */
export const pageAddress = (): string | undefined => undefined

/** Reports a page view to the service that counts readers. */
export const reportPageView = (_view: {
  readonly apikey: string
  readonly url: string
  readonly uuid: string
}): void => undefined
