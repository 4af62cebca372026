import { Component } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Analytics } from '@/config/analytics/Analytics'
import { dismissSiteMessage } from '@/config/preferences/actions'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { Banner } from './Banner'
import { HyperText } from './HyperText'
import { getActiveSiteMessage } from './siteMessages'

const connector = connect((state: RootState) => ({ message: getActiveSiteMessage(state) }), {
  dismissSiteMessage,
})

/** The league's word to all users, such as of planned downtime. */
export class BaseSiteMessage extends Component<ConnectedProps<typeof connector>> {
  private readonly onDismiss = (text: string) => () => {
    const dismissal = trackingValues.action.siteMessageDismissAction
    Analytics.shared.trackAction({ ...dismissal, linkType: text })
    this.props.dismissSiteMessage(text)
  }

  override render() {
    const { message } = this.props
    if (!message) return null
    return (
      <Banner>
        <HyperText style={styles.message}>{message}</HyperText>
        <Pressable onPress={this.onDismiss(message)} role="button" style={styles.dismiss}>
          <Text style={styles.dismissText}>DISMISS</Text>
        </Pressable>
      </Banner>
    )
  }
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
  dismissText: {
    color: COLORS.WHITE,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    letterSpacing: 1,
    lineHeight: 24,
  },
})
