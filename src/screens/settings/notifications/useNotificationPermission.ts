import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { showPreferenceCenter } from '@/config/consent/consent'
import { useIsSDKEnabled } from '@/config/consent/useIsSDKEnabled'
import {
  PUSH_NOTIFICATION_AUTHORIZATION_STATUS,
  PushNotifications,
} from '@/config/push/PushNotifications'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { useIsInFront } from '@/platform/system/useIsInFront'
import { showDialog } from '@/platform/views/dialog'
import type { AppDispatch } from '@/store/types'
import { registerThisDevice } from './deviceRegistration'

const { authorized, denied } = PUSH_NOTIFICATION_AUTHORIZATION_STATUS

type Permission = keyof typeof PUSH_NOTIFICATION_AUTHORIZATION_STATUS

const askForConsent = () =>
  showDialog({
    title: 'Notifications are off in your privacy settings',
    message: 'To get them on this device, turn on “Notifications” there.',
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Privacy Settings', onPress: showPreferenceCenter },
    ],
  })

/**
 * The system's permission for notifications, which is `undefined` until it is known. It is checked
 * again when the app comes back, since the user may have changed it in the system's settings.
 */
export const useNotificationPermission = (isShown: boolean) => {
  const dispatch = useDispatch<AppDispatch>()
  const [permission, setPermission] = useState<Permission>()
  const hasConsent = useIsSDKEnabled('onesignal')
  const isInFront = useIsInFront()
  const ask = useStillWanted()

  const check = async () => {
    const isWanted = ask()
    const answer = await PushNotifications.checkNotificationStatus()
    if (isWanted()) setPermission(answer)
    await dispatch(registerThisDevice())
  }
  useShown(isShown && isInFront, check, [hasConsent])

  return {
    /** Whether the user has agreed to the push service of this device. */
    hasConsent,
    isAllowed: permission === authorized,
    permission,
    /** Asks for the missing consent or permission. The system asks for its permission only once. */
    request: async () => {
      if (!permission || permission === denied) return
      if (!hasConsent) {
        askForConsent()
        return
      }
      await PushNotifications.tryPromptForPushNotifications()
      await check()
    },
  }
}
