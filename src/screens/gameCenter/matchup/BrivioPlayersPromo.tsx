/*
 * Shows a card that promotes a live channel, with the faces of the user's players who are in the
 * Brivio and a button to watch. The exported component supplies the focus state and the time, the
 * connector turns these and the store into a player list or null, and the base component decides
 * between card, empty place and nothing. Null means that there is nothing to promote, while an
 * empty list still gives a card, with a text saying that nobody is there.
 */
import { useIsFocused } from '@react-navigation/native'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { Analytics } from '@/config/analytics/Analytics'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_WATCH } from '@/config/features/features'
import { getWeekRoster } from '@/domain/roster/weekRosters'
import type { SelectedId } from '@/domain/selected/selectors'
import { useKeptPlace } from '@/loading/lateSections'
import { useMinute } from '@/loading/useMinute'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { BRIVIO_CARD_ID } from '@/watch/cards/cardIds'
import { getLiveBrivioStream } from '@/watch/streams/liveStreams'
import { getBrivioPlayers } from './brivioPlayers'

interface OwnProps {
  readonly id: SelectedId
  /**
   * Passed in as a prop because the end of a stream changes nothing in the store: a new time is
   * what makes the connector look again.
   */
  readonly now: number
}

/**
 * The outer function runs once for each mounted component, so each has its own kept player list
 * and two cards with different ids do not displace each other's.
 */
const connector = connect(() => {
  const getPlayers = keptView(getBrivioPlayers)
  return (state: RootState, { id, now }: OwnProps) => {
    const { liveVideoState, playerState, qorState, teamRosterState } = state
    const { liveStreams = [] } = liveVideoState
    const isOnAir = getLiveBrivioStream({ currentTime: now, liveStreams })
    // Checked before the roster is read, so no players are worked out while the channel is off air
    // or the feature is disabled.
    if (!isOnAir || !FeatureService.shared.isKeyEnabled(FEATURE_WATCH)) return { players: null }
    const roster = getWeekRoster({ ...id, teamRosterState })
    return { players: getPlayers({ ...id, playerState, qorState, roster }) }
  }
}, {})

/**
 * Records the tap, then opens the watch screen with the Brivio card preselected through the
 * route's params.
 */
const watchLive = () => {
  Analytics.shared.trackAction(trackingValues.action.watchBrivioPlayersPromoCTA)
  NavigationService.navigate(NAVIGATORS.WATCH, {
    screen: SCREENS.WATCH.KEY,
    params: { deeplinkSelectedStream: BRIVIO_CARD_ID },
  })
}

/**
 * Indexed by the number of players, capped at `SHOWN`: 0, 1 and 2 pick their own text, and 5 picks
 * the last. Raising `SHOWN` needs more entries here, or the lookup gives undefined.
 */
const TEXTS = [
  'None of your players are in the Brivio',
  'You have a player in the Brivio',
  'You have players in the Brivio',
] as const

const SHOWN = 2

type Props = Pick<ConnectedProps<typeof connector>, 'players'> & FocusProps

/**
 * The hook must run on each render, so it comes before the early return. When the place is kept
 * but the players are null, an empty view as high as the card stands in, so the content below does
 * not move up.
 */
export const BaseBrivioPlayersPromo = ({ isFocused, players }: Props) => {
  const hasPlace = useKeptPlace(isFocused, players !== null)
  if (!hasPlace) return null
  return players ? <Promo players={players} /> : <View style={styles.over} />
}

/**
 * `memo` skips the redraw when only the time or the focus has changed, which works as long as the
 * connector hands over the same `players` object.
 */
const Promo = memo(({ players }: { readonly players: NonNullable<Props['players']> }) => {
  // Zero or negative for up to two players, which hides the counter; five players give "3+".
  const others = players.length - SHOWN
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Image
          accessibilityLabel="QOR+"
          source={require('../../../../assets/images/qor-plus-logo-sm.png')}
          style={styles.logo}
        />
        <View style={styles.button}>
          <Button accessibilityLabel="Watch live" onPress={watchLive} watchLiveBrivio>
            WATCH LIVE
          </Button>
        </View>
      </View>
      <View style={styles.content}>
        <View style={styles.faces}>
          {players.slice(0, SHOWN).map(({ imageUrl, name, playerId }, index) => (
            <View key={playerId} style={[styles.ring, { zIndex: SHOWN - index }]}>
              <Avatar accessibilityLabel={name} source={imageUrl} />
            </View>
          ))}
          {players.length ? null : (
            <View style={styles.ring}>
              <Avatar
                accessibilityLabel="No Players"
                source={require('../../../../assets/images/silhouette.png')}
              />
            </View>
          )}
          {others > 0 ? (
            <View accessibilityLabel="more players" accessible style={[styles.ring, styles.others]}>
              <Text style={LETTERING.caption}>{others}+</Text>
            </View>
          ) : null}
        </View>
        <Text style={[styles.text, !players.length && styles.nobody]}>
          {TEXTS[Math.min(players.length, SHOWN)]}
        </Text>
      </View>
    </View>
  )
})

const ConnectedPromo = connector(BaseBrivioPlayersPromo)

/** Promotes the Brivio channel while it is on air. */
export const BrivioPlayersPromo = ({ id }: Pick<OwnProps, 'id'>) => {
  // Focus is read here once and used twice: it drives the minute clock and goes down to the base
  // component, which needs it to decide on the place.
  const isFocused = useIsFocused()
  return <ConnectedPromo id={id} isFocused={isFocused} now={useMinute(isFocused)} />
}

/**
 * Each face overlaps the one before it by 18, so it adds only 44 - 18 = 26 to the width: two faces
 * take 70, and the counter makes it 96. The falling `zIndex` puts the first face on top and leaves
 * the counter at the bottom.
 */
const RING = 44
const OVERLAP = 18

/**
 * The left padding of `faces` cancels the negative margin of the first ring, which would otherwise
 * stick out to the left. A ring with the content's vertical padding takes 44 + 28 = 72 of the
 * card's height, so a change to either must be carried over to `over`.
 */
const styles = StyleSheet.create({
  // The card's empty place, as high as the card.
  over: { height: 112 },
  card: { borderRadius: 8, marginHorizontal: 8, overflow: 'hidden' },
  head: {
    alignItems: 'center',
    backgroundColor: '#1E1F20',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  logo: { height: 21, width: 36 },
  button: { width: 130 },
  content: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 30,
    paddingVertical: 14,
  },
  faces: { flexDirection: 'row', paddingLeft: OVERLAP },
  ring: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    borderRadius: RING / 2,
    height: RING,
    justifyContent: 'center',
    marginLeft: -OVERLAP,
    width: RING,
  },
  others: { backgroundColor: COLORS.WESTAR },
  text: { ...LETTERING.strongText, color: COLORS.BLACK, flex: 1 },
  nobody: { color: '#737777' },
})
