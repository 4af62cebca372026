/*
 * Draws one place of a player ranking as a card with a header and a footer. `TopPlayerCard` looks
 * at `empty` and picks either `EmptyRank`, a flat grey card with just the rank and a disc, or
 * `RankedPlayer`, with avatar, name, team and the points or adds. Both build on
 * `BaseTopPlayerCard` and `Rank`, so the two kinds line up in a row. If there is an `onPress`, the
 * ranked card is wrapped in a touchable and its texts become a labelled button; otherwise it is
 * plain content.
 */
import type { ComponentProps, PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { fitted } from '@/platform/views/fitted'
import { pressArea, pressAreaButton } from '../button/pressArea'
import { spokenName } from '../button/spokenName'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Card, type CardProps } from '../card/Card'
import { CardItem } from '../card/CardItem'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Points } from '../points/Points'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { LETTERING } from '../theme/lettering'
import { rgba } from '../theme/rgba'
import { PlayerAvatar } from './PlayerAvatar'
import { QORTeamLogo } from './QORTeamLogo'

interface FrameProps extends CardProps {
  /** For a rank without a player. */
  readonly empty?: boolean | undefined
}

/**
 * Background and `raised` come after the spread, so they depend on `empty` alone and a caller
 * can't override them.
 */
export const BaseTopPlayerCard = ({ empty = false, ...card }: PropsWithChildren<FrameProps>) => (
  <Card
    {...card}
    backgroundColor={empty ? rgba(COLORS.BLACK, 0.04) : COLORS.WHITE}
    raised={!empty}
  />
)

interface Placeholder {
  /**
   * The literal `true` lets TypeScript tell the two kinds of props apart: once `empty` is checked,
   * `player` and `teamName` are known to exist.
   */
  readonly empty: true
  readonly rank: number
}

interface TopPlayer extends Pick<ComponentProps<typeof PlayerAvatar>, 'adConfig' | 'analytics'> {
  readonly empty?: false | undefined
  readonly rank: number
  /**
   * Both names are needed: the short one is drawn on the card, the full one is part of the spoken
   * label.
   */
  readonly player: {
    readonly name: string
    readonly shortName: string
    readonly qorGlobalEntityId: string
    readonly teamAbbr?: string | undefined
  }
  /** The player's team in the league, "Waivers" or "Free Agent". */
  readonly teamName: string
  /**
   * Undefined leaves the points out of the footer, whereas 0 still draws `Points`.
   */
  readonly points?: number | string | undefined
  /** How often the player was added, such as "12,480". */
  readonly transactionNumAdds?: string | undefined
  /** All players of the row. Their stories play one after another. */
  readonly playerIds?: readonly string[] | undefined
  /**
   * Without it, the card has neither a touchable nor a button label.
   */
  readonly onPress?: (() => void) | undefined
}

/** A player in a ranking, with the points or adds. */
export const TopPlayerCard = (props: Placeholder | TopPlayer) =>
  props.empty ? <EmptyRank rank={props.rank} /> : <RankedPlayer {...props} />

/**
 * Uses the same header and footer items as a ranked card, with a plain disc where the avatar would
 * be.
 */
const EmptyRank = ({ rank }: Pick<Placeholder, 'rank'>) => (
  <BaseTopPlayerCard empty>
    <CardItem backgroundColor={COLORS.TRANSPARENT} header>
      <Rank empty rank={rank} />
      <View style={styles.disc} />
    </CardItem>
    <CardItem backgroundColor={FOOTER_COLOR} footer>
      <View style={styles.emptyFooter} />
    </CardItem>
  </BaseTopPlayerCard>
)

/**
 * The circle is positioned absolutely in the corner, so it takes no room from the avatar or disc
 * beside it.
 */
const Rank = ({ empty = false, rank }: { readonly empty?: boolean; readonly rank: number }) => (
  <View style={styles.rank}>
    <Text style={[styles.rankText, empty && styles.emptyRankText]}>{rank}</Text>
  </View>
)

/**
 * The text spoken for the button. Missing pieces stay in the list as empty strings, so the label
 * can contain double or trailing spaces: 12.5 points and no adds give "Ann Archer Gulls  12.5
 * points scored". The number 0 counts as missing, but the string "0" doesn't and would be spoken.
 */
const labelOf = ({ player, points, teamName, transactionNumAdds }: TopPlayer) =>
  [
    player.name,
    teamName,
    transactionNumAdds ? `Added by vuzazad players ${transactionNumAdds} times` : '',
    points ? `${points} points scored` : '',
  ].join(' ')

