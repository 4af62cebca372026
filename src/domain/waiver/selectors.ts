/*
 * Picks a team's claims out of the waiver state. Pending claims come from the team's own entry and
 * decided ones from the league's list, and `keepClaims` filters both.
 */
import type { WaiverRequests, WaiverState } from './waiverSlice'

interface OfTeam {
  readonly leagueId: string
  readonly teamId: string
  readonly waiverState: Pick<WaiverState, 'leagues'>
}

const NONE: WaiverRequests = { waiverRequestIds: [], waiverRequests: {} }

/**
 * The order comes from the id list alone. An id without a claim is dropped, and so is a claim
 * whose id isn't listed, so ids and claims in the result match.
 */
const keepClaims = (
  { waiverRequestIds, waiverRequests }: WaiverRequests,
  isKept: (claim: WaiverRequests['waiverRequests'][string]) => boolean,
): WaiverRequests => {
  const kept = waiverRequestIds.flatMap((id) => {
    const claim = waiverRequests[id]
    return claim && isKept(claim) ? [[id, claim] as const] : []
  })
  return { waiverRequestIds: kept.map(([id]) => id), waiverRequests: Object.fromEntries(kept) }
}

/** The team's pending claims, in the order that the team chose. */
export const getPendingWaivers = ({ leagueId, teamId, waiverState }: OfTeam) =>
  keepClaims(
    waiverState.leagues[leagueId]?.teams[teamId] ?? NONE,
    ({ status }) => status === 'pending',
  )

/**
 * Don't rely on the order here: number-like ids come out ascending, not as the team ranked them.
 * Claims without a player to add are skipped.
 */
export const getClaimedPlayerIds = (ofTeam: OfTeam): string[] =>
  Object.values(getPendingWaivers(ofTeam).waiverRequests).flatMap(
    ({ addPlayerId }) => addPlayerId ?? [],
  )

/** The team's decided claims. The league's list also has those of other teams. */
export const getCompletedWaivers = ({ leagueId, teamId, waiverState }: OfTeam) =>
  keepClaims(
    waiverState.leagues[leagueId] ?? NONE,
    (claim) => claim.teamId === teamId && claim.status === 'completed',
  )
