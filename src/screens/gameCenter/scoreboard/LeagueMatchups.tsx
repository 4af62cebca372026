/*
 * Lists a league's matchups as cards under the league's name, with an ad once there are enough of
 * them. The first card is drawn directly and the others, along with the ad, inside
 * `BelowFirstView`. A press on a card opens its matchup.
 */
import { Fragment, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { BelowFirstView } from '@/components/screenContainer/BelowFirstView'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { isTablet } from '@/platform/system/device'
import { ScoreboardCard } from '../cards/ScoreboardCard'
import type { ScoreboardMatchupEntry, ScoreboardView } from './scoreboardView'

type Props = Pick<ScoreboardView, 'adConfig' | 'currentWeek' | 'id' | 'leagueName' | 'matchups'>

/**
 * The ad follows this many matchups; a league with fewer gets none.
 */
const MATCHUPS_ABOVE_AD = isTablet() ? 2 : 3

/** Number of matchups that are visible on a phone at first. */
const FIRST_MATCHUPS = 1

export const LeagueMatchups = memo((props: Props) => {
  const { adConfig, currentWeek, id, leagueName, matchups } = props
  const { categoryId, title } = adConfig
  const ad = { adUnitId: '/scoreboard', customTargeting: { categoryId, title } }
  if (!matchups.length) return null
  // An entry without a matchup id is keyed by its place.
  const cards = matchups.map((entry, index) => (
    <Fragment key={entry.matchupId || index}>
      <Matchup currentWeek={currentWeek} entry={entry} ownTeamId={id.teamId} />
      {index + 1 === MATCHUPS_ABOVE_AD ? (
        <Bling {...ad} banner2={!isTablet()} leaderboard={isTablet()} />
      ) : null}
    </Fragment>
  ))
  return (
    <View>
      <Heading leagueName={leagueName} />
      {cards.slice(0, FIRST_MATCHUPS)}
      <BelowFirstView>{cards.slice(FIRST_MATCHUPS)}</BelowFirstView>
    </View>
  )
})

const Heading = memo(({ leagueName }: Pick<Props, 'leagueName'>) => (
  <SectionHeader paddingHorizontal={8}>
    <SectionHeaderTitle>{leagueName}</SectionHeaderTitle>
  </SectionHeader>
))

interface MatchupProps extends Pick<ScoreboardView, 'currentWeek'> {
  readonly entry: ScoreboardMatchupEntry
  readonly ownTeamId: string
}

/**
 * Memoized, and given no callback by the list, so a card whose `entry` is still the same object
 * isn't redrawn when another matchup changes.
 */
const Matchup = memo(({ currentWeek, entry, ownTeamId }: MatchupProps) => {
  const { matchupId, ...card } = entry
  const open = () => {
    // Opens from the away side; an empty id falls through to the home team and then the user's
    // own.
    const teamId = card.awayTeam.teamId || card.homeTeam.teamId || ownTeamId
    debouncedNavigate(SCREENS.MATCHUP_ONLY.KEY, { matchupId, teamId })
  }
  // Without a matchup id there's nothing to open, so the card gets no press handler.
  return (
    <View style={styles.card}>
      <ScoreboardCard {...card} currentWeek={currentWeek} onPress={matchupId ? open : undefined} />
    </View>
  )
})

const styles = StyleSheet.create({ card: { margin: 8 } })
