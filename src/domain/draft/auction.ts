import type { DraftTeams, LiveDraftPick, LiveDraftTeam, Picks } from './types'

// Salary-cap drafts: what each team can still spend, and which team nominates next.

/** Type of picks for players kept from last season. */
export const KEEPER = 'keeper'

interface Purse {
  readonly picks: Picks
  readonly rosterSlotPositions: readonly string[]
  readonly team: LiveDraftTeam
}

/** The highest offer leaves at least $1 for each of the other free places. */
export const getMaxBidsAllowedAndBudgetRemaining = ({
  picks,
  rosterSlotPositions,
  team,
}: Purse) => {
  const made = (team.draftResultsPickIds ?? []).flatMap((id) => picks[id] ?? [])
  const spent = made.reduce((sum, { salary = 0 }) => sum + salary, 0)
  const budgetRemaining = (team.auctionBudget ?? 0) - spent
  const free = rosterSlotPositions.length - made.length
  return { budgetRemaining, maxOfferAllowed: free > 0 ? budgetRemaining - free + 1 : 0 }
}

/** Updates all budgets after a purchase is made or undone, and clears the offers. */
export const updateBudgets = (teams: DraftTeams, purse: Omit<Purse, 'team'>): DraftTeams =>
  Object.fromEntries(
    Object.entries(teams).map(([id, team]) => [
      id,
      {
        ...team,
        ...getMaxBidsAllowedAndBudgetRemaining({ ...purse, team }),
        currentOffer: undefined,
      },
    ]),
  )

interface Nominations {
  readonly fromPickId: number
  /** Team ids. */
  readonly nominationOrder: readonly string[]
  readonly picks: Picks
  readonly rosterSlotPositions: readonly string[]
  readonly teams: DraftTeams
}

/** Updates who nominates from `fromPickId` on: teams take turns until their roster is full. */
export const getUpdatedAuctionPicks = ({
  fromPickId,
  nominationOrder,
  picks,
  rosterSlotPositions,
  teams,
}: Nominations): Picks => {
  const size = rosterSlotPositions.length
  const hasRoom = (teamId: string) => (teams[teamId]?.draftResultsPickIds?.length ?? 0) < size
  const placeOf = (teamId: string) => nominationOrder.indexOf(teamId)
  let start: number | undefined

  const nominatorOf = (pick: LiveDraftPick) => {
    const { length } = nominationOrder
    const first = start ?? placeOf(pick.teamId) + length
    for (let place = first; place < first + length; place++) {
      const chosen = nominationOrder[place % length]
      if (!chosen || !hasRoom(chosen)) continue
      start = (place + 1) % length
      return chosen
    }
    return pick.teamId
  }

  const changed: Record<string, LiveDraftPick> = {}
  for (const pick of Object.values(picks)) {
    if (pick.pickNumber < fromPickId) continue
    if (pick.type === KEEPER) {
      const place = placeOf(pick.teamId)
      if (start === undefined && place >= 0) start = place
      continue
    }
    const teamId = nominatorOf(pick)
    if (teamId !== pick.teamId) changed[pick.pickNumber] = { ...pick, teamId }
  }
  return Object.keys(changed).length > 0 ? { ...picks, ...changed } : picks
}
