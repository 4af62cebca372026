/*
 * Shows a one-for-one trade suggestion with the player and value for each side. Both players are
 * looked up by `PlayerDatapoint` from the ids in the trade. The card keeps no state: analyzing and
 * seeing all trades lead to other screens, while hiding is reported to the parent. The branded
 * form adds a logo band on top and a second button below.
 */
import { Image, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { shadow } from '@/components/theme/shadow'
import { Analytics } from '@/config/analytics/Analytics'
import type { SuggestedTrade } from '@/domain/trade/tradeReplies'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { fingertip } from '@/platform/views/fingertip'
import { PlayerDatapoint } from './PlayerDatapoint'

/**
 * Without a position the title is empty, but its minimum height still keeps the players clear of
 * the hide button.
 */
interface Props {
  /** Adds the Velora logo, and a button that opens all suggested trades. */
  readonly branded?: boolean
  /**
   * Gets the trade's id. The card stays visible until the parent stops rendering it.
   */
  readonly onHide: (tradeId: string) => void
  /** Position of the player that the user would get. */
  readonly position?: string | null | undefined
  /**
   * `theirPlayerId` is the player whom the user receives, and `ourPlayerId` the one given away.
   * Both are matched against `qorGlobalEntityId`, so the player ids used by the trade builder
   * don't fit here.
   */
  readonly trade: SuggestedTrade
}

const ANALYZE = {
  linkModule: 'Analyze Players Access Point',
  linkName: 'Analyze',
  linkType: 'button',
}

/**
 * Records the tap before navigating. The analyzer gets just the id, not the trade itself.
 */
const analyze = (tradeId: string) => {
  Analytics.shared.trackAction(ANALYZE)
  debouncedNavigate(SCREENS.TRADE_ANALYZER.KEY, { tradeId })
}

const seeTrades = () => debouncedNavigate(SCREENS.TRADE_MACHINE.KEY)

/** A suggested trade of one player for another. */
export const SuggestedTradeCard = ({ branded = false, onHide, position, trade }: Props) => (
  <View style={styles.card}>
    {branded ? (
      <View style={styles.band}>
        <Image
          accessibilityLabel="Velora"
          resizeMode="contain"
          source={require('../../../../assets/images/velora-logo--reverse.png')}
          style={styles.logo}
        />
      </View>
    ) : null}
    <View style={styles.body}>
      <Text accessibilityRole="header" style={styles.title}>
        {position ? `Improve ${position}` : ''}
      </Text>
      <View style={styles.players}>
        <View style={styles.player}>
          <Text style={styles.caption}>You receive</Text>
          <PlayerDatapoint playerId={trade.theirPlayerId} value={trade.theirTradeValue} />
        </View>
        <View style={styles.player}>
          <Text style={styles.caption}>They receive</Text>
          <PlayerDatapoint playerId={trade.ourPlayerId} value={trade.ourTradeValue} />
        </View>
      </View>
      <View style={[styles.buttons, branded && styles.apart]}>
        <Button accessibilityLabel="Analyze this trade" cta onPress={() => analyze(trade.tradeId)}>
          Analyze this trade
        </Button>
        {branded ? (
          <View style={styles.seeTrades}>
            <Button accessibilityLabel="See Trades" onPress={seeTrades} semigray small>
              See Trades
            </Button>
          </View>
        ) : null}
      </View>
      <TouchableDebounce
        {...fingertip(styles.hide)}
        accessibilityLabel="Hide this trade"
        accessibilityRole="button"
        onPress={() => onHide(trade.tradeId)}
        style={styles.hide}
      >
        <Icon name={ICON_TYPES.CLOSE} size={16} />
      </TouchableDebounce>
    </View>
  </View>
)

/**
 * Several sizes depend on each other. The hide button covers 16 to 48 points from the right edge,
 * and the title's text ends at 48 as well (16 from the body, 32 of its own); the same space on the
 * left keeps it centred. The band repeats the card's radius of 8, since the card doesn't clip its
 * corners. Two player columns want 316 points with their margins, so in a body with 272 points
 * inside each shrinks from 140 to 118. `apart` matters once there are two buttons to push to the
 * edges.
 */
const styles = StyleSheet.create({
  card: {
    ...shadow({ offset: { height: 2, width: 0 }, opacity: 0.09, radius: 6 }),
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    margin: 8,
  },
  band: {
    alignItems: 'center',
    backgroundColor: COLORS.MIDNIGHT,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    padding: 10,
  },
  logo: { height: 13, width: 102 },
  body: { padding: 16 },
  title: {
    ...LETTERING.heading,
    color: COLORS.BLACK,
    minHeight: 32,
    paddingHorizontal: 32,
    textAlign: 'center',
  },
  players: { flexDirection: 'row', justifyContent: 'center' },
  // The columns get narrower on a small phone.
  player: { flexShrink: 1, marginHorizontal: 9, width: 140 },
  caption: { ...LETTERING.caption, color: COLORS.BLACK, paddingBottom: 8, textAlign: 'center' },
  buttons: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    justifyContent: 'center',
    paddingTop: 16,
  },
  apart: { justifyContent: 'space-between' },
  seeTrades: { width: 135 },
  hide: {
    alignItems: 'center',
    backgroundColor: rgba(COLORS.BLACK, 0.04),
    borderRadius: 16,
    height: 32,
    justifyContent: 'center',
    position: 'absolute',
    right: 16,
    top: 16,
    width: 32,
  },
})
