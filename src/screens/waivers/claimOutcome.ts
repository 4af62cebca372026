import { getTeamImageUrl, getTeamManagerName, getTeamName } from '@/domain/league/names'
import { getLeague, type HeldLeagues } from '@/domain/league/selectors'
import type { WaiverRequest } from '@/domain/waiver/waiverSlice'
import { doesExist, unique } from '@/util/values'

interface OfLeague {
  readonly leagueId: string
  readonly leagueState: HeldLeagues
  /** The decided claims of all teams. */
  readonly waiverRequests: Readonly<Record<string, WaiverRequest>>
}

export const isSuccessful = ({ result }: WaiverRequest) => result === 'successful'

/** Whoever got the player comes first, then the lowest offer. */
const byOutcome = (one: WaiverRequest, other: WaiverRequest) => {
  const difference = Number(isSuccessful(other)) - Number(isSuccessful(one))
  if (difference || !one.budget || !other.budget) return difference
  return Number(one.budget) - Number(other.budget)
}

/** Which teams wanted the same player, each with one claim. */
export const getCompetingClaims = (
  { leagueId, leagueState, waiverRequests }: OfLeague,
  claimIds: readonly string[],
) => {
  const league = getLeague({ leagueId, leagueState })
  const claims = claimIds.map((claimId) => waiverRequests[claimId]).filter(doesExist)
  const first = unique({ data: claims.sort(byOutcome), keyExtractor: ({ teamId }) => teamId })
  return first.map((claim) => {
    const teamId = claim.teamId ?? ''
    return {
      budget: claim.budget,
      successful: isSuccessful(claim),
      teamId,
      teamImageUrl: getTeamImageUrl({ league, teamId }),
      teamManager: getTeamManagerName({ leagueId, leagueState, teamId }),
      teamName: getTeamName({ league, teamId }),
    }
  })
}

export type CompetingClaim = ReturnType<typeof getCompetingClaims>[number]

/** Follows a name, where anything was offered. */
export const offerText = (budget: WaiverRequest['budget']) => (budget ? ` ($${budget})` : '')

interface Outcome extends Pick<WaiverRequest, 'budget'> {
  readonly otherWaiverRequests: readonly unknown[]
  readonly resultReason: string
  readonly successful: boolean
}

/** Why a claim ended as it did. */
export const getSubtitle = (claim: Outcome) => {
  if (!claim.successful) return claim.resultReason
  return claim.budget && claim.otherWaiverRequests.length
    ? 'You made the highest offer.'
    : 'Your waiver request was successful.'
}
