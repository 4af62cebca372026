import { getAdCategoryId } from '@/components/ads/adCategoryId'
import { getConfigArray } from '@/config/bootstrap/selectors'
import {
  hasWeekGamesRunning,
  hasWeekPassed,
  hidesPlayerRank,
  isCurrentWeek,
  isWeekUnderWay,
} from '@/domain/game/selectors'
import { getLeagueDraft } from '@/domain/league/leagueCards'
import { isLeaguePostDraft, isTeamManagerOrCoManager } from '@/domain/league/roles'
import { getLeague, getLeagueSettings, getTeam } from '@/domain/league/selectors'
import { getWeekOptions, isWeekInPlayoffs } from '@/domain/league/weekSelectors'
import { getBracketTitle, getBracketTrophy } from '@/domain/matchup/bracketTitles'
import { getScoreboardTeamProps } from '@/domain/matchup/scoreboardTeam'
import { getTeamWeekMatchup } from '@/domain/matchup/selectors'
import { getProfiles } from '@/domain/player/profiles'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import { isWeekKnown } from '@/domain/roster/knownWeek'
import { getRosterPlayers } from '@/domain/roster/rosterPlayers'
import { getTeamStats } from '@/domain/roster/teamStats'
import { getTeamRoster } from '@/domain/roster/weekRosters'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getTeamSettings } from '@/domain/team/selectors'
import { activeLeagueTab } from '@/navigation/navigationFunctions'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { getOptimizeOffer } from './roster/optimizeOffer'
import { getRosterPlaces } from './roster/rosterPlaces'

const slicesOf = sliceReader(
  ...FIGURES,
  'configState',
  'matchupState',
  'teamRosterState',
  'teamState',
)

type Slices = ReturnType<typeof slicesOf>

type InWeek = Slices & {
  readonly id: SelectedId
  readonly scoringConfig: ReturnType<typeof getScoringConfig>
}

/** The team's matchup of the week. Without an opponent, the team has a bye. */
const getMatchupSummary = (inWeek: InWeek) => {
  const { gameState, id, leagueState, matchupState } = inWeek
  const { leagueId, season, teamId, userId, week } = id
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const statsOf = (ofTeam = '') =>
    getTeamStats({ ...inWeek, id: { ...id, teamId: ofTeam }, leagueSettings })
  const teamOf = (ofTeam: string | undefined) =>
    getScoreboardTeamProps({ leagueId, leagueState, season, teamId: ofTeam, userId })

  const matchup = getTeamWeekMatchup({ id, matchupState })
  const opponentId = matchup?.awayTeamId === teamId ? matchup.homeTeamId : matchup?.awayTeamId
  const bracket = isWeekInPlayoffs({ leagueId, leagueState, week }) ? matchup : undefined
  const league = getLeague({ leagueId, leagueState })
  const isDraftAhead = league && !isLeaguePostDraft({ league })
  return {
    /** Only set until the league has drafted. Shown in place of the matchup. */
    draft: isDraftAhead ? getLeagueDraft(league) : undefined,
    myTeamProps: teamOf(teamId),
    myTeamStats: statsOf(teamId),
    opponentTeamProps: teamOf(opponentId),
    opponentTeamStats: statsOf(opponentId),
    weekIcon: getBracketTrophy(bracket),
    weekOptions: getWeekOptions({ gameState, leagueId, leagueState }),
    weekTitle: bracket && getBracketTitle({ gameState, leagueId, leagueState, matchup: bracket }),
  }
}

/** Number of open trades or claims, or `undefined` for none. */
const countBadge = (...counts: readonly unknown[]) => {
  const sum = counts.reduce<number>((total, count) => total + (Number(count) || 0), 0)
  return sum > 0 ? String(sum) : undefined
}

