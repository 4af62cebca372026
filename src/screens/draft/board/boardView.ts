/*
 * Turns the draft in the store into the rows and cells that the board draws. The selector from
 * `createBoardView` gathers the picks, the teams and the current and next pick; `shapeBoard` then
 * makes the rows and looks up the current pick in them. That order matters, since a snake draft
 * moves cells within a row and the column must be the one on screen.
 */
import { draftOrder, draftStatus } from '@/domain/constants'
import {
  getCurrentPick,
  getDraftOrderType,
  getNextUserPick,
  getPicksAway,
  getRoundPickNumber,
} from '@/domain/draft/selectors'
import type { DraftState, LiveDraftPick, LiveDraftPlayer } from '@/domain/draft/types'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { draftPageView } from '../frame/draftPageView'
import { teamLabel } from '../frame/teamLabel'

export interface BoardPick {
  readonly round: number
  /** Starts at 1 in each round. */
  readonly pickNumber: number
  /** The pick's number in the whole draft; in custom order, the team that picks. */
  readonly pickAltText: string
  readonly pickType: string | undefined
  readonly player: LiveDraftPlayer | undefined
  readonly onclock: boolean
  /** Whether the pick is the user's. */
  readonly selected: boolean
  /** Only set on the user's next pick: the number of picks until then. */
  readonly picksAway: number | undefined
}

export interface BoardRow {
  readonly round: number
  readonly picks: readonly BoardPick[]
}

export interface BoardPlace {
  readonly column: number
  readonly row: number
}

type Shown = Pick<DraftState, 'picks' | 'players' | 'rounds' | 'teamId' | 'teams'> & {
  readonly currentPick: LiveDraftPick | undefined
  readonly nextUserPick: LiveDraftPick | undefined
  /** The number of picks until `nextUserPick`. */
  readonly picksAway: number
  readonly orderType: string | undefined
}

/**
 * A row for each round. In a snake draft, the board reverses every second row, so that each column
 * is one team.
 */
export const getBoardRows = (shown: Shown): readonly BoardRow[] => {
  const { currentPick, nextUserPick, orderType, players, teams } = shown
  // JavaScript lists integer keys in ascending order, so picks keyed by their number stay in draft
  // order within each round.
  const allPicks = Object.values(shown.picks)

  return shown.rounds.map((round, place) => {
    const picks = allPicks.filter((pick) => pick.round === round)
    const toCell = (pick: LiveDraftPick): BoardPick => {
      const isNext = currentPick && pick.pickNumber === nextUserPick?.pickNumber
      // `false` unless the order is custom; then, or if the label is empty, the pick number is
      // shown instead.
      const picker = orderType === draftOrder.custom && teamLabel(teams[pick.teamId])
      return {
        onclock: pick.pickNumber === currentPick?.pickNumber,
        pickAltText: picker || String(pick.pickNumber),
        pickNumber: getRoundPickNumber({ pick, roundSize: picks.length }),
        pickType: pick.type,
        picksAway: isNext ? shown.picksAway : undefined,
        player: players[pick.playerId ?? ''],
        round,
        selected: pick.teamId === shown.teamId,
      }
    }
    const cells = picks.map(toCell)
    // `place` is the row's index, so the second row, with 1, is the first to be reversed. `cells`
    // is a new array, so reversing it in place changes nothing else. The pick numbers are already
    // set, and round 2 of four teams reads 2.4 to 2.1.
    return {
      picks: orderType === draftOrder.snake && place % 2 ? cells.reverse() : cells,
      round,
    }
  })
}

/** Row and column of the current pick. */
export const getCurrentPlace = (rows: readonly BoardRow[]): BoardPlace | undefined => {
  const row = rows.findIndex(({ picks }) => picks.some(({ onclock }) => onclock))
  // Without a current pick `row` is -1, `rows[-1]` is `undefined`, and so is the result.
  const column = rows[row]?.picks.findIndex(({ onclock }) => onclock)
  return column === undefined ? undefined : { column, row }
}

/**
 * Each run makes a new `currentPlace`, and while following, `useAutoFollow` scrolls again when
 * that object changes, even to the same place. In custom order a column doesn't stand for one
 * team, so the team bar is left out.
 */
const shapeBoard = (shown: Shown) => {
  const rows = getBoardRows(shown)
  return {
    currentPlace: getCurrentPlace(rows),
    hasTeamBar: rows.length > 0 && shown.orderType !== draftOrder.custom,
    rows,
  }
}

/**
 * The two `keptView` functions are made once for each returned selector. Made inside it, they
 * would be new at each call and have nothing to keep.
 */
export const createBoardView = () => {
  const update = keptView(shapeBoard)
  const updatePageView = keptView(draftPageView)
  return ({ draftState }: RootState) => {
    const { picks, players, rounds, teamId, teams } = draftState
    return {
      ...update({
        currentPick: getCurrentPick({ draftState }),
        nextUserPick: getNextUserPick({ draftState, teamId }),
        orderType: getDraftOrderType({ draftState }),
        picksAway: getPicksAway({ draftState, teamId }),
        picks,
        players,
        rounds,
        teamId,
        teams,
      }),
      isRunning: draftState.draftStatus === draftStatus.draft,
      pageView: updatePageView(draftState, trackingValues.view.draftBoard),
    }
  }
}
