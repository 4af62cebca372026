/*
 * Derives what the standings screen shows from the selected league, the user and two slices of the
 * store. `createStandingsView` returns a selector that passes these to `shapeView`, which asks the
 * week helpers for the state of the season and combines the answers with the league's data. The
 * result holds the heading, the phase for the tabs, the playoff weeks and the input of the table.
 * A league that isn't in the store still gives a complete view, with empty texts and lists and
 * `isKnown` false.
 */
import { leagueView, waiver } from '@/domain/constants'
import { getCurrentSeason } from '@/domain/game/selectors'
import { getLeagueTeamImageUrl } from '@/domain/league/names'
import { isLeagueManager } from '@/domain/league/roles'
import { getSeasonStats } from '@/domain/league/seasonStats'
import { getLeague, hasLeagueRankChange } from '@/domain/league/selectors'
import type { LeagueSettings, VuzazadLeague, VuzazadTeam } from '@/domain/league/types'
import {
  getPlayoffsEndWeek,
  getPlayoffsStartWeek,
  isFirstWeekCompleted,
  isInSeason,
  isOffseason,
  isPlayoffs,
  isPlayoffWeek,
  isPreseason,
} from '@/domain/league/weeks'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { range } from '@/util/values'
import { rankChangeWeek } from './legends'

/** Whether the store has the results of every team. */
const isTableKnown = (league: VuzazadLeague | undefined) => {
  const teamIds = Object.values(league?.divisions ?? {}).flatMap(({ teamIds: ids }) => ids)
  const isKnown = (teamId: string) => Object.keys(getSeasonStats(league?.teams[teamId])).length > 0
  // `every` is true for an empty list, so the length check keeps a league without listed teams
  // from counting as known.
  return Boolean(league?.settings) && teamIds.length > 0 && teamIds.every(isKnown)
}

interface Season {
  readonly currentWeek: number | null | undefined
  readonly leagueSettings: LeagueSettings | undefined
}

/** The playoff week that is shown first, or `undefined` without playoffs. */
const defaultPlayoffWeek = ({ currentWeek, leagueSettings }: Season) => {
  // Missing settings are treated like a league without playoffs.
  if (!leagueSettings?.hasPlayoffs) return undefined
  if (isOffseason({ leagueSettings })) return getPlayoffsEndWeek({ leagueSettings })
  // During the playoffs the current week is shown. Before them, or while the week is unknown, the
  // first playoff week is. If the playoffs run from week 15 to 17, week 16 gives 16 and week 9
  // gives 15.
  return currentWeek && isPlayoffWeek({ leagueSettings, week: currentWeek })
    ? currentWeek
    : getPlayoffsStartWeek({ leagueSettings })
}

/**
 * An empty list, not `undefined`, stands for no playoffs, so callers can loop over it directly.
 */
const playoffWeeksOf = ({ leagueSettings }: Pick<Season, 'leagueSettings'>) =>
  leagueSettings?.hasPlayoffs
    ? range(getPlayoffsStartWeek({ leagueSettings }), getPlayoffsEndWeek({ leagueSettings }))
    : []

/**
 * `shapeView` can read these two slices alone. If it needs another one, its name has to be added
 * here.
 */
const slicesOf = sliceReader('gameState', 'leagueState')

type Slices = ReturnType<typeof slicesOf>

/** The team in first place after the season. */
const findChampion = (league: VuzazadLeague | undefined) =>
  Object.values(league?.divisions ?? {})
    .flatMap(({ teamIds }) => teamIds.map((teamId) => league?.teams[teamId]))
    .find((team) => getSeasonStats(team).place === 1)

/** Without the points of single weeks: they change during games, but the table doesn't show them. */
const withSeasonOnly = ({ projectedStats: _, stats, ...team }: VuzazadTeam): VuzazadTeam => ({
  ...team,
  stats: { season: stats.season },
})

const shapeView = (leagueId: string, userId: string, { gameState, leagueState }: Slices) => {
  const league = getLeague({ leagueId, leagueState })
  const leagueSettings = league?.settings
  const { settings: catalogue, vuzazad: state } = gameState
  // The week helpers below share this object, so they judge the same settings and game state.
  const inSeason = { leagueSettings, state }
  const currentWeek = state?.currentWeek
  const offseason = isOffseason(inSeason)
  const arePlayoffsOn = isPlayoffs(inSeason)
  // The champion is looked up after the season only. Until then a team with place 1 isn't
  // presented as the winner.
  const champion = offseason ? findChampion(league) : undefined
  return {
    catalogue,
    champion: champion && {
      season: getCurrentSeason(gameState),
      teamLogoUrl: getLeagueTeamImageUrl(champion),
      teamName: champion.name ?? '',
    },
    changeWeek: rankChangeWeek({
      ...inSeason,
      hasChanges: hasLeagueRankChange({ leagueId, leagueState }),
    }),
    currentWeek,
    draft: { draftDateTime: league?.draftDateTime, draftStatus: league?.draftStatus },
    heading: {
      color: league?.mainHexColor ? `#${league.mainHexColor}` : '',
      isManager: isLeagueManager({ league, userId }),
      isPrivate: league?.leagueType === leagueView.private,
      leagueId,
      logoUrl: league?.logoImageUrl ?? '',
      name: league?.name ?? '',
      state: {
        championship: arePlayoffsOn && currentWeek === getPlayoffsEndWeek(inSeason),
        offseason,
        playoffs: arePlayoffsOn,
        preseason: isPreseason(inSeason),
        week: currentWeek,
      },
    },
    isKnown: isTableKnown(league),
    leagueId,
    leagueSettings,
    phase: {
      hasDivisions: leagueSettings?.hasDivisions ?? false,
      hasPlayoffs: leagueSettings?.hasPlayoffs ?? false,
      isOffseason: offseason,
      isPlayoffs: arePlayoffsOn,
    },
    playoffWeek: defaultPlayoffWeek({ currentWeek, leagueSettings }),
    playoffWeeks: playoffWeeksOf({ leagueSettings }),
    table: {
      divisions: league?.divisions ?? {},
      isFirstWeekCompleted: isFirstWeekCompleted(inSeason),
      isInSeason: isInSeason(inSeason),
      isPreseason: isPreseason(inSeason),
      loginUserId: userId,
      showBudget: leagueSettings?.waiverType === waiver.seasonbudget,
      teams: Object.fromEntries(
        Object.entries(league?.teams ?? {}).map(([id, team]) => [id, withSeasonOnly(team)]),
      ),
      users: leagueState.users ?? {},
    },
  }
}

/**
 * Follows from the returned object, so a field added in `shapeView` is part of the type at once.
 */
export type StandingsView = ReturnType<typeof shapeView>

/**
 * Each call wraps `shapeView` anew, so two selectors don't share what `keptView` holds. Create the
 * selector once and reuse it, not once per read.
 */
export const createStandingsView = () => {
  const getView = keptView(shapeView)
  return (state: RootState) =>
    getView(getSelectedLeagueId(state.selectedState), getUserId(state.userState), slicesOf(state))
}
