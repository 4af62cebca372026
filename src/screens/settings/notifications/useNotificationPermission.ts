import { useState } from 'react'
import { useStore } from 'react-redux'
import { registerDevice } from '@/auth/pushRegistration'
import {
  PUSH_NOTIFICATION_AUTHORIZATION_STATUS,
  PushNotifications,
} from '@/config/push/PushNotifications'
import { useShown } from '@/navigation/useShown'
import { useStillWanted } from '@/navigation/useStillWanted'
import { useIsInFront } from '@/platform/system/useIsInFront'
import type { RootState } from '@/store/types'

const { authorized, notDetermined } = PUSH_NOTIFICATION_AUTHORIZATION_STATUS

type Permission = keyof typeof PUSH_NOTIFICATION_AUTHORIZATION_STATUS

/**
 * Whether the system lets the app notify; none until it has answered. It is asked anew whenever the
 * app comes back, since the user may have been in the system's settings.
 */
export const useNotificationPermission = (isShown: boolean) => {
  const { getState } = useStore<RootState>()
  const [permission, setPermission] = useState<Permission>()
  const isInFront = useIsInFront()
  const ask = useStillWanted()

  const check = async () => {
    const isWanted = ask()
    const answer = await PushNotifications.checkNotificationStatus()
    if (isWanted()) setPermission(answer)
    // The league is offered the device again at the next start.
    await registerDevice(getState().userState.vuzazad).catch(() => undefined)
  }
  useShown(isShown && isInFront, check)

  return {
    isAllowed: permission === authorized,
    permission,
    /** Puts the system's question, if the user hasn't answered it yet. */
    request: async () => {
      if (permission !== notDetermined) return
      await PushNotifications.tryPromptForPushNotifications()
      await check()
    },
  }
}
