/*
 * Draws the players that a claim moves, the added one above the dropped one. Missing players are
 * filtered out first, and what remains feeds both the rows and the list for the profile carousel,
 * so the two agree in number and order. `tab` picks the tracking and ad values, while the caller
 * decides how a player's name and club are worded.
 */
import { StyleSheet, View } from 'react-native'
import { pressArea, pressAreaButton } from '@/components/button/pressArea'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { playerRowStyles } from '@/components/feedCards/feedCardStyles'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import type { PlayerDetail } from '@/domain/player/selectors'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { trackingValues } from '@/tracking/trackingValues'

const { waiversPending, waiversWaiverReport } = trackingValues.view

/** Data of each tab for analytics, and for the ads in players' stories. */
const TABS = {
  pending: {
    fromAnalytics: waiversPending,
    ofStories: {
      adConfig: { iuSection: 'video/myteam/waivers', title: 'waivers' },
      analytics: { siteSection: 'waiver screen' },
    },
  },
  report: {
    fromAnalytics: waiversWaiverReport,
    ofStories: {
      adConfig: { iuSection: 'myteam/waivers', title: 'waivers' },
      analytics: waiversWaiverReport,
    },
  },
}

/**
 * `label` is the row's key as well as the start of its accessibility label, so it must differ from
 * the one in `DROP`.
 */
const ADD = { glyph: { color: COLORS.JADE, name: ICON_TYPES.VUZAZAD_ADD }, label: 'Add' }
const DROP = { glyph: { color: COLORS.TRINIDAD, name: ICON_TYPES.VUZAZAD_REMOVE }, label: 'Drop' }

interface Props {
  readonly addPlayer: PlayerDetail | undefined
  readonly dropPlayer: PlayerDetail | undefined
  readonly hidePlayerRank: boolean
  /** Shown after the claimed player's name. */
  readonly offer?: string | undefined
  readonly tab: keyof typeof TABS
  readonly textsOf: (player: PlayerDetail) => { readonly club: string; readonly name: string }
}

/** The added and the dropped player of a claim. A tap opens both profiles in a carousel. */
export const ClaimPlayers = ({ addPlayer, dropPlayer, offer = '', tab, ...props }: Props) => {
  // The two halves go separate ways: `fromAnalytics` is sent along when a profile opens, and
  // `ofStories` is spread into the avatar.
  const { fromAnalytics, ofStories } = TABS[tab]
  // Only the added player carries the offer. `flatMap` leaves out a move without a player: if
  // `dropPlayer` is undefined, just the "Add" row remains. It also narrows the type, so `player`
  // is defined in all the code below.
  const moves = [
    { ...ADD, offer, player: addPlayer },
    { ...DROP, offer: '', player: dropPlayer },
  ].flatMap(({ player, ...move }) => (player ? [{ ...move, player }] : []))
  // The fallback for a missing id is the same as in `focusedPlayer`, so the tapped player still
  // matches an entry here.
  const players = moves.map(({ player: { firstName, lastName, playerId } }) => ({
    firstName,
    lastName,
    playerId: playerId ?? '',
  }))
  return (
    <View style={styles.players}>
      {moves.map(({ glyph, label, offer, player }) => {
        // The offer is joined to the name with nothing in between, on screen and in the label, so
        // any separator has to be part of `offer`.
        const { club, name } = props.textsOf(player)
        const focusedPlayer = player.playerId ?? ''
        // Shared by the row and the labelled text area inside it, so both open the carousel on the
        // same player.
        const open = () => openPlayerProfile({ focusedPlayer, fromAnalytics, players })
        return (
          <TouchableDebounce
            {...pressArea}
            activeOpacity={1}
            key={label}
            onPress={open}
            style={playerRowStyles.row}
          >
            <Icon {...glyph} size={24} />
            <PlayerAvatar
              {...ofStories}
              hideRank={props.hidePlayerRank}
              playerId={player.qorGlobalEntityId}
            />
            <View
              {...pressAreaButton(open)}
              accessibilityLabel={`${label} ${name}${offer}, ${club}`}
              style={playerRowStyles.texts}
            >
              <Text numberOfLines={1} style={playerRowStyles.name}>
                {name}
                {offer ? <Text style={playerRowStyles.price}>{offer}</Text> : null}
              </Text>
              <Text style={playerRowStyles.teamAndPosition}>{club}</Text>
            </View>
          </TouchableDebounce>
        )
      })}
    </View>
  )
}

// Fills the width of a row. `flex: 1` would take away its height in a column.
const styles = StyleSheet.create({ players: { flexGrow: 1, flexShrink: 1, gap: 8 } })
