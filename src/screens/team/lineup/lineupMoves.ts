/*
 * Works out where a player in a chosen roster place can move, and prepares what a screen needs to
 * show and save each option. `getLineupMoves` adds the selected league and team to the week, takes
 * the needed slices from the state and passes them to `shapeMoves`. That finds the source slot in
 * the roster, then builds a card, the edits and the slot configs for every target, grouped by
 * section. The `edits` and `slots` of an option and the shared `id` are what `moveInLineup` takes.
 */
import {
  getCurrentSeason,
  hasWeekGamesRunning,
  hidesPlayerRank,
  isWeekUnderWay,
} from '@/domain/game/selectors'
import { getLeagueSettings } from '@/domain/league/selectors'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import { getLineupEdits } from '@/domain/roster/lineupEdits'
import { filterMoveablePlayers } from '@/domain/roster/moves'
import { ROSTER_GROUPS } from '@/domain/roster/rosterSections'
import type { TeamRosterSlot } from '@/domain/roster/types'
import { getTeamRoster, type TeamWeek } from '@/domain/roster/weekRosters'
import { getSelectedLeagueTeamUserId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { getRosterMyTeamPlayerCardProps } from '../playerCards/playerCardState'
import type { EditedPlace } from './lineupRoutes'

const slicesOf = sliceReader(...FIGURES, 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

/**
 * Takes slices and plain values in place of the whole state, so a new slice needed here also has
 * to be named in `slicesOf`.
 */
const shapeMoves = keptView(
  (slices: Slices, teamWeek: TeamWeek, edited: Omit<EditedPlace, 'week'>) => {
    const { gameState, leagueState, teamRosterState } = slices
    const gameConfig = gameState.vuzazadConfig
    const leagueSettings = getLeagueSettings({ leagueId: teamWeek.leagueId, leagueState })
    const scoringConfig = getScoringConfig({ gameConfig, leagueSettings })
    // League, team, week and season together. The roster, the cards and the edits all use this one
    // `id`, and saving a move with it keeps the request on the same team and week.
    const id = { ...teamWeek, season: getCurrentSeason(gameState) }
    const teamRoster = getTeamRoster({ gameConfig, id, leagueSettings, teamRosterState })

    const cardOf = (rosterSlot: TeamRosterSlot) =>
      getRosterMyTeamPlayerCardProps({ ...slices, id, rosterSlot, scoringConfig })

    // Both slot configs go with each option because a swap moves two players, and the message
    // after the save looks up the slot names in them.
    const sectionsFrom = (sourceSlot: TeamRosterSlot) => {
      const move = { ...slices, ...id, leagueSettings, sourceSlot, teamRoster }
      const targets = filterMoveablePlayers(move)
      // Filters twice: first targets that would change nothing, then groups left without targets.
      // If one group has three targets and one of them gives no edits, two are shown; if none
      // gives edits, its title goes too.
      return ROSTER_GROUPS.map(([title, place]) => ({
        title,
        data: targets[place]
          .map((targetSlot) => ({
            card: cardOf(targetSlot),
            edits: getLineupEdits({ ...move, targetSlot }),
            slots: [sourceSlot.slotConfig, targetSlot.slotConfig],
          }))
          .filter(({ edits }) => edits.length > 0),
      })).filter(({ data }) => data.length > 0)
    }

    const { bench, reserve, starters } = teamRoster
    // Player and slot must both match. If the player has since moved from a starting slot to the
    // bench, the slot differs, nothing is found, and the result has no source and no sections.
    const source = [...starters, ...bench, ...reserve].find(
      ({ slot }) => slot.playerId === edited.playerId && slot.rosterSlotId === edited.rosterSlotId,
    )
    return {
      areGamesRunning: hasWeekGamesRunning({ gameState, week: id.week }),
      hidePlayerRank: hidesPlayerRank(slices.gameState),
      id,
      isUnderWay: isWeekUnderWay({ gameState, week: id.week }),
      /** `undefined` if the player is no longer in this place. */
      source: source && cardOf(source),
      sections: source ? sectionsFrom(source) : [],
    }
  },
)

/** All possible moves to or from the place that is being changed. */
export const getLineupMoves = (state: RootState, { week, ...edited }: EditedPlace) => {
  // The team comes from the current selection, not from the edited place, which only brings the
  // week and the slot's own fields.
  const { leagueId, teamId } = getSelectedLeagueTeamUserId(state)
  return shapeMoves(slicesOf(state), { leagueId, teamId, week }, edited)
}

export type LineupMoves = ReturnType<typeof getLineupMoves>
/**
 * Derived from the returned data, so a field added to an option above appears here by itself.
 */
export type LineupMove = LineupMoves['sections'][number]['data'][number]
