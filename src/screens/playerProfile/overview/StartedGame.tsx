/*
 * Shows a game from kickoff on: the score, the player's points, a projection and, if there are
 * any, groups of figures. One flag, isActive, switches the wording, the projection and the line
 * with the game situation, so these parts agree about the state. The parent card sends games that
 * haven't begun elsewhere, which is why a game that isn't active is labelled FINAL.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { formatPoints } from '@/domain/points/points'
import { getDownAndDistance, isActiveGame } from '@/domain/qor/gameClock'
import type { OverviewProps, ProfiledGame } from '../profileTabProps'
import { ClubDisc } from './ClubDisc'
import { matchupStyles } from './matchupStyles'

interface Props extends Pick<OverviewProps, 'points'> {
  readonly playerStats: OverviewProps['matchupStats']
  readonly qorGame: ProfiledGame
}

/**
 * Drops empty, null and undefined parts before joining, so no bullet is left over: '3rd & 7' and
 * 'FOX 20' give '3rd & 7 • FOX 20', while null and 'FOX 20' give just 'FOX 20'.
 */
const joined = (...parts: readonly (string | null | undefined)[]) =>
  parts.filter(Boolean).join(' • ')

/** The score of a running or finished game, with the player's points and figures. */
export const StartedGame = ({ playerStats, points, qorGame }: Props) => {
  const { awayTeam, homeTeam } = qorGame
  const isActive = isActiveGame(qorGame)
  // The away club stands on the left and the home club on the right; a missing score reads 0. With
  // 12.5 actual, 18 live and 15 projected points, a running game shows 12.50 and 18.00, a finished
  // one 12.50 and 15.00. Titles serve as React keys, so they must be unique among the groups and
  // within each group.
  return (
    <>
      <View style={[matchupStyles.row, styles.score]}>
        <ClubDisc abbr={awayTeam.abbr} />
        <Text style={styles.scoreText}>{awayTeam.score ?? 0}</Text>
        <View style={styles.line} />
        <Text style={matchupStyles.detail}>{isActive ? 'VS' : 'FINAL'}</Text>
        <View style={styles.line} />
        <Text style={styles.scoreText}>{homeTeam.score ?? 0}</Text>
        <ClubDisc abbr={homeTeam.abbr} />
      </View>
      {isActive ? (
        <View style={[matchupStyles.row, styles.ends]}>
          <Text style={matchupStyles.detail}>
            {joined(getDownAndDistance(qorGame), qorGame.yardLine)}
          </Text>
          <Text style={matchupStyles.detail}>{joined(qorGame.gameClock, qorGame.network)}</Text>
        </View>
      ) : null}
      <View style={[matchupStyles.row, styles.ends]}>
        <Text style={matchupStyles.name}>Points Scored</Text>
        <Text style={matchupStyles.points}>{formatPoints(points?.actual)}</Text>
      </View>
      <View style={[matchupStyles.row, styles.ends]}>
        <Text style={[LETTERING.text, !isActive && styles.past]}>
          {isActive ? 'Live Projections' : 'Projected'}
        </Text>
        <Text style={[LETTERING.text, !isActive && styles.past]}>
          {formatPoints(isActive ? points?.liveProjected : points?.projected)}
        </Text>
      </View>
      {playerStats.length ? (
        <View style={[matchupStyles.band, styles.groups]}>
          {playerStats.map(({ stats, title }) => (
            <View key={title}>
              <Text style={styles.groupTitle}>{title.toUpperCase()}</Text>
              <View style={styles.stats}>
                {stats.map(({ stat, title: name }) => (
                  <View key={name} style={[matchupStyles.figure, styles.stat]}>
                    <Text style={matchupStyles.figureTitle}>{name}</Text>
                    <Text style={matchupStyles.figureText}>{stat}</Text>
                  </View>
                ))}
              </View>
            </View>
          ))}
        </View>
      ) : null}
    </>
  )
}

/**
 * Six figures at 15% take 90% of the row, and the remaining 10% must hold five gaps of 4, which
 * works from a width of 200. A seventh would need 105% and wraps.
 */
const styles = StyleSheet.create({
  score: { justifyContent: 'center' },
  scoreText: LETTERING.title,
  line: { backgroundColor: COLORS.SILVER, height: 1, width: 8 },
  ends: { justifyContent: 'space-between' },
  past: { color: COLORS.SCORPION },
  groups: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  groupTitle: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
  stats: { columnGap: 4, flexDirection: 'row', flexWrap: 'wrap' },
  // Leaves room for six figures side by side.
  stat: { minWidth: '15%', paddingVertical: 4 },
})