const shapeView = (id: SelectedId, slices: Slices) => {
  const { configState, gameState, leagueState, playerState, teamRosterState, teamState } = slices
  const { leagueId, teamId, userId, week } = id
  const gameConfig = gameState.vuzazadConfig
  const league = getLeague({ leagueId, leagueState })
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const team = getTeam({ league, teamId })
  const opponentView = !isTeamManagerOrCoManager({ team, userId })
  const inWeek = { ...slices, id, scoringConfig: getScoringConfig({ gameConfig, leagueSettings }) }

  const teamRoster = getTeamRoster({ gameConfig, id, leagueSettings, teamRosterState })
  const teamRosterPlayers = getRosterPlaces(inWeek, teamRoster)
  const rosterIds = getRosterPlayers({ playerState, teamRoster }).map(({ playerId }) => playerId)
  const freeAgentIds = leagueState.topFreeAgents?.[leagueId]?.filter(
    (playerId) => !rosterIds.includes(playerId),
  )
  const adCategoryId = getAdCategoryId(id)
  const summary = getMatchupSummary(inWeek)
  return {
    /** For the ads between the stories of a player. */
    adConfig: { categoryId: adCategoryId, iuSection: 'video/myteam/roster', title: 'roster' },
    analytics: {
      ...trackingValues.view.teamRosterLanding,
      pageDetail: `week ${week}`,
      siteSection: activeLeagueTab() || 'team',
    },
    /** `undefined` until the free agents have loaded. */
    freeAgentIds,
    /** Whether the week's lineup has loaded, even one without players. */
    hasRoster: Boolean(teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week]),
    hasWeekGamesRunning: hasWeekGamesRunning({ gameState, week }),
    /** Stays the same object while only the games' clocks change. */
    header: {
      ...summary,
      ...getOptimizeOffer(slices, id, teamRosterPlayers),
      adCategoryId,
      allowsTrades: Boolean(leagueSettings?.allowsTrades),
      // Claims can still be pending after the league has given up waivers.
      allowsWaivers: Boolean(leagueSettings?.allowsWaivers || Number(team?.waiverCount)),
      lynrix: getTeamSettings({ leagueId, teamId, teamState })?.lynrix,
      opponentView,
      pendingTradeCountBadge: countBadge(team?.acceptedTradeCount, team?.proposedTradeCount),
      pendingWaiverCountBadge: countBadge(team?.waiverCount),
      week,
    },
    hidePlayerRank: hidesPlayerRank(slices.gameState),
    isCurrentWeek: isCurrentWeek({ gameState, week }),
    /** Whether the lineup can be shown with its points. */
    isKnown: isWeekKnown({ ...inWeek, teamIds: [teamId, summary.opponentTeamProps.teamId] }),
    /** The league hasn't loaded, so the user's team in it isn't known yet. */
    isLeagueMissing: !league,
    /** Whether the team's name and its weeks can be shown, even without a lineup. */
    isTeamKnown: Boolean(team && leagueSettings),
    isWeekUnderWay: isWeekUnderWay({ gameState, week }),
    /** Players whose stories play one after the other. */
    playerIds: [...rosterIds, ...(freeAgentIds ?? [])],
    playerStoryShows: getConfigArray({ configState, key: 'player.stories.shows.carousel' }),
    selectedId: id,
    showTopFreeAgents:
      isLeaguePostDraft({ league }) && !opponentView && !hasWeekPassed({ gameState, week }),
    teamRosterCarouselPlayers: getProfiles(rosterIds, playerState),
    teamRosterPlayers,
  }
}

export type TeamRosterView = ReturnType<typeof shapeView>

/** The team to show. Both are missing for the user's own team in the selected league. */
export interface TeamOfRoute {
  readonly leagueId?: string | undefined
  readonly teamId?: string | undefined
}

/**
 * Creates a function that shapes the data of one roster screen. During games, new points come
 * often, so unchanged parts stay the same objects.
 */
export const createTeamRosterView = () => {
  const update = keptView(shapeView)
  return (state: RootState, { leagueId, teamId }: TeamOfRoute) => {
    const selected = getSelectedId({ ...state, useSelectedWeek: true })
    const id = leagueId && teamId ? { ...selected, leagueId, teamId } : selected
    return update(id, slicesOf(state))
  }
}
