/*
 * Composes the overview tab from top to bottom: the outlook or the week's matchup, then
 * highlights, then news. It holds no state: it derives the bye and the kickoff from the props and
 * hands each card the part it needs.
 */
import { StyleSheet, View } from 'react-native'
import { isPreGame } from '@/domain/qor/gameClock'
import { PlayerClips } from '../filmRoom/PlayerClips'
import type { OverviewProps } from '../profileTabProps'
import { LatestNews } from './LatestNews'
import { OutlookCard } from './OutlookCard'
import { PlayerProfileMatchupCard } from './PlayerProfileMatchupCard'
import { profileTab } from './profileTab'
import { weekTitle } from './weekTitle'

/** The player's game of the week, with videos and news. */
export const Overview = profileTab('overview', (props: OverviewProps) => {
  const { player, qorGame, week } = props
  // Both an id and a status are required, so a game lacking either counts as not started and its
  // highlights stay hidden.
  const hasKickedOff = Boolean(qorGame?.qorGameId && qorGame.gameStatus) && !isPreGame(qorGame)
  // Comparing as strings lets byeWeek '9' match week 9. The check of week comes first because two
  // undefined values would both read 'undefined' and pass for a bye.
  return (
    <>
      <View style={styles.cards}>
        {props.showPreseasonOutlook ? (
          <OutlookCard outlook={player?.outlook} />
        ) : (
          <PlayerProfileMatchupCard
            bye={Boolean(week) && String(player?.byeWeek) === String(week)}
            injuryStatus={player?.injuryGameStatus}
            onWatchLive={props.onWatchLiveGamesButtonPress}
            opponentRankings={props.matchupRanks}
            playerStats={props.matchupStats}
            points={props.points}
            qorGame={qorGame}
            qorTeamId={player?.qorTeamId}
            week={week}
          />
        )}
      </View>
      {props.videos.length && hasKickedOff ? (
        <PlayerClips
          connectionType={props.connectionType}
          defaultClosedCaptionEnabled={props.defaultClosedCaptionEnabled}
          heading={weekTitle(week, 'HIGHLIGHTS')}
          pageAnalytics={props.pageAnalytics}
          playerId={props.playerId}
          tab="overview"
          videos={props.videos}
        />
      ) : null}
      <LatestNews onSocialMediaCardPress={props.onSocialMediaCardPress} player={player} />
    </>
  )
})

const styles = StyleSheet.create({ cards: { gap: 8, padding: 8 } })
