/*
 * Queues reports of views and actions and passes each to the analytics service and the event
 * service. `initialize` comes first: it supplies the site name and the function that collects the
 * base properties, and follows the app's moves between front and background. A report checks
 * permission and computes its properties when its turn comes, not when it is queued. The last view
 * is remembered, both to skip repeats and to send it again when the user returns.
 */
import { crashSdk } from '@/platform/services/crashSdk'
import { eventSdk } from '@/platform/services/eventSdk'
import type { Note } from '@/platform/services/measurements'
import { performanceSdk } from '@/platform/services/performanceSdk'
import { onForegroundChange } from '@/platform/system/appState'
import type { ActionTrackingData, ViewTrackingData } from '@/tracking/trackingData'
import { timeout } from '@/util/coordination'
import { keepUnchanged } from '@/util/deepMerge'
import { isConsentKnown, whenConsentIsKnown } from '../consent/consent'
import { isSDKEnabled } from '../consent/isSDKEnabled'
import { eventName } from '../log/eventName'
import { jsonText } from '../log/jsonText'
import { LogDomain, LogManager } from '../log/LogManager'
import { AdobeOmniture } from './AdobeOmniture'
import { type Properties, sanitizeProperties } from './sanitizeProperties'

type Report = () => Promise<void>

/**
 * Without a limit, a report whose properties never arrive would hold up all the later ones.
 */
const REPORT_LIMIT = 60000

/**
 * `keepUnchanged` gives back `before` itself if the contents are the same, so comparing identity
 * is enough.
 */
const isEqual = (before: unknown, now: unknown) => keepUnchanged(before, now) === before

/**
 * Reports what users see and do. Views and actions are sent one at a time, because each first
 * collects data about the user, the league and the device. Plain events are sent at once.
 */
export class Analytics {
  static readonly shared = new Analytics()
  static readonly firebaseName = (name: string | null | undefined) => eventName(name ?? '')
  static readonly sanitizeProperties = sanitizeProperties

  siteName = ''
  isTrackingEnabled = true

  /**
   * Until `initialize` replaces it, reports carry no base properties.
   */
  private computeBaseProperties = async (): Promise<Properties> => ({})
  private previousView: ViewTrackingData | null = null
  /**
   * Used only by `trackViewWithRecomputedPropertiesCheck`; `trackView` compares the view alone.
   */
  private previousProperties: Note | null = null
  private readonly reports: Report[] = []
  /**
   * True while one loop empties `reports`. A second loop would send reports side by side and mix
   * up their order.
   */
  private isReporting = false

  initialize(
    siteName: string,
    computeBaseProperties: () => Promise<Properties>,
    isTrackingEnabled = true,
  ): void {
    this.siteName = siteName
    this.computeBaseProperties = computeBaseProperties
    this.isTrackingEnabled = isTrackingEnabled
    onForegroundChange((isInFront) => this.followForeground(isInFront))
  }

  /**
   * Turns the collection of events, crashes and speeds on in the United States, and off elsewhere.
   * Rejects without a token.
   */
  async enableFirebaseAnalyticsIfUserIsInUS(
    getAuthToken: () => Promise<{ readonly countryCode?: string }>,
  ): Promise<void> {
    await whenConsentIsKnown
    // Without consent no token is requested, and the collection settings stay as they are.
    if (!isSDKEnabled('firebase')) return
    const { countryCode } = await getAuthToken()
    // A token without a country code turns collection off as well.
    const isOn = countryCode === 'US'
    for (const sdk of [eventSdk, crashSdk, performanceSdk]) sdk.setCollection(isOn)
  }

  /**
   * For the site `app`, a view with section `home`, subsection `home` and detail `landing` gives
   * `app:home:home:landing`.
   */
  trackingName({ pageDetail, siteSection, siteSubsection }: ViewTrackingData): string {
    return [this.siteName, siteSection, siteSubsection, pageDetail].join(':')
  }

  trackingActionName({ linkModule, linkName, linkType }: ActionTrackingData): string {
    return [linkModule, linkName, linkType].join(':')
  }

  get previousTrackingData(): ViewTrackingData | null {
    return this.previousView
  }

  get baseProperties(): Promise<Properties> {
    return this.computeBaseProperties()
  }

