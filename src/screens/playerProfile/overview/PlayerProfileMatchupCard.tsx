/*
 * Chooses how to present the player's week: a notice that there is no game, an upcoming game or a
 * started one. A missing game is settled first, so the code after it can rely on a game id. The
 * title is shared, and the body comes from UpcomingGame or StartedGame depending on isPreGame.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/card/Card'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { isNonPlayingInjuryStatus } from '@/domain/player/injury'
import { isActiveGame, isPreGame } from '@/domain/qor/gameClock'
import { WatchLiveCallToAction } from '@/watch/callToAction/WatchLiveCallToAction'
import type { OverviewProps } from '../profileTabProps'
import { StartedGame } from './StartedGame'
import { UpcomingGame } from './UpcomingGame'
import { weekTitle } from './weekTitle'

interface Props
  extends Pick<OverviewProps, 'points' | 'qorGame' | 'week'>,
    Pick<ComponentProps<typeof StartedGame>, 'playerStats'>,
    Pick<ComponentProps<typeof UpcomingGame>, 'opponentRankings' | 'qorTeamId'> {
  /** Whether the player's club has no game this week. */
  readonly bye: boolean
  readonly injuryStatus: string | null | undefined
  readonly onWatchLive: OverviewProps['onWatchLiveGamesButtonPress']
}

/** The player's game of the week. */
export const PlayerProfileMatchupCard = (card: Props) => {
  const { bye, injuryStatus, onWatchLive, week, ...props } = card
  const { opponentRankings, playerStats, points, qorGame, qorTeamId } = props
  // A bye wins even if a game is present. Without a game id, a player without a club gets the
  // notice too, but for one with a club the game is merely unknown, so nothing is shown: bye false
  // and qorTeamId 'owls' give null.
  if (bye || !qorGame?.qorGameId) return bye || !qorTeamId ? <NoGame bye={bye} /> : null
  // Decides on the link to the live game, which needs a running game and an injury status that
  // doesn't keep the player out. The score shows either way.
  const isPlaying = isActiveGame(qorGame) && !isNonPlayingInjuryStatus(injuryStatus)
  return (
    <Card>
      <View style={styles.card}>
        {isPlaying ? (
          <View style={styles.watch}>
            <WatchLiveCallToAction
              brivioText="Watch on Brivio"
              onPress={onWatchLive}
              qorGameId={qorGame.qorGameId}
              showBrivio
              text="Watch live game"
            />
          </View>
        ) : null}
        <Text accessibilityRole="header" style={styles.title}>
          {weekTitle(week, 'MATCHUP')}
        </Text>
        {isPreGame(qorGame) ? (
          <UpcomingGame {...{ opponentRankings, points, qorGame, qorTeamId }} />
        ) : (
          <StartedGame {...{ playerStats, points, qorGame }} />
        )}
      </View>
    </Card>
  )
}

/**
 * Reached with bye false only for a player without a club, which is why the second text can speak
 * of not being signed.
 */
const NoGame = ({ bye }: Pick<Props, 'bye'>) => (
  <Card>
    <View style={[styles.card, styles.noGame]}>
      <Text accessibilityRole="header" style={styles.title}>
        NO WEEKLY MATCHUP
      </Text>
      <Text style={styles.reason}>
        {bye ? "Player's team is on bye." : 'Player not currently signed to an QOR team'}
      </Text>
    </View>
  </Card>
)

/**
 * The card sets no horizontal padding, so each child brings its own or spans the full width.
 */
const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 16 },
  watch: { paddingHorizontal: 16 },
  noGame: { paddingBottom: 16 },
  title: { ...LETTERING.strongCaption, paddingHorizontal: 16, textAlign: 'center' },
  reason: { ...LETTERING.text, color: COLORS.SCORPION, textAlign: 'center' },
})
