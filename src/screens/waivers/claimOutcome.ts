/*
 * Turns decided claims into what the report says about them: the rival claims for the same player,
 * and a sentence on why a claim was won or lost. Ids are looked up, sorted by outcome and then
 * reduced to one claim per team. The sort must come first, because it decides which claim of a
 * team is kept.
 */
import { getTeamImageUrl, getTeamManagerName, getTeamName } from '@/domain/league/names'
import { getLeague, type HeldLeagues } from '@/domain/league/selectors'
import type { WaiverRequest } from '@/domain/waiver/waiverSlice'
import { doesExist, unique } from '@/util/values'

interface OfLeague {
  readonly leagueId: string
  readonly leagueState: HeldLeagues
  /** Decided claims of all teams. */
  readonly waiverRequests: Readonly<Record<string, WaiverRequest>>
}

export const isSuccessful = ({ result }: WaiverRequest) => result === 'successful'

/** The successful claim first, then by bid, lowest first. */
const byOutcome = (one: WaiverRequest, other: WaiverRequest) => {
  // True counts as 1. If only `other` was successful, this is 1 - 0 = 1, which puts `other` first.
  const difference = Number(isSuccessful(other)) - Number(isSuccessful(one))
  if (difference || !one.budget || !other.budget) return difference
  // Bids can be numbers or texts, so they are converted first. Bids of "10" and 9 give 1, so the 9
  // comes first, whereas compared as texts "10" would.
  return Number(one.budget) - Number(other.budget)
}

/** Other teams' claims for the same player, one per team. */
export const getCompetingClaims = (
  { leagueId, leagueState, waiverRequests }: OfLeague,
  claimIds: readonly string[],
) => {
  const league = getLeague({ leagueId, leagueState })
  const claims = claimIds.map((claimId) => waiverRequests[claimId]).filter(doesExist)
  // The sort changes its array in place, which is harmless to the store because `map` and `filter`
  // have made a new one. For a team that lost with bids of 9 and 4, the 4 is kept.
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

/** The bid in brackets, to follow a name; "" without a bid. */
export const offerText = (budget: WaiverRequest['budget']) => (budget ? ` ($${budget})` : '')

interface Outcome extends Pick<WaiverRequest, 'budget'> {
  readonly otherWaiverRequests: readonly unknown[]
  readonly resultReason: string
  readonly successful: boolean
}

/** The reason for a claim's result. */
export const getSubtitle = (claim: Outcome) => {
  if (!claim.successful) return claim.resultReason
  // The text "0" is truthy and counts as an offer, while the number 0 doesn't. Without a rival
  // claim there is no highest offer to speak of.
  return claim.budget && claim.otherWaiverRequests.length
    ? 'You made the highest offer.'
    : 'Your waiver request was successful.'
}
