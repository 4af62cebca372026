/*
 * Turns the draft state into one roster per team, divided into starters and bench, for the roster
 * screen. A team's list of pick ids is resolved to picks, which are then put one by one into
 * places with a matching name. The same routine fills starters and bench from the full list of
 * picks, and picks that match none of the given places drop out.
 */
import { rosterSlotAbbrNameList } from '@/domain/constants'
import { getRoundPickNumber, isSalaryCapDraft } from '@/domain/draft/selectors'
import type {
  DraftState,
  LiveDraftPick,
  LiveDraftPlayer,
  LiveDraftTeam,
} from '@/domain/draft/types'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { doesExist } from '@/util/values'
import { draftPageView } from '../frame/draftPageView'

/**
 * An open place has a position alone. The other fields are set together when a pick takes the
 * place, though the player is still undefined if the draft has none with that id.
 */
export interface RosterEntry {
  readonly position: string
  readonly pick?: LiveDraftPick
  readonly player?: LiveDraftPlayer | undefined
  readonly roundPickNumber?: number
}

type Shown = Pick<
  DraftState,
  'info' | 'mockDraft' | 'picks' | 'players' | 'rosterSlotPositions' | 'teams'
>

const BENCH = rosterSlotAbbrNameList.BN.abbr
const isBench = (position: string | undefined) => position === BENCH

/** Puts the drafted players into their places. */
const fill = (positions: readonly string[], picks: readonly LiveDraftPick[], shown: Shown) => {
  const entries: RosterEntry[] = positions.map((position) => ({ position }))
  // A round has one pick per team, so with twelve teams pick 19 is the seventh of round two.
  const roundSize = Object.keys(shown.teams).length
  for (const pick of picks) {
    // The first open place with the pick's position is taken, so two picks for RB fill the two RB
    // places in the order of the picks.
    const free = entries.findIndex(
      (entry) => entry.position === pick.rosterSlotPosition && !entry.pick,
    )
    const entry = entries[free]
    // No open place has this name. Starters and bench both get the full list of picks, so this
    // also skips bench picks while the starters are filled, and the other way round.
    if (!entry) continue
    entries[free] = {
      ...entry,
      pick,
      player: shown.players[pick.playerId ?? ''],
      roundPickNumber: getRoundPickNumber({ pick, roundSize }),
    }
  }
  return entries
}

/** A team's places. The bench gets more of them if more players are drafted for it. */
export const getDraftRoster = (
  { draftResultsPickIds = [] }: Pick<LiveDraftTeam, 'draftResultsPickIds'>,
  shown: Shown,
) => {
  // Ids without a pick in the state are dropped here, so the steps below can read the fields of a
  // pick without a check.
  const picks = draftResultsPickIds.map((id) => shown.picks[id]).filter(doesExist)
  const places = shown.rosterSlotPositions
  const bench = places.filter(isBench)
  // Holds one BN for each bench pick. With two bench places and three such picks, this longer list
  // replaces the league's, and the third player gets a place too.
  const onBench = picks.flatMap((pick) => (isBench(pick.rosterSlotPosition) ? [BENCH] : []))
  return {
    bench: fill(onBench.length > bench.length ? onBench : bench, picks, shown),
    starters: fill(
      places.filter((position) => !isBench(position)),
      picks,
      shown,
    ),
  }
}

const shapeRosters = (shown: Shown) =>
  Object.values(shown.teams).map((team) => ({
    ...getDraftRoster(team, shown),
    name: team.name ?? '',
    pageView: draftPageView(shown, {
      ...trackingValues.view.draftRoster,
      pageDetail: `roster:${team.name}`,
    }),
    teamId: team.teamId,
  }))

export type DraftedRoster = ReturnType<typeof shapeRosters>[number]

export const createRosterView = () => {
  // Made once per view and outside the selector, so that it outlives a single state change.
  const update = keptView(shapeRosters)
  return ({ draftState }: RootState) => {
    const { info, mockDraft, picks, players, rosterSlotPositions, teamId, teams } = draftState
    return {
      isSalaryCap: isSalaryCapDraft(draftState),
      teams: update({ info, mockDraft, picks, players, rosterSlotPositions, teams }),
      teamId,
    }
  }
}
