import { memo, useDeferredValue, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { BelowFirstView } from '@/components/screenContainer/BelowFirstView'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import type { GameConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import type { getCarouselPlayers } from '@/domain/player/selectors'
import type { ScoringConfig } from '@/domain/points/types'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { LineupHeading } from '@/screens/team/roster/LineupHeading'
import type { RootState } from '@/store/types'
import { MatchupRosterPair, type MatchupRosterPairProps } from './MatchupRosterPair'
import {
  createMatchupRosterView,
  type MatchupRosterSection,
  type MatchupRosterView,
} from './matchupRosterView'

type OfCards = 'adConfig' | 'analytics' | 'dark' | 'hidePlayerStories' | 'predraft'

export interface MatchupRosterProps extends Pick<MatchupRosterPairProps, OfCards> {
  readonly matchup: VuzazadMatchup | null | undefined
  /** While false, the lineups aren't updated. */
  readonly isFocused?: boolean | undefined
  readonly gameConfig: GameConfig | null | undefined
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly scoringConfig: ScoringConfig | null | undefined
  /** Called with the tapped player and all players of the same team. */
  readonly onPlayerTap?:
    | ((tap: {
        readonly focusedPlayer: string
        readonly players: ReturnType<typeof getCarouselPlayers>
      }) => void)
    | undefined
}

const connector = connect(() => {
  const getView = createMatchupRosterView()
  let view: MatchupRosterView | undefined
  return (
    { playerState, playerStatsState, qorState, teamRosterState }: RootState,
    { gameConfig, isFocused = true, leagueSettings, matchup, scoringConfig }: MatchupRosterProps,
  ) => {
    if (!view || isFocused) {
      view = getView({
        gameConfig,
        leagueSettings,
        matchup,
        playerState,
        playerStatsState,
        qorState,
        scoringConfig,
        teamRosterState,
      })
    }
    return { view }
  }
}, {})

type Props = MatchupRosterProps & ConnectedProps<typeof connector>

export const BaseMatchupRoster = (props: Props) => {
  const { adConfig, analytics, dark, hidePlayerStories, predraft } = props
  // Deferred, since another matchup redraws every card.
  const { sections } = useDeferredValue(props.view)
  const matchupId = props.matchup?.matchupId
  const isOfAnother = useDeferredValue(matchupId) !== matchupId
  const latest = useRef(props)
  latest.current = props
  // The function never changes, so that it doesn't redraw the cards.
  const onPlayerTap = useRef<MatchupRosterPairProps['onPlayerTap']>(({ isAway, playerId }) => {
    const { onPlayerTap: open, view } = latest.current
    open?.({ focusedPlayer: playerId, players: isAway ? view.awayPlayers : view.homePlayers })
  }).current

  const ofCards = { adConfig, analytics, dark, hidePlayerStories, onPlayerTap, predraft }
  const starters = sections.filter(({ name }) => name === 'starters')
  const others = sections.filter(({ name }) => name !== 'starters')
  return (
    <View style={isOfAnother && styles.ofAnother}>
      {starters.map((section) => (
        <Section {...ofCards} key={section.name} section={section} />
      ))}
      {others.length ? (
        <BelowFirstView>
          <View style={[styles.band, dark && styles.bandOnDark]}>
            {others.map((section) => (
              <Section {...ofCards} key={section.name} section={section} />
            ))}
          </View>
        </BelowFirstView>
      ) : null}
    </View>
  )
}

/** The lineups of both teams side by side. */
export const MatchupRoster = connector(BaseMatchupRoster)

interface SectionProps extends Omit<MatchupRosterPairProps, 'away' | 'home' | 'playerIds'> {
  readonly section: MatchupRosterSection
}

/** Number of rows that are visible on a phone at first. */
const FIRST_ROWS = 3

// Memoised, so that only the deferred lineups draw it again.
const Section = memo(({ section: { name, playerIds, rows }, ...ofCards }: SectionProps) => {
  useLanguage()
  const pairs = rows.map((row, index) => (
    // Index as key, so that a place keeps its card when its player changes.
    // biome-ignore lint/suspicious/noArrayIndexKey: the order of places never changes
    <MatchupRosterPair {...ofCards} {...row} key={index} playerIds={playerIds} />
  ))
  return (
    <View style={styles.section}>
      <LineupHeading dark={ofCards.dark} title={i18nService.t(`rosterScreen.${name}`)} />
      {pairs.slice(0, FIRST_ROWS)}
      <BelowFirstView>{pairs.slice(FIRST_ROWS)}</BelowFirstView>
    </View>
  )
})

const styles = StyleSheet.create({
  // Dims the players of the previous matchup until the new ones are drawn.
  ofAnother: { opacity: 0.25 },
  section: { paddingHorizontal: 8 },
  // Background of players whose points don't count.
  band: {
    backgroundColor: rgba(COLORS.BLACK, 0.08),
    borderRadius: 8,
    marginTop: 16,
    paddingBottom: 16,
  },
  bandOnDark: { backgroundColor: rgba(COLORS.WHITE, 0.12) },
})
