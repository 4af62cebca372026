/*
 * Draws one week of the game log: the week's number and opponent in the fixed first column, then
 * the points and figures. All figures pass through statText, which uses the week's matchup to
 * decide what a missing one reads. When the table scrolls sideways, the opponent's name and rank
 * fade out, while the "@" or "vs" and the logo stay.
 */
import { memo } from 'react'
import { Animated, View } from 'react-native'
import { getDifficultyColor } from '@/components/player/difficultyColor'
import { QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Text } from '@/components/text/Text'
import type { StatsTableData } from '@/domain/stats/gameLog'
import type { ColumnWidths } from './columnWidths'
import { Figures } from './Figures'
import { GameLogLine } from './GameLogLine'
import type { TableScroll } from './gameLogScroll'
import { gameLogStyles as styles } from './gameLogStyles'

type Week = StatsTableData['weeklyStats'][number]

interface Props {
  /**
   * Has to be the same object on each render, as does widths, or memo can't skip the weeks that
   * haven't changed.
   */
  readonly scroll: TableScroll
  readonly shaded: boolean
  readonly week: Week
  readonly widths: ColumnWidths
}

type Stat = number | string | undefined

/** A missing figure is 0 if the player played. If not, it is "-", or empty on a bye. */
const statText = (stat: Stat, { byeWeek, gamePlayed }: Week['matchup']) => {
  // Comes first because it hides figures that exist as well: points of 8.00 read as empty here. A
  // bye that counts as played goes on to the next line.
  if (byeWeek && !gamePlayed) return ''
  // With ?? a figure of 0 stays 0 in a week without a game, where || would turn it into "-".
  return String(stat ?? (gamePlayed ? '0' : '-'))
}

/** The player's opponent, points and figures of one week. */
export const WeekLine = memo(({ scroll, shaded, week, widths }: Props) => {
  const textOf = (stat: Stat) => statText(stat, week.matchup)
  return (
    <GameLogLine
      first={
        <>
          <Text style={[styles.figure, styles.week]}>{week.week}</Text>
          <Opponent {...week.matchup} scroll={scroll} />
        </>
      }
      firstRole="rowheader"
      scroll={scroll}
      shaded={shaded}
    >
      <Figures
        figures={week.positionalStats.map(({ list }) => list.map(({ stat }) => textOf(stat)))}
        points={textOf(week.vuzazadPoints)}
        widths={widths}
      />
    </GameLogLine>
  )
})

const Opponent = (game: Week['matchup'] & Pick<Props, 'scroll'>) => {
  const { awayGame, byeWeek, opponentAbbr, rankAgainstPosition: rank, scroll } = game
  // The difficulty colour comes second in the list, so that it wins over the colour in
  // opponentText. The rank may be undefined, and then the text below is just the abbreviation,
  // "OWL" instead of "OWL (#10)".
  const text = [styles.opponentText, getDifficultyColor(rank)]
  return (
    <View style={[styles.opponent, styles.opponentParts]}>
      {byeWeek ? (
        <Text style={[styles.opponentText, styles.bye]}>BYE</Text>
      ) : (
        <>
          <Text style={text}>{awayGame ? '@' : 'vs'}</Text>
          {opponentAbbr ? <QORTeamLogo size={24} teamAbbr={opponentAbbr} /> : null}
          <Animated.View style={{ opacity: scroll.detailFader }}>
            <Text style={text}>{rank ? `${opponentAbbr} (#${rank})` : opponentAbbr}</Text>
          </Animated.View>
        </>
      )}
    </View>
  )
}
