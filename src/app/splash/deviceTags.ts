import { registerDevice } from '@/auth/pushRegistration'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { LogMonitor } from '@/config/log/LogMonitor'
import { PushNotifications } from '@/config/push/PushNotifications'
import { isTablet } from '@/platform/system/device'
import type { UserState } from '@/store/userSlice'

const readTags = async (): Promise<Readonly<Record<string, string>>> => {
  try {
    return await PushNotifications.getTags()
  } catch {
    LogMonitor.logCrashlytics({
      message: 'oneSignal did not log correctly',
      domain: 'onesignal.dma.get.tag.error',
    })
    return {}
  }
}

/** Lets pushes be sent by user, region, kind of device and visitor. Says only what has changed. */
export const configurePushNotifications = async ({ vuzazad }: UserState): Promise<void> => {
  // A device that the backend didn't take is offered again at the next start.
  registerDevice(vuzazad).catch(() => undefined)
  const held = await readTags()
  const token = await QORAPIConfig.getAuthToken().catch(() => null)
  const tags = {
    ...(token?.dmaCode && { dma: token.dmaCode }),
    form_factor: isTablet() ? 'tablet' : 'phone',
    // Empty once the user no longer agrees to be known there.
    user_id: await AdobeOmniture.marketingCloudId(),
  }
  for (const [tag, value] of Object.entries(tags)) {
    if (held[tag] !== value) PushNotifications.setNotification({ tag, value })
  }
}
