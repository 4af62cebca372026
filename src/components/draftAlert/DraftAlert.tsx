/*
 * Puts a banner with a countdown and a button above a screen while the selected league is
 * drafting. The connector reduces the store to a date, present only during the draft, and the
 * league's id; the component adds the feature check. The league's state decides, not the time, so
 * the banner stays when the countdown has reached "Now Drafting".
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Analytics } from '@/config/analytics/Analytics'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_DRAFT_ALLOW_LIVE } from '@/config/features/features'
import { isLeagueDrafting } from '@/domain/league/roles'
import { getLeague } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS } from '@/navigation/screens'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { Button } from '../button/Button'
import { BelowBar } from '../screenContainer/KeyboardFrame'
import { Banner } from '../siteMessage/Banner'
import { Countdown } from './Countdown'

/**
 * The empty second argument keeps `dispatch` out of the props.
 */
const connector = connect(({ leagueState, selectedState }: RootState) => {
  const leagueId = getSelectedLeagueId(selectedState)
  const league = getLeague({ leagueId, leagueState })
  return { draftDate: isLeagueDrafting({ league }) ? league?.draftDateTime : undefined, leagueId }
}, {})

type Props = PropsWithChildren<ConnectedProps<typeof connector>>

/** A banner above `children` that leads to the selected league's draft while its room is open. */
export const BaseDraftAlert = ({ children, draftDate, leagueId }: Props) => {
  // A drafting league without a date shows no banner either, since the countdown needs one.
  const isShown = draftDate && FeatureService.shared.isKeyEnabled(FEATURE_DRAFT_ALLOW_LIVE)
  const enterDraft = () => {
    Analytics.shared.trackAction(trackingValues.action.draftBannerAction)
    debouncedNavigate(NAVIGATORS.DRAFT_CLIENT, { leagueId })
  }
  // The banner's place holds null when it is hidden, so `BelowBar` keeps its position among the
  // children. React then keeps the screen below mounted, with its state, as the banner comes and
  // goes.
  return (
    <>
      {isShown ? (
        <View style={styles.room}>
          <Banner urgent>
            <View style={styles.row}>
              <Countdown draftDate={draftDate} />
              <Button accessibilityLabel="Enter draft" onPress={enterDraft} semigray uppercase>
                Enter Draft
              </Button>
            </View>
          </Banner>
        </View>
      ) : null}
      <BelowBar height={isShown ? HEIGHT : 0}>{children}</BelowBar>
    </>
  )
}

export const DraftAlert = connector(BaseDraftAlert)

/**
 * Shared by the banner's room, its row and `BelowBar`, which must agree on how much space the
 * banner takes.
 */
const HEIGHT = 48

const styles = StyleSheet.create({
  room: { height: HEIGHT },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    width: '100%',
  },
})
