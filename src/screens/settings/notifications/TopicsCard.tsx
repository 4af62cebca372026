/*
 * Draws a switch for each general notification and sends changes to the push service. A position
 * comes from the choice made here, then from the stored tag, then from the topic's default.
 * Choices live in the card's state and the tags in the store, so a press shows at once without
 * changing the store.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { Analytics } from '@/config/analytics/Analytics'
import { PushNotifications } from '@/config/push/PushNotifications'
import { GLOBAL_NOTIFICATIONS } from '@/domain/notifications'
import { i18nService } from '@/i18n/i18nService'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { SettingsCard } from '../SettingsCard'
import { NotificationRow } from './NotificationRow'
import type { useNotificationPermission } from './useNotificationPermission'

const connector = connect(({ userPreferenceState }: RootState) => ({
  tags: userPreferenceState.pushNotificationTags,
}))

interface Props extends ConnectedProps<typeof connector> {
  readonly permission: ReturnType<typeof useNotificationPermission>
}

const ofScreen = 'appSettingsScreen.pushNotificationSettings'

const track = (isOn: boolean) =>
  Analytics.shared.trackAction({
    ...trackingValues.action.generalNotificationsVuzazadUpdates,
    linkType: isOn ? 'On' : 'Off',
  })

/**
 * Switches for notifications that aren't about a league. The choice is stored on this device, so it
 * also needs the user's consent.
 */
export const BaseTopicsCard = ({ permission, tags }: Props) => {
  // Without consent the rows see `isAllowed` as false even if the system allows notifications, so
  // a press calls `request` and doesn't reach `change`.
  const ofTopics = { ...permission, isAllowed: permission.isAllowed && permission.hasConsent }
  // The push service doesn't confirm changes, so they count at once.
  const [chosen, setChosen] = useState<Readonly<Record<string, boolean>>>({})

  // The spread keeps earlier choices for other topics, which would otherwise fall back to their
  // stored tags.
  const change = (tag: string, isOn: boolean) => {
    track(isOn)
    setChosen({ ...chosen, [tag]: isOn })
    PushNotifications.setNotification({ tag, value: isOn })
  }
  return (
    <SettingsCard title={i18nService.t(`${ofScreen}.generalNotifications`)}>
      {GLOBAL_NOTIFICATIONS.map(({ defaultEnabled, tag }) => {
        const title = i18nService.t(`${ofScreen}.notifications.${tag}`)
        // Undefined if no tags are loaded or this one was never set, and then the default counts.
        // Otherwise only the exact string "true" means on: "false" and "yes" are both off.
        const kept = tags?.[tag]
        return (
          <NotificationRow
            accessibilityLabel={`${title}, notification toggle`}
            key={tag}
            onValueChange={(isOn) => change(tag, isOn)}
            permission={ofTopics}
            title={title}
            value={chosen[tag] ?? (kept === undefined ? defaultEnabled : kept === 'true')}
          />
        )
      })}
    </SettingsCard>
  )
}

export const TopicsCard = connector(BaseTopicsCard)
