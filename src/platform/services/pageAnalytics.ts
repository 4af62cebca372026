/** Where the app is on the web; an installed app is nowhere. */
export const pageAddress = (): string | undefined => undefined

/** Tells whoever counts the readers of pages that this device has opened another one. */
export const reportPageView = (_view: {
  readonly apikey: string
  readonly url: string
  readonly uuid: string
}): void => undefined
