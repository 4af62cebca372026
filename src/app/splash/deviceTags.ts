import { registerDevice } from '@/auth/pushRegistration'
import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { LogMonitor } from '@/config/log/LogMonitor'
import { PushNotifications } from '@/config/push/PushNotifications'
import { QORAPIConfig } from '@/config/QORAPIConfig'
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

/**
 * Registers the device for notifications. Also updates its tags, by which notifications can be
 * targeted: the user, the region and the kind of device.
 */
export const configurePushNotifications = async ({ vuzazad }: UserState): Promise<void> => {
  // If this fails, the next start tries again.
  registerDevice(vuzazad).catch(() => undefined)
  const held = await readTags()
  const token = await QORAPIConfig.getAuthToken().catch(() => null)
  const tags = {
    ...(token?.dmaCode && { dma: token.dmaCode }),
    form_factor: isTablet() ? 'tablet' : 'phone',
    // Empty without the user's consent.
    user_id: await AdobeOmniture.marketingCloudId(),
  }
  for (const [tag, value] of Object.entries(tags)) {
    if (held[tag] !== value) PushNotifications.setNotification({ tag, value })
  }
}
