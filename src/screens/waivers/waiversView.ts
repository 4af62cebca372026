/*
 * Shapes four slices of the store into the one object that the waivers screen draws. The selector
 * from `createWaiversView` reads the selected league and team, and hands them with the slices to
 * `shapeView`. Claims refer to players, teams and rival claims by id, so these are joined here,
 * and the components needn't read the store for them.
 */
import { getWaiverPriorities } from '@/components/waiverPriority/waiverPriorities'
import { waiver } from '@/domain/constants'
import { hidesPlayerRank } from '@/domain/game/selectors'
import { getLeagueSettings } from '@/domain/league/selectors'
import { getPlayerDetail } from '@/domain/player/selectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getCompletedWaivers, getPendingWaivers } from '@/domain/waiver/selectors'
import type { WaiverRequest, WaiverRequests } from '@/domain/waiver/waiverSlice'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { getCompetingClaims, isSuccessful } from './claimOutcome'

/**
 * The view can depend only on these slices and the selected ids. If `shapeView` has to read
 * another slice, its name must be added here, and the Slices type then follows.
 */
const slicesOf = sliceReader('gameState', 'leagueState', 'playerState', 'waiverState')

type Slices = ReturnType<typeof slicesOf>

/** The league's settings for adding players. */
const RULES = ['waiverType', 'numWaiverDays', 'maxPlayerAddsSeason', 'maxPlayerAddsWeek'] as const

const getRules = (leagueId: string, { gameState, leagueState }: Slices) => {
  const settings = getLeagueSettings({ leagueId, leagueState })
  // A rule is left out if the game settings don't define it, or if the league's value for it is an
  // empty text.
  return RULES.flatMap((name) => {
    const rule = gameState.settings?.[name]
    const value = settings?.[name]
    if (!rule || value === '') return []
    // Options are looked up by text, so a value of 2 finds the option "2". A value without an
    // option leaves `choice` undefined, but the rule is still listed.
    return [{ choice: rule.options?.[String(value)], name, title: rule.title }]
  })
}

/**
 * The ids give the order and the record gives the claims. An id without a claim is skipped: ids 21
 * and 22 with only 22 in the record give one row.
 */
const listClaims = <Shown>(
  { waiverRequestIds, waiverRequests }: WaiverRequests,
  show: (claim: WaiverRequest, claimId: string) => Shown,
) =>
  waiverRequestIds.flatMap((claimId) => {
    const claim = waiverRequests[claimId]
    return claim ? [show(claim, claimId)] : []
  })

const shapeView = (id: SelectedId, slices: Slices) => {
  const { gameState, leagueState, playerState, waiverState } = slices
  const { leagueId, teamId } = id
  const ofTeam = { leagueId, teamId, waiverState }
  const inLeague = waiverState.leagues[leagueId]
  // Before the league's claims have loaded, an empty record makes each lookup of a rival claim
  // find nothing instead of failing.
  const ofLeague = { leagueId, leagueState, waiverRequests: inLeague?.waiverRequests ?? {} }

  // A claim holds only player ids, and it needn't drop anyone. Code that names the players has to
  // allow for a missing one, as `askToDelete` does.
  const playersOf = ({ addPlayerId, dropPlayerId }: WaiverRequest) => ({
    addPlayer: getPlayerDetail({ playerId: addPlayerId, playerState }),
    dropPlayer: getPlayerDetail({ playerId: dropPlayerId, playerState }),
  })
  return {
    /** Pending claims, in the order that the team chose. */
    claims: listClaims(getPendingWaivers(ofTeam), (claim, claimId) => ({
      ...playersOf(claim),
      budget: claim.budget ? String(claim.budget) : '',
      claimId,
      endDate: claim.endDate,
    })),
    /** Whether the claims have loaded, even if there are none. */
    hasClaims: Boolean(inLeague?.teams[teamId]),
    hidePlayerRank: hidesPlayerRank(gameState),
    id,
    report: listClaims(getCompletedWaivers(ofTeam), (claim, claimId) => ({
      ...playersOf(claim),
      budget: claim.budget,
      claimId,
      otherWaiverRequests: getCompetingClaims(ofLeague, claim.otherWaiverRequestIds),
      processedEndDate: claim.processedEndDate,
      resultReason: claim.resultReason ?? '',
      successful: isSuccessful(claim),
    })),
    rules: getRules(leagueId, slices),
    showBudget: getLeagueSettings({ leagueId, leagueState })?.waiverType === waiver.seasonbudget,
    teams: getWaiverPriorities({ ...id, leagueState }),
  }
}

/**
 * These types follow from what `shapeView` returns, so a field that is changed there is checked
 * wherever the view is used.
 */
export type WaiversView = ReturnType<typeof shapeView>
export type PendingClaim = WaiversView['claims'][number]
export type CompletedClaim = WaiversView['report'][number]

/** Shapes the screen's data. Unchanged parts stay the same objects. */
export const createWaiversView = () => {
  // Each call creates its own memory of the last view, so a selector should be created once and
  // then reused.
  const update = keptView(shapeView)
  return (state: RootState) => update(getSelectedId(state), slicesOf(state))
}
