import { analyticsSdk } from '@/platform/services/analyticsSdk'
import type { Note } from '@/platform/services/measurements'
import { onForegroundChange } from '@/platform/system/appState'
import { whenIdle } from '@/platform/system/idle'
import { timeout } from '@/util/coordination'
import { isConsentKnown, whenConsentIsKnown } from '../consent/consent'
import { isSDKEnabled } from '../consent/isSDKEnabled'
import { AUTHENTICATION_STATE_UNKNOWN } from '../constants/adobeIdentity'

const ANSWER_LIMIT = 3000

const isAllowed = () => isConsentKnown() && isSDKEnabled('adobe')

/**
 * The analytics service. Reports wait on the device until the user's consent is known. Without
 * consent, they are dropped, and the user gets no id.
 */
class Omniture {
  adobeAppId = ''

  private started: Promise<void> | undefined

  trackView(name: string, data: Note): void {
    analyticsSdk.trackState(name, data)
    analyticsSdk.signalWithData(data)
  }

  trackEvent(name: string, data: Note): void {
    analyticsSdk.trackAction(name, data)
    analyticsSdk.signalWithData(data)
  }

  /** Starts the service once, when an id is first needed. */
  async acpCoreStart(): Promise<void> {
    await whenConsentIsKnown
    if (!isAllowed()) return
    this.started ??= analyticsSdk.start()
    await this.started
  }

  configureWithAppId(appId: string): void {
    if (!isSDKEnabled('adobe')) return
    this.adobeAppId = appId
    analyticsSdk.configureWithAppId(appId)
  }

  marketingCloudId(): Promise<string> {
    return this.askForId(analyticsSdk.getExperienceCloudId)
  }

  visitorTrackingId(): Promise<string> {
    return this.askForId(analyticsSdk.getTrackingIdentifier)
  }

  async visitorAppend(url: string): Promise<string> {
    return isAllowed() ? analyticsSdk.appendVisitorInfoForURL(url) : url
  }

  async getUrlVariables(): Promise<string> {
    return isAllowed() ? analyticsSdk.getUrlVariables() : ''
  }

  async availableAdvertisingId(): Promise<string> {
    return isAllowed() ? analyticsSdk.getAdvertisingIdentifier() : ''
  }

  async syncAdvertisingId(): Promise<void> {
    await whenConsentIsKnown
    // Reading the id blocks the app for a moment.
    await whenIdle()
    const id = await this.availableAdvertisingId()
    if (id) analyticsSdk.setAdvertisingIdentifier(id)
  }

  setVisitorSyncIdentifier(type: string, id: string, state = AUTHENTICATION_STATE_UNKNOWN): void {
    analyticsSdk.syncIdentifier(type, id, state)
  }

  startLifecycle(): void {
    if (!isSDKEnabled('adobe')) return
    analyticsSdk.lifecycleStart()
    onForegroundChange((isInFront) =>
      isInFront ? analyticsSdk.lifecycleStart() : analyticsSdk.lifecyclePause(),
    )
  }

  /** '' without consent, and if the service fails or doesn't answer in time. */
  private async askForId(ask: () => Promise<string>): Promise<string> {
    const answer = this.acpCoreStart().then(() => (isAllowed() ? ask() : ''))
    return timeout(answer, ANSWER_LIMIT).catch(() => '')
  }
}

export const AdobeOmniture = new Omniture()
