/*
 * Shows the active site message in a banner until the user dismisses it. The message comes from
 * the store, and a dismissal goes back there as an action, after which the selector decides
 * whether anything is left to show.
 */
import { Pressable, StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Analytics } from '@/config/analytics/Analytics'
import { dismissSiteMessage, getDismissedSiteMessages } from '@/config/preferences/actions'
import { useShown } from '@/loading/useShown'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'
import { Banner } from './Banner'
import { HyperText } from './HyperText'
import { getActiveSiteMessage } from './siteMessages'

/**
 * `hasDismissed` is a boolean so that a missing list and an empty one count the same, and a longer
 * list changes no prop. The two actions must be called through the props, since the imported
 * functions alone don't dispatch.
 */
const connector = connect(
  (state: RootState) => ({
    hasDismissed: Boolean(state.userPreferenceState.dismissedSiteMessages?.length),
    message: getActiveSiteMessage(state),
  }),
  { dismissSiteMessage, getDismissedSiteMessages },
)

type Props = ConnectedProps<typeof connector>

/** A message to all users, for example about planned downtime. */
export const BaseSiteMessage = ({ hasDismissed, message, ...actions }: Props) => {
  // Signing out clears the store's list of dismissed messages, but not the device's.
  useShown(!hasDismissed, actions.getDismissedSiteMessages)
  // This return has to stay below `useShown`, because hooks must run on every render, with or
  // without a message.
  if (!message) return null

  // The text itself identifies the message in both calls, so a reworded message is a different
  // one.
  const onDismiss = () => {
    const dismissal = trackingValues.action.siteMessageDismissAction
    Analytics.shared.trackAction({ ...dismissal, linkType: message })
    actions.dismissSiteMessage(message)
  }
  return (
    <Banner>
      <HyperText style={styles.message}>{message}</HyperText>
      <Pressable onPress={onDismiss} role="button" style={styles.dismiss}>
        <Text style={styles.dismissText}>DISMISS</Text>
      </Pressable>
    </Banner>
  )
}

export const SiteMessage = connector(BaseSiteMessage)

const styles = StyleSheet.create({
  message: {
    color: COLORS.WHITE,
    letterSpacing: 0.5,
    lineHeight: 20,
    marginHorizontal: 16,
    marginTop: 16,
  },
  dismiss: { alignSelf: 'flex-end', height: 40, marginTop: 8, paddingHorizontal: 16 },
  dismissText: { ...LETTERING.label, color: COLORS.WHITE, letterSpacing: 1 },
})