const RankedPlayer = (props: TopPlayer) => {
  const { onPress, player, points, rank, teamName, transactionNumAdds } = props
  // Built before the check of `onPress`, so that the card looks the same with and without the
  // touchable around it.
  const card = (
    <BaseTopPlayerCard>
      <CardItem backgroundColor={COLORS.TRANSPARENT} header>
        <Rank rank={rank} />
        <View style={styles.avatar}>
          <PlayerAvatar
            adConfig={props.adConfig}
            analytics={props.analytics}
            avatarGroupIds={props.playerIds}
            playerId={player.qorGlobalEntityId}
            size={52}
          />
        </View>
        <View
          {...(onPress && {
            ...pressAreaButton(onPress),
            accessibilityLabel: spokenName(player.shortName, labelOf(props)),
          })}
        >
          <View style={styles.row}>
            <Text {...fitted} key={player.shortName} numberOfLines={1} style={styles.name}>
              {player.shortName}
            </Text>
            <QORTeamLogo rounded size={16} teamAbbr={player.teamAbbr ?? ''} />
          </View>
          <View style={styles.row}>
            <Availability teamName={teamName} />
            <Text numberOfLines={1} style={styles.team}>
              {teamName}
            </Text>
          </View>
        </View>
      </CardItem>
      <CardItem backgroundColor={FOOTER_COLOR} footer padding={0}>
        <View style={styles.footer}>
          {/* 0 points are shown as a dash, since an empty footer would look unfinished. */}
          {points === undefined ? null : <Points value={Number(points)} />}
          {transactionNumAdds ? <Text style={styles.adds}>{transactionNumAdds}</Text> : null}
        </View>
      </CardItem>
    </BaseTopPlayerCard>
  )
  if (!onPress) return card
  return (
    <TouchableDebounce {...pressArea} onPress={onPress}>
      {card}
    </TouchableDebounce>
  )
}

/**
 * The keys must match `teamName` exactly, including upper and lower case. Any other name is taken
 * for a team in the league and gets no badge.
 */
const AVAILABLE: Readonly<Record<string, { readonly color: string; readonly testID: string }>> = {
  'Free Agent': { color: COLORS.JADE, testID: 'freeAgent' },
  Waivers: { color: COLORS.MANGO_TANGO, testID: 'waivers' },
}

/** Marks a player whom the user can add or claim. */
const Availability = ({ teamName }: Pick<TopPlayer, 'teamName'>) => {
  // `teamName` can be any text, so only the table's own keys may count. A plain lookup of a team
  // called "toString" would find the method inherited from `Object` and draw a badge without a
  // colour.
  const badge = Object.hasOwn(AVAILABLE, teamName) && AVAILABLE[teamName]
  if (!badge) return null
  return (
    <View style={[styles.badge, { backgroundColor: badge.color }]} testID={badge.testID}>
      <Icon color={COLORS.WHITE} name={ICON_TYPES.VUZAZAD_ADD} size={12} />
    </View>
  )
}

/**
 * Like `styles`, this is declared below the components that use it. That works because they read
 * it only when rendering, after the whole module has run; code at the top level above this line
 * couldn't use it.
 */
const FOOTER_COLOR = rgba(COLORS.BLACK, 0.03)

/**
 * The circles have a radius of half their size: 10 for the rank's 20, and 24 for the disc's 48.
 * Change both numbers together.
 */
const styles = StyleSheet.create({
  rank: {
    alignItems: 'center',
    backgroundColor: rgba(COLORS.BLACK, 0.03),
    borderRadius: 10,
    height: 20,
    justifyContent: 'center',
    left: 4,
    position: 'absolute',
    top: 4,
    width: 20,
  },
  rankText: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.EXO2_BOLD_ITALIC,
    fontSize: 12,
    lineHeight: 16,
  },
  // Darker than the other ranks, to be readable on the screen's background.
  emptyRankText: { color: COLORS.MINE_SHAFT },
  disc: {
    alignSelf: 'center',
    backgroundColor: rgba(COLORS.BLACK, 0.16),
    borderRadius: 24,
    height: 48,
    marginBottom: 40,
    // Makes the card as high as the others.
    marginTop: 4,
    width: 48,
  },
  emptyFooter: { height: 16 },
  avatar: { alignItems: 'center' },
  row: { alignItems: 'center', flexDirection: 'row', gap: 4, justifyContent: 'center' },
  name: { ...LETTERING.strongLead, flexShrink: 1 },
  team: {
    ...LETTERING.strongCaption,
    color: COLORS.SCORPION,
    flexShrink: 1,
    textAlign: 'center',
  },
  badge: { borderRadius: 2 },
  footer: { alignItems: 'center', height: 32, justifyContent: 'center' },
  adds: LETTERING.strongCaption,
})
