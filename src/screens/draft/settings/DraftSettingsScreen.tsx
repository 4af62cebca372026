import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { DraftOfflineBanner } from '../banners/DraftOfflineBanner'
import { draftPageView, useDraftPageView } from '../frame/draftPageView'
import { DraftControls } from './DraftControls'
import { DraftRules } from './DraftRules'
import { ManagerSettings } from './ManagerSettings'

const connector = connect(() => {
  const getPageView = keptView(draftPageView)
  return ({ draftState }: RootState) => ({
    pageView: getPageView(draftState, trackingValues.view.draftSettings),
  })
}, {})

type Props = ConnectedProps<typeof connector> & FocusProps

/** Over the room, which goes on beneath: everything takes effect at once. */
export const BaseDraftSettingsScreen = ({ isFocused, pageView }: Props) => {
  useDraftPageView(isFocused, pageView)
  return (
    <>
      <ScreenContainer column containerStyle={styles.blocks} noPadding safeBottom scroll>
        <DraftControls />
        <ManagerSettings />
        <DraftRules />
      </ScreenContainer>
      <DraftOfflineBanner />
    </>
  )
}

export const DraftSettingsScreen = connector(withNavigationFocus(BaseDraftSettingsScreen))

const styles = StyleSheet.create({ blocks: { gap: 8 } })