  /**
   * The order of the spreads matters: the view's own fields replace base and extra properties of
   * the same name.
   */
  async viewProperties(view: ViewTrackingData): Promise<Note> {
    const { extraProperties, pageDetail, siteSection, siteSubsection } = view
    return sanitizeProperties(false, {
      ...(await this.baseProperties),
      ...extraProperties,
      siteName: this.siteName,
      siteSection,
      siteSubsection,
      pageDetail,
    })
  }

  async actionProperties(action: ActionTrackingData): Promise<Note> {
    const { extraProperties, gameID, linkModule, linkName, linkPosition, linkType } = action
    return sanitizeProperties(false, {
      ...(await this.baseProperties),
      ...extraProperties,
      gameID,
      linkModule,
      linkName,
      linkPosition,
      linkType,
    })
  }

  /** Skips a view that equals the last one, unless `force` is set. */
  trackView(view: ViewTrackingData, force = false): void {
    this.enqueue(async () => {
      if (!this.isAllowed()) return
      // Compared inside the report, so that earlier reports in the queue have already set
      // `previousView`.
      if (!force && isEqual(this.previousView, view)) return
      // Set only after both checks, so a view refused for lack of consent can still be sent when
      // it is reported again.
      this.previousView = view
      const properties = await this.viewProperties(view)
      const name = this.trackingName(view)
      AdobeOmniture.trackView(name, properties)
      this.logEvent(name, properties)
    })
  }

  /** Like `trackView`, but sends a view again if any property, such as the league, has changed. */
  trackViewWithRecomputedPropertiesCheck(view: ViewTrackingData, force = false): void {
    this.enqueue(async () => {
      const properties = await this.viewProperties(view)
      if (!force && isEqual(this.previousProperties, properties)) return
      this.previousProperties = properties
      // Forced, because the view itself may be the same and only a property new. With leagues 7, 7
      // and 8 on one screen, the first and third calls send a view.
      this.trackView(view, true)
    })
  }

  /** Does nothing without an action, since some controls have none. */
  trackAction(action: ActionTrackingData | null | undefined): void {
    if (!action) return
    this.enqueue(async () => {
      if (!this.isAllowed()) return
      const name = this.trackingActionName(action)
      const properties = await this.actionProperties(action)
      LogManager.log(LogDomain.DEBUG, `trackAction properties: ${jsonText(properties)}`)
      AdobeOmniture.trackEvent(name, properties)
      this.logEvent(name, { ...action })
    })
  }

  /**
   * Sent as an action with the view's name as its link, such as `Trade:app:home:home:landing:page
   * error`.
   */
  trackError(view: ViewTrackingData, linkModule: string): void {
    this.trackAction({ linkModule, linkName: this.trackingName(view), linkType: 'page error' })
  }

  trackViewComponent({ viewProperties }: { readonly viewProperties: ViewTrackingData }): void {
    this.trackView(viewProperties)
  }

  /**
   * Passes by the queue and `isAllowed`, so it can overtake reports that are still waiting.
   */
  logEvent(name: string, properties: Properties): void {
    eventSdk.logEvent(Analytics.firebaseName(name), sanitizeProperties(true, properties))
  }

  logCrash(cause: unknown): void {
    crashSdk.log(jsonText(cause))
  }

  clearPreviousTrackingData(): void {
    this.previousView = null
    this.previousProperties = null
  }

  private isAllowed() {
    return this.isTrackingEnabled && isSDKEnabled('adobe')
  }

  /**
   * A return without a remembered view reports nothing. Otherwise the view is forced, since it
   * equals the remembered one and would be skipped.
   */
  private followForeground(isInFront: boolean) {
    const view = this.previousView
    if (isInFront && !view) return
    if (isInFront && view && !view.skipTrackingOnAppStateChange) this.trackView(view, true)
    this.logEvent('APP_STATE', { foreground: isInFront })
  }

  private enqueue(report: Report) {
    this.reports.push(report)
    if (!this.isReporting) this.sendReports()
  }

  /** If consent is known, the first report starts synchronously. */
  private async sendReports() {
    this.isReporting = true
    // Reports made before the user has decided stay in the list meanwhile.
    if (!isConsentKnown()) await whenConsentIsKnown
    // The list is read again after each report, so reports added during the loop are sent too.
    for (let report = this.reports.shift(); report; report = this.reports.shift()) {
      // A report that fails, for example without a network, doesn't stop the next ones.
      await Promise.allSettled([timeout(report(), REPORT_LIMIT)])
    }
    // Nothing is awaited between finding the list empty and this line, so no report can be added
    // unnoticed in between.
    this.isReporting = false
  }
}
