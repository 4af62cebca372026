/*
 * Presents a game that hasn't begun from the player's side: it works out which club is the
 * opponent, then shows that club with kickoff, network and projected points. Below comes one
 * column for each ranking, coloured by difficulty; without rankings the band is left out.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { READABLE } from '@/components/theme/readable'
import { formatPoints } from '@/domain/points/points'
import { getGameClock } from '@/domain/qor/gameClock'
import type { OverviewProps, ProfiledGame } from '../profileTabProps'
import { ClubDisc } from './ClubDisc'
import { matchupStyles } from './matchupStyles'

interface Props extends Pick<OverviewProps, 'points'> {
  readonly opponentRankings: OverviewProps['matchupRanks']
  readonly qorGame: ProfiledGame
  readonly qorTeamId: string | null | undefined
}

/**
 * The keys are the values of matchupDifficulty, so a new difficulty needs an entry here.
 */
const DIFFICULTY_COLORS = {
  difficult: READABLE.TRINIDAD,
  favorable: READABLE.JADE,
  neutral: COLORS.MINE_SHAFT,
} as const

/** The opponent and kickoff, the player's projected points, and how strong the opponent is. */
export const UpcomingGame = ({ opponentRankings, points, qorGame, qorTeamId }: Props) => {
  // The id must be present, or two missing ids would be equal and count as a home game. For
  // 'foxes' against the home club 'owls' this is false, so the opponent is the home club and the
  // line reads "@ Oakfield Owls".
  const isHome = Boolean(qorTeamId) && qorGame.homeTeam.qorTeamId === qorTeamId
  const opponent = isHome ? qorGame.awayTeam : qorGame.homeTeam
  // An empty kickoff or network is filtered out below, so no lone bullet remains.
  const kickoff = getGameClock({ game: qorGame, withLongDateFormat: true })
  return (
    <>
      <View style={matchupStyles.row}>
        <ClubDisc abbr={opponent.abbr} />
        <View style={matchupStyles.rest}>
          <Text style={matchupStyles.name}>
            {`${isHome ? 'vs' : '@'} ${opponent.fullName ?? ''}`}
          </Text>
          <Text style={matchupStyles.detail}>
            {[kickoff, qorGame.network].filter(Boolean).join(' • ')}
          </Text>
        </View>
        <View>
          <Text style={matchupStyles.points}>{formatPoints(points?.projected)}</Text>
          <Text style={matchupStyles.detail}>Proj. Pts</Text>
        </View>
      </View>
      {opponentRankings.length ? (
        <View style={[matchupStyles.band, styles.rankings]}>
          {opponentRankings.map(({ matchupDifficulty, stat, title }) => (
            <View key={title} style={[matchupStyles.figure, matchupStyles.rest]}>
              <Text style={matchupStyles.figureTitle}>{title}</Text>
              <Text
                style={[matchupStyles.figureText, { color: DIFFICULTY_COLORS[matchupDifficulty] }]}
              >
                {stat}
              </Text>
            </View>
          ))}
        </View>
      ) : null}
    </>
  )
}

/**
 * The columns stand side by side in a band of fixed height, so a title and its figure have to fit
 * into 56.
 */
const styles = StyleSheet.create({ rankings: { flexDirection: 'row', height: 56 } })
