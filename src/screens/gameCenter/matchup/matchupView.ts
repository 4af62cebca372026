/*
 * Shapes what the matchup page shows for a week: the league's matchups or one opened matchup, with
 * flags about games and recaps and the data for ads and tracking. The created function works out
 * the selection, reads three slices and sends them through a kept view. It then adds two flags on
 * each call, because they take the whole state, which the kept part doesn't receive.
 */
import { getAdCategoryId } from '@/components/ads/adCategoryId'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_MATCHUP_HIGHLIGHTS, FEATURE_MATCHUP_RECAP } from '@/config/features/features'
import {
  hasWeekGamesCompleted,
  hasWeekGamesRunning,
  hasWeekPassed,
  isWeekUnderWay,
} from '@/domain/game/selectors'
import { isLeaguePreDraft } from '@/domain/league/roles'
import { getLeague, getLeagueSettings } from '@/domain/league/selectors'
import { getWeekOptions, isWeekInPlayoffs } from '@/domain/league/weekSelectors'
import { getLeagueWeekMatchups, getTeamWeekMatchup } from '@/domain/matchup/selectors'
import { getMatchups } from '@/domain/matchup/sides'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import { isWeekKnown } from '@/domain/roster/knownWeek'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { doesExist } from '@/util/values'
import { shapeRecap } from '../recap/matchupRecap'
import { areHighlightsMissing } from './highlights'

/**
 * A stored recap counts only if at least one paragraph is left after shaping. One without
 * paragraphs is treated like `null`.
 */
const isTold = ({ matchupRecap }: VuzazadMatchup) =>
  matchupRecap !== null && shapeRecap(matchupRecap).paragraphs.length > 0

const slicesOf = sliceReader('gameState', 'leagueState', 'matchupState')

type Slices = ReturnType<typeof slicesOf>

/**
 * Asked on each call and passed to `viewOf` as an argument, so the shaping doesn't read the
 * feature switch by itself.
 */
const allowsRecaps = () => FeatureService.shared.isKeyEnabled(FEATURE_MATCHUP_RECAP)

/** Data that doesn't change during games. The cards read the points by themselves. */
const viewOf = (id: SelectedId, onlyTeamId: string, slices: Slices, mayHaveRecaps: boolean) => {
  const { gameState, leagueState, matchupState } = slices
  const { leagueId, week } = id
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const gameConfig = gameState.vuzazadConfig
  const inWeek = { gameState, week }
  const categoryId = getAdCategoryId(id)
  // Looked up even if no single matchup was opened; `matchups` below then ignores the result and
  // takes the whole week. If a team was opened but has no matchup, the list is empty.
  const only = getTeamWeekMatchup({ id: { ...id, teamId: onlyTeamId }, matchupState })
  const hasRecaps =
    mayHaveRecaps &&
    hasWeekPassed(inWeek) &&
    getLeagueWeekMatchups({ leagueId, matchupState, week }).some(isTold)
  // `hasProgress` turns false as soon as recaps exist or the week's games are completed, whichever
  // comes first.
  return {
    ad: { adUnitId: '/matchup', customTargeting: { categoryId, title: 'landing' } },
    adConfig: { categoryId, iuSection: 'video/matchup', title: 'landing' },
    areGamesRunning: hasWeekGamesRunning(inWeek),
    gameConfig,
    hasProgress: !hasRecaps && !hasWeekGamesCompleted(inWeek),
    hasRecaps,
    id,
    isInPlayoffs: isWeekInPlayoffs({ leagueId, leagueState, week }),
    isUnderWay: isWeekUnderWay(inWeek),
    leagueSettings,
    matchups: onlyTeamId ? [only].filter(doesExist) : getMatchups({ ...slices, ...id }),
    pageView: { ...trackingValues.view.gameCenterMatchup, pageDetail: `week ${week}` },
    predraft: isLeaguePreDraft({ league: getLeague({ leagueId, leagueState }) }),
    scoringConfig: getScoringConfig({ gameConfig, leagueSettings }),
    weekOptions: getWeekOptions({ gameState, leagueId, leagueState }),
  }
}

export type MatchupView = ReturnType<typeof viewOf>

/** Whether the store has all data of the first card. A past week's recap adds a button to it. */
const isFirstKnown = ({ hasRecaps, id, matchups }: MatchupView, state: RootState) => {
  const [first] = matchups
  // Recaps that may exist must also be there. In a past week with the feature on, this is true
  // while `hasRecaps` stays false until a recap with text is stored, so the first card isn't known
  // yet. In a week that hasn't passed both are false and match.
  const mayGetRecap = allowsRecaps() && hasWeekPassed({ gameState: state.gameState, week: id.week })
  const teamIds = [first?.awayTeamId, first?.homeTeamId]
  return first !== undefined && mayGetRecap === hasRecaps && isWeekKnown({ ...state, id, teamIds })
}

/** Whether the store lacks highlights of the first matchup. */
const areFirstHighlightsMissing = ({ id, matchups: [matchup] }: MatchupView, state: RootState) =>
  matchup !== undefined &&
  FeatureService.shared.isKeyEnabled(FEATURE_MATCHUP_HIGHLIGHTS) &&
  areHighlightsMissing(state, { matchup, ownTeamId: id.teamId })

interface Opened {
  readonly matchupId?: string
  readonly teamId?: string
}

/** Shapes the week's matchups in the selected league, or the single one that was opened. */
export const createMatchupView = () => {
  const getView = keptView(viewOf)
  return (state: RootState, { matchupId, teamId }: Opened) => {
    const id = getSelectedId({ ...state, useSelectedWeek: true })
    // Both values must be given to open a single matchup. The matchup's id is just a condition
    // here; the lookup goes by the team.
    const onlyTeamId = (matchupId && teamId) || ''
    const view = getView(id, onlyTeamId, slicesOf(state), allowsRecaps())
    return {
      ...view,
      areHighlightsMissing: areFirstHighlightsMissing(view, state),
      isKnown: isFirstKnown(view, state),
    }
  }
}
