import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { showPreferenceCenter } from '@/config/consent/consent'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import {
  PUSH_NOTIFICATION_AUTHORIZATION_STATUS,
  PushNotifications,
} from '@/config/push/PushNotifications'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { useIsInFront } from '@/platform/system/useIsInFront'
import type { AppDispatch } from '@/store/types'
import { registerThisDevice } from './deviceRegistration'

const { authorized, notDetermined } = PUSH_NOTIFICATION_AUTHORIZATION_STATUS

type Permission = keyof typeof PUSH_NOTIFICATION_AUTHORIZATION_STATUS

/** Whether the user has agreed to the push service. If not, this shows the consent choices. */
export const hasPushConsent = () => {
  if (isSDKEnabled('onesignal')) return true
  showPreferenceCenter()
  return false
}

/**
 * The system's permission for notifications; `undefined` until it is known. It is checked again
 * when the app comes back, since the user may have changed it in the system's settings.
 */
export const useNotificationPermission = (isShown: boolean) => {
  const dispatch = useDispatch<AppDispatch>()
  const [permission, setPermission] = useState<Permission>()
  const isInFront = useIsInFront()
  const ask = useStillWanted()

  const check = async () => {
    const isWanted = ask()
    const answer = await PushNotifications.checkNotificationStatus()
    if (isWanted()) setPermission(answer)
    await dispatch(registerThisDevice())
  }
  useShown(isShown && isInFront, check)

  return {
    isAllowed: permission === authorized,
    permission,
    /** Shows the system's question, if the user hasn't answered it yet. */
    request: async () => {
      if (permission !== notDetermined || !hasPushConsent()) return
      await PushNotifications.tryPromptForPushNotifications()
      await check()
    },
  }
}
