/*
 * Draws the card of a filled roster place: avatar and points on top, then name and position, then
 * a footer with score and clock or the reason why there is no game. A tap on the card reports the
 * player and his side through `onPlayerTap`. The footer and the spoken label take their texts from
 * the same helpers, so both agree. The top part gets its props without those of the running game,
 * which spares it redraws while the clock ticks.
 */
import { type ComponentProps, memo, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { pressArea, pressAreaButton } from '@/components/button/pressArea'
import { spokenName } from '@/components/button/spokenName'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Label } from '@/components/label/Label'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { cardTexts } from '@/components/player/cardTexts'
import type { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { PlayerCardProps } from '@/domain/player/cards'
import { formatPoints } from '@/domain/points/points'
import { getGameClock } from '@/domain/qor/gameClock'
import { useLanguage } from '@/i18n/useLanguage'
import { fitted } from '@/platform/views/fitted'
import { BaseMatchupPlayerCard, playerCardStyles } from './BaseMatchupPlayerCard'
import { getFooterColor } from './matchupCardLook'
import { PlayerHeadline } from './PlayerHeadline'

/**
 * The variant of the card props that has a player, picked by its `empty: false`.
 */
type Card = Extract<PlayerCardProps, { readonly empty: false }>

type Flag =
  | 'bench'
  | 'brivio'
  | 'bye'
  | 'ingame'
  | 'onfield'
  | 'possession'
  | 'postgame'
  | 'pregame'
  | 'reserve'

/**
 * Takes the flags from the card type but makes them optional, so a missing flag counts as false. A
 * flag that is renamed there fails to compile here.
 */
export type FilledPlace = {
  readonly [Name in keyof Pick<Card, Flag>]?: boolean | undefined
} & {
  readonly game?: Card['game'] | undefined
  readonly player: Card['player']
  readonly points: Card['points']
}

type OfAvatar = 'adConfig' | 'analytics' | 'hidePlayerStories'

export type PlayerInMatchupProps = FilledPlace &
  Pick<ComponentProps<typeof PlayerAvatar>, OfAvatar> & {
    readonly dark?: boolean | undefined
    readonly isAway?: boolean | undefined
    readonly onPlayerTap: (tapped: { readonly isAway: boolean; readonly playerId: string }) => void
    /**
     * Sent back on a tap. The avatar uses another id, `player.qorGlobalEntityId`.
     */
    readonly playerId: string
    /** All players of the section, such as the starters. Their stories play one after another. */
    readonly playerIds?: readonly string[] | undefined
    /** Mirrors the layout, for the team on the right. */
    readonly right?: boolean | undefined
  }

/**
 * Before the game and in a bye week the card shows 0, whatever `points.actual` holds. The spoken
 * label uses the same value.
 */
const getShownPoints = ({
  bye,
  points,
  pregame,
}: Pick<FilledPlace, 'bye' | 'points' | 'pregame'>) => (pregame || bye ? 0 : points.actual)

/**
 * Either text can be missing, and `trim` then removes the space that was meant to separate them.
 * Without a game the result is empty.
 */
const getScore = ({ game }: FilledPlace) =>
  `${game?.gameScoreText ?? ''} ${game?.winOrLossText ?? ''}`.trim()

/** Labels for a week without a game. */
const getNoGame = ({ bye, player }: FilledPlace) => [
  ...(bye ? ['Bye'] : []),
  ...(player.qorTeamAbbr ? [] : ['No Game']),
]

/**
 * Builds the spoken text in a fixed order: name and position, injury, points, projection, game.
 * For example: "Al Ames RB 6.00 points 0.00 projected points HBR 24 vs MRB 17 Q3 12:34". Without a
 * game, the labels "Bye" or "No Game" replace score and clock.
 */
const describe = (place: FilledPlace) => {
  const { game, player, points } = place
  const noGame = getNoGame(place)
  return [
    `${player.name} ${player.position}`,
    ...(player.injuryGameStatus ? [player.injuryGameStatus] : []),
    `${formatPoints(getShownPoints(place))} points`,
    `${formatPoints(points.projected)} projected points`,
    ...(noGame.length ? noGame : [getScore(place), getGameClock({ game })]),
  ].join(' ')
}

/** A player in a matchup, with the week's points and game. */
export const PlayerInMatchup = (card: PlayerInMatchupProps) => {
  const { bench, dark, ingame, isAway = false, onPlayerTap, player, playerId, reserve } = card
  // These three are taken out because they change during a game. Passing one of them on to
  // `Headline` would defeat its memo.
  const { brivio, game, possession, ...ofPlayer } = card
  const { narrowWidth } = useContext(LayoutContext).formFactor
  const press = () => onPlayerTap({ isAway, playerId })
  useLanguage()
  // Only a starter whose game is running is raised; players on the bench or in reserve stay flat.
  // The name's `key` creates a new text element when the name changes, so nothing is kept from the
  // previous player's text. An empty short name falls back to the full name.
  return (
    <TouchableDebounce {...pressArea} onPress={press}>
      <BaseMatchupPlayerCard
        {...card}
        raised={Boolean(ingame && !bench && !reserve)}
        unsigned={!player.qorTeamAbbr}
      >
        <Headline {...ofPlayer} />
        <View
          {...pressAreaButton(press)}
          accessibilityLabel={spokenName(player.shortName, describe(card))}
          accessible
          style={[playerCardStyles.nameRow, card.right && styles.mirrored]}
        >
          <Text
            {...(narrowWidth && fitted)}
            key={player.shortName}
            numberOfLines={1}
            style={[styles.name, dark && styles.onDark]}
          >
            {player.shortName || player.name}
          </Text>
          <Text style={[cardTexts.club, dark ? styles.quietOnDark : styles.quiet]}>
            {player.position}
          </Text>
        </View>
        <GameLine {...card} />
      </BaseMatchupPlayerCard>
    </TouchableDebounce>
  )
}

/**
 * Left out of the props of `Headline`, so that the compiler rejects any use of them there.
 */
type OfGame = 'brivio' | 'game' | 'possession'

// Memoised, since the clock of a running game changes more often than the rest.
const Headline = memo((card: Omit<PlayerInMatchupProps, OfGame>) => {
  const { adConfig, analytics, dark, hidePlayerStories, ingame, onfield, player, right } = card
  const { playerIds, points, postgame, pregame } = card
  // The projection is shown before and after the game and for a player without a club. During the
  // game, the label "ON FIELD" or "SIDELINE" tells where the player is.
  return (
    <PlayerHeadline
      adConfig={adConfig}
      analytics={analytics}
      avatarGroupIds={playerIds}
      dark={dark}
      hidePlayerStories={hidePlayerStories}
      playerId={player.qorGlobalEntityId}
      points={getShownPoints(card)}
      right={right}
      teamAbbr={player.qorTeamAbbr}
    >
      {postgame || pregame || !player.qorTeamAbbr ? (
        <Text style={[cardTexts.figure, dark ? styles.quietOnDark : styles.quiet]}>
          {formatPoints(points.projected)}
        </Text>
      ) : null}
      {ingame ? (
        <Label dark={dark} success={onfield}>
          {onfield ? 'ON FIELD' : 'SIDELINE'}
        </Label>
      ) : null}
    </PlayerHeadline>
  )
})

const GameLine = (card: PlayerInMatchupProps) => {
  const { dark, game, right } = card
  const textStyle = [cardTexts.game, dark && styles.quietOnDark]
  const { narrowWidth } = useContext(LayoutContext).formFactor
  // Later entries override earlier ones, so the narrow variant wins over the normal row, and the
  // colour is applied last.
  const row = [
    playerCardStyles.gameRow,
    narrowWidth && playerCardStyles.narrowGameRow,
    { backgroundColor: getFooterColor(card) },
  ]
  const noGame = getNoGame(card)
  // Both reasons can apply at once, and then "BYE" and "NO GAME" stand next to each other. Their
  // texts differ, which makes them usable as keys.
  if (noGame.length) {
    return (
      <View style={[row, styles.noGame]}>
        {noGame.map((reason) => (
          <Text key={reason} style={textStyle}>
            {reason.toUpperCase()}
          </Text>
        ))}
      </View>
    )
  }
  // A long score shrinks to one cut-off line, so that the clock next to it keeps its full width.
  // On the right side the two swap places.
  return (
    <View style={[row, right && styles.mirrored]}>
      <Text numberOfLines={1} style={[textStyle, styles.score]}>
        {getScore(card)}
      </Text>
      <View style={styles.clock}>
        <Possession {...card} />
        <Text style={textStyle}>{getGameClock({ game })}</Text>
      </View>
    </View>
  )
}

/** Label of a player whose club has the ball close to the goal line. */
const BRIVIO = 'BX'

/** Shows that the player's club has the ball. */
const Possession = ({ brivio, dark, possession }: PlayerInMatchupProps) => {
  // Comes first, since the label already implies possession; the ball icon would repeat it.
  if (brivio) {
    return (
      <Label danger small>
        {BRIVIO}
      </Label>
    )
  }
  return possession ? (
    <Icon
      accessibilityLabel="Player in possession"
      color={dark ? COLORS.SILVER : COLORS.OREGON}
      name={ICON_TYPES.DGX_FOOTBALL}
      size={12}
    />
  ) : null
}

/**
 * `flexShrink` on the name lets a long name give way, so that the position behind it stays
 * visible.
 */
const styles = StyleSheet.create({
  mirrored: { flexDirection: 'row-reverse' },
  name: { ...LETTERING.strongText, flexShrink: 1 },
  onDark: { color: COLORS.WHITE },
  // Dark enough for the background of finished games.
  quiet: { color: COLORS.TUNDORA },
  quietOnDark: { color: COLORS.SILVER },
  noGame: { justifyContent: 'center' },
  score: { flexShrink: 1 },
  clock: { alignItems: 'center', flexDirection: 'row', gap: 4 },
})
