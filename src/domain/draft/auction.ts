import type { DraftTeams, LiveDraftPick, LiveDraftTeam, Picks } from './types'

// A salary-cap draft: what each team can still spend, and who nominates next.

/** The type of a pick that is somebody kept from last season. */
export const KEEPER = 'keeper'

interface Purse {
  readonly picks: Picks
  readonly rosterSlotPositions: readonly string[]
  readonly team: LiveDraftTeam
}

/** Every free place but one keeps a unit of the budget back. */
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

/** All teams after a purchase or its undoing: no offer stands any more. */
export const settlePurses = (teams: DraftTeams, purse: Omit<Purse, 'team'>): DraftTeams =>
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

/** Teams nominate in turn; one whose roster is full is passed over. */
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
