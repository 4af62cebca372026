/*
 * Shows the player who is up for sale, or was sold last, and turns presses into offers for him.
 * `createSaleView` supplies the data as props: a few are picked out for display, and the rest
 * travels on as `sale` to the quick raises and the form, which decide with it which buttons are
 * enabled. Both report a full dollar amount through the same `offer` callback, which adds the
 * player's id and dispatches `offerPlayer`. The typed amount lives in the store, so it can be
 * cleared here although the field belongs to `OfferForm`.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { makeMove } from '@/api/draft/moves'
import { Button } from '@/components/button/Button'
import { PlayerInfo } from '@/components/player/PlayerInfo'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { setOfferInputValue } from '@/domain/draft/draftRoomActions'
import { isTablet } from '@/platform/system/device'
import type { AppThunk } from '@/store/types'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { draftView } from '../frame/draftView'
import { openDraftPlayer } from '../frame/openDraftPlayer'
import { OfferForm } from './OfferForm'
import { canRaise, QUICK_RAISES, type Sale } from './offers'
import { createSaleView } from './saleView'
import { ToolbarShadow } from './ToolbarShadow'

/** Makes an offer. If that isn't possible, the typed amount stays in the field. */
const offerPlayer =
  (offer: { readonly amount: number; readonly playerId: string }): AppThunk =>
  (dispatch) => {
    // `makeMove` has to run first: its result tells whether the typed amount may be cleared.
    if (dispatch(makeMove({ kind: 'offer', ...offer }))) dispatch(setOfferInputValue(''))
  }

/**
 * `draftView` gets the factory itself, not a finished selector.
 */
const connector = connect(draftView(createSaleView), { offerPlayer })

interface OwnProps {
  readonly analytics: Partial<ViewTrackingData>
}

/** The nominated player or the last sold one, with buttons for offers. */
export const BaseNominatedPlayer = ({
  analytics,
  averageSalary,
  offerPlayer,
  player,
  salary,
  typed,
  ...sale
}: ConnectedProps<typeof connector> & OwnProps) => {
  // True before the first nomination, and while the player's data isn't in the store. Everything
  // below relies on an id.
  if (!player?.playerId) return null
  const { playerId } = player
  // Binds the offer to the player on display, so the buttons only have to know amounts.
  const offer = (amount: number) => offerPlayer({ amount, playerId })
  const openPlayer = () =>
    openDraftPlayer({
      focusedPlayer: playerId,
      fromAnalytics: analytics,
      players: [player],
    })
  // A defined `salary` marks a finished sale, so even 0 would read "Sold For: $0". An average of 0
  // or none at all gets no line.
  return (
    <View style={styles.panel}>
      <View style={styles.player}>
        <View style={styles.info}>
          <PlayerInfo
            analytics={analytics}
            firstName={player.firstName}
            hidePlayerRank
            hidePlayerStories
            lastName={player.lastName}
            onPress={openPlayer}
            position={player.position}
            qorGlobalEntityId={player.qorGlobalEntityId}
            qorTeamAbbr={player.qorTeamAbbr}
          />
        </View>
        <View style={styles.offer}>
          <Text style={styles.offerText}>
            {salary === undefined ? 'Current Offer: ' : 'Sold For: '}
            <Text style={styles.amount}>{`$${salary ?? sale.currentOffer}`}</Text>
          </Text>
          {averageSalary ? (
            <Text style={styles.average}>{`Average Salary: $${averageSalary}`}</Text>
          ) : null}
        </View>
      </View>
      {isTablet() ? <QuickOffers onOffer={offer} sale={sale} /> : null}
      <OfferForm onOffer={offer} sale={sale} typed={typed} />
      <ToolbarShadow height={2} />
    </View>
  )
}

export const NominatedPlayer = connector(BaseNominatedPlayer)

interface OffersProps {
  /**
   * Takes the whole offer, not the raise.
   */
  readonly onOffer: (amount: number) => void
  readonly sale: Sale
}

/**
 * For an offer of 12 the buttons stand for 17, 22 and 32 dollars. With a limit of 20 only the
 * first is enabled.
 */
const QuickOffers = ({ onOffer, sale }: OffersProps) => (
  <View style={styles.raises}>
    {QUICK_RAISES.map((raise) => (
      <View key={raise} style={styles.raise}>
        <Button
          accessibilityLabel={`offer ${raise} dollars`}
          disabled={!canRaise(sale, raise)}
          onPress={() => onOffer(sale.currentOffer + raise)}
          text
        >
          {`+ $${raise}`}
        </Button>
      </View>
    ))}
  </View>
)

/**
 * In one row, player, raises and form need 320 + 256 + 320, plus two gaps of 8 and 32 of padding:
 * 944 in all. The shadow is positioned absolutely and takes no place in the row.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    // Wraps on phones. On a wide tablet, everything fits into one row.
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    zIndex: 1,
  },
  player: { alignItems: 'center', flexBasis: 320, flexDirection: 'row', flexGrow: 1, gap: 8 },
  info: { flex: 1 },
  offer: { alignItems: 'flex-end' },
  offerText: { ...LETTERING.caption, color: COLORS.SCORPION },
  amount: { ...LETTERING.heading, color: COLORS.BLACK },
  average: { ...LETTERING.caption, color: COLORS.SCORPION },
  raises: { flexDirection: 'row', gap: 8 },
  raise: { width: 80 },
})
