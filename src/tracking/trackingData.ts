/** An action of the user, sent as "<linkModule>:<linkName>:<linkType>". */
export interface ActionTrackingData {
  /** The area or group of controls. */
  readonly linkModule: string
  readonly linkName: string
  /** Mostly the kind of control, such as "Button". */
  readonly linkType: string
  readonly linkPosition?: string
  readonly gameID?: string
  readonly extraProperties?: Readonly<Record<string, unknown>>
}

/** A page view, sent as "<site>:<siteSection>:<siteSubsection>:<pageDetail>". */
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
