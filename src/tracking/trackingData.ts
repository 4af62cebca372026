/** What a user did, as the analytics name it: "<linkModule>:<linkName>:<linkType>". */
export interface ActionTrackingData {
  /** The area or group of controls. */
  readonly linkModule: string
  readonly linkName: string
  /** The kind of control, or the way that led here. */
  readonly linkType: string
  readonly linkPosition?: string
  readonly gameID?: string
  readonly extraProperties?: Readonly<Record<string, unknown>>
}

/** What a user sees: "<site>:<siteSection>:<siteSubsection>:<pageDetail>". */
export interface ViewTrackingData {
  readonly siteSection: string
  readonly siteSubsection: string
  readonly pageDetail: string
  readonly extraProperties?: Readonly<Record<string, unknown>>
  /** Not sent again when the app comes back to the foreground. */
  readonly skipTrackingOnAppStateChange?: boolean
}

export const page = (
  siteSection: string,
  siteSubsection: string,
  pageDetail: string,
): ViewTrackingData => ({ pageDetail, siteSection, siteSubsection })
