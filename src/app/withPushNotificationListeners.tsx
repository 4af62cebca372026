/*
 * Wraps a component so that one set of push handlers is registered when the app has started, and
 * again each time it returns to the foreground. The handlers are given first and the component
 * second, and the component's own props pass through unchanged.
 */
import { type ComponentType, useEffect } from 'react'
import { PushNotifications } from '@/config/push/PushNotifications'
import { useHasStarted } from '@/loading/useHasStarted'
import type {
  InAppMessageClickHandler,
  InAppMessageHandlers,
} from '@/platform/services/inAppMessages'
import type { OpenedNotification } from '@/platform/services/pushSdk'
import { onForegroundChange } from '@/platform/system/appState'
import { withStaticsOf } from '@/util/staticMembers'

interface Listeners {
  readonly pushOpened: (opened: OpenedNotification) => void
  readonly inAppPushClicked: InAppMessageClickHandler
  readonly lifecycleHandlers: InAppMessageHandlers
}

/** Listens to the push service as soon as the app has started. */
export const withPushNotificationListeners = ({
  inAppPushClicked,
  lifecycleHandlers,
  pushOpened,
}: Listeners) => {
  // Runs repeatedly, with the same three functions each time: they come from the outer call, not
  // from a render, so the effect needn't depend on them.
  const listen = () => {
    PushNotifications.setInAppMessageListener(inAppPushClicked)
    PushNotifications.setInAppMessageLifecycleHandler(lifecycleHandlers)
    PushNotifications.setOpenedListener(pushOpened)
  }
  return <Props extends object>(Root: ComponentType<Props>) => {
    const WithPushNotificationListeners = (props: Props) => {
      const hasStarted = useHasStarted()
      // Does nothing until `hasStarted` turns true, then runs again. React calls the function
      // returned by `onForegroundChange` as cleanup on unmount.
      useEffect(() => {
        if (!hasStarted) return
        listen()
        // Without consent `listen` does nothing. The user may have given it since.
        return onForegroundChange((isInFront) => {
          if (isInFront) listen()
        })
      }, [hasStarted])
      return <Root {...props} />
    }
    return withStaticsOf(Root, WithPushNotificationListeners)
  }
}
