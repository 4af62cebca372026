/*
 * Shows one game as a card: a header with the game's state and a row for each club, the away club
 * first. Before the game the rows show records, from then on scores; the same choice feeds the
 * accessibility label, so what is read aloud matches what is seen. `getGameHeader` supplies the
 * state's text, while `pregame` and `postgame` decide the figures and, with `dark`, the colours.
 */
import { StyleSheet, View } from 'react-native'
import { Card, type CardProps } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import type { ScheduleGame } from '@/domain/qor/displaySchedule'
import { useLanguage } from '@/i18n/useLanguage'
import { getGameHeader, isAtHalf } from './gameHeader'

interface Props extends ScheduleGame, Pick<CardProps, 'onPress' | 'selected'> {
  readonly dark?: boolean | undefined
}

type Team = ScheduleGame['awayTeam']

/**
 * On a light card the tint is the same in all phases. On a dark card a game in play gets a
 * transparent header, so the card's own colour shows through, and other games a darker one.
 */
const headerColor = ({ dark, postgame, pregame }: Props) => {
  if (!dark) return rgba(COLORS.BLACK, 0.03)
  return pregame || postgame ? rgba(COLORS.BLACK, 0.39) : COLORS.TRANSPARENT
}

const figureOfTeam = ({ record, score }: Team, pregame: boolean) => (pregame ? record : score)

/** A game of the real league, with the clubs' scores or records. */
export const GameCard = (game: Props) => {
  const { awayTeam, dark = false, homeTeam, onPress, postgame, pregame, selected } = game
  useLanguage()
  const header = getGameHeader(game)
  // Halftime counts as in play here, which is why the possession mark also checks `isAtHalf`.
  const isInPlay = !pregame && !postgame
  // The order sets both the rows and the label. Each team is paired with its opponent so that its
  // row can tell whether it lost: at 17 to 24 after the game the first row is dimmed, at a tie
  // neither is.
  const sides = [
    { other: homeTeam, team: awayTeam },
    { other: awayTeam, team: homeTeam },
  ]
  const [away, home] = sides.map(
    ({ team }) => `${team.teamAbbr ?? ''} ${figureOfTeam(team, pregame)}`,
  )
  // On a dark card the footer uses this colour too, so header and rows look alike.
  const backgroundColor = headerColor(game)
  return (
    <Card
      accessibilityLabel={`${away} at ${home}, ${header}`}
      backgroundColor={dark ? COLORS.MINE_SHAFT : COLORS.WHITE}
      onPress={onPress}
      raised={!dark}
      selected={selected}
    >
      <CardItem backgroundColor={backgroundColor} header>
        <View style={styles.header}>
          <Text numberOfLines={1} style={[styles.state, dark && styles.quietOnDark]}>
            {header}
          </Text>
        </View>
      </CardItem>
      <CardItem backgroundColor={dark ? backgroundColor : COLORS.WHITE} footer>
        {sides.map(({ other, team }) => (
          <TeamRow
            dark={dark}
            hasBall={isInPlay && !isAtHalf(game) && Boolean(team.possession)}
            hasLost={postgame && team.score < other.score}
            key={team.teamAbbr}
            teamAbbr={team.teamAbbr ?? ''}
            value={figureOfTeam(team, pregame)}
          />
        ))}
      </CardItem>
    </Card>
  )
}

interface RowProps {
  readonly dark: boolean
  readonly hasBall: boolean
  readonly hasLost: boolean
  readonly teamAbbr: string
  readonly value: number | string
}

const TeamRow = ({ dark, hasBall, hasLost, teamAbbr, value }: RowProps) => {
  // Later styles win, so the order matters: `lost` must follow `onDark` to dim the text, and
  // `quietOnDark` must follow `lost` to replace its colour on a dark card.
  const text = [
    styles.team,
    dark && styles.onDark,
    hasLost && [styles.lost, dark && styles.quietOnDark],
  ]
  return (
    <View style={styles.row}>
      <QORTeamLogo imageSize={24} size={28} teamAbbr={teamAbbr} />
      <Text style={text}>{teamAbbr.toUpperCase()}</Text>
      {hasBall ? <View style={[styles.ball, dark && styles.ballOnDark]} testID="hasBall" /> : null}
      <Text style={[text, styles.value]}>{value}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  // With the padding of `CardItem`, the height is 32.
  header: { justifyContent: 'center', minHeight: 16 },
  state: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    fontSize: 10,
    letterSpacing: 0.3,
    lineHeight: 12,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  team: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 12, lineHeight: 28 },
  value: { flex: 1, textAlign: 'right' },
  lost: { color: COLORS.SCORPION, fontFamily: FONTS.TITILLIUM_WEB_REGULAR },
  onDark: { color: COLORS.WHITE },
  quietOnDark: { color: COLORS.SILVER },
  ball: { backgroundColor: COLORS.MINE_SHAFT, borderRadius: 2, height: 4, width: 4 },
  ballOnDark: { backgroundColor: COLORS.WHITE },
})
