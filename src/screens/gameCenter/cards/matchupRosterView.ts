/*
 * Turns the store's data for one matchup into what a roster screen draws: the player profiles of
 * both teams and the sections of paired away and home places. The layout is worked out first; the
 * players found in it then supply both the profiles and a map of card props by player id. The
 * sections are built last, by looking up each slot's player in that map. The exported factory
 * wraps all this so that results can be kept between calls.
 */
import type { GameConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import { getPlayerCardProps } from '@/domain/player/cards'
import { getProfiles } from '@/domain/player/profiles'
import type { PlayerState } from '@/domain/player/types'
import type { PlayerStatsState } from '@/domain/playerStats/types'
import type { ScoringConfig } from '@/domain/points/types'
import type { QorState } from '@/domain/qor/types'
import type { MatchupRosterLayout } from '@/domain/roster/layout'
import { getMatchupPlayers, type RosterPlayerEntry } from '@/domain/roster/rosterPlayers'
import type { MatchupRosterRow } from '@/domain/roster/types'
import { getMatchupRoster } from '@/domain/roster/weekRosters'
import type { TeamRosterState } from '@/domain/teamRoster/types'
import { areSlicesSame, keptView } from '@/store/keptView'

interface Sources {
  readonly gameConfig: GameConfig | null | undefined
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly matchup: VuzazadMatchup | null | undefined
  readonly playerState: Pick<PlayerState, 'players'>
  readonly playerStatsState: PlayerStatsState
  readonly qorState: QorState
  readonly scoringConfig: ScoringConfig | null | undefined
  readonly teamRosterState: Pick<TeamRosterState, 'teamRosters'>
}

/**
 * Fixes the order of the sections on the screen. Each name is also a key of the layout.
 */
const SECTIONS = ['starters', 'bench', 'reserve'] as const

type Cards = ReadonlyMap<string, ReturnType<typeof getPlayerCardProps>>

/**
 * Entries without a known player are left out and so have no card in the map. Of the matchup only
 * its `id` is passed on; the rest of the sources go along whole. Should a player id occur twice,
 * the later entry wins.
 */
const getCards = (
  entries: readonly RosterPlayerEntry[],
  { matchup: { id }, ...inWeek }: Sources & { readonly matchup: VuzazadMatchup },
): Cards =>
  new Map(
    entries
      .filter(({ player }) => player)
      .map(({ playerId, slot }) => [
        playerId,
        getPlayerCardProps({ ...inWeek, id, playerId, slotConfig: slot ?? undefined }),
      ]),
  )

const shapeSections = (layout: MatchupRosterLayout, cards: Cards) => {
  const placeOf = (
    slot: MatchupRosterRow['awaySlot'],
    teamId: string | undefined,
    slotAbbr: string,
  ) => {
    // A missing slot is passed through as it is, so a row can have a place on one side only.
    if (!slot) return slot
    const { playerId } = slot
    // A slot whose player has no card becomes an `empty` place. `blank` is something else: it
    // marks a side without a team. These fields come after the spread, so they override card props
    // of the same name.
    return { ...(cards.get(playerId) ?? { empty: true }), blank: !teamId, playerId, slotAbbr }
  }

  // Sections without rows are dropped, so a matchup with nobody in reserve has no such section.
  // Both places of a row share one slot abbreviation.
  return SECTIONS.filter((name) => layout[name].length > 0).map((name) => ({
    name,
    playerIds: layout.playerIds[name],
    rows: layout[name].map(
      ({ awaySlot, awayTeamId, homeSlot, homeTeamId, rosterSlotConfig: { abbr } }) => ({
        away: placeOf(awaySlot, awayTeamId, abbr),
        home: placeOf(homeSlot, homeTeamId, abbr),
      }),
    ),
  }))
}

const shapeView = ({ matchup, ...sources }: Sources) => {
  // Without a matchup the view has the same shape with empty lists, so callers need no null check.
  if (!matchup) return { awayPlayers: [], homePlayers: [], sections: [] }
  const { playerState } = sources
  const layout = getMatchupRoster({ ...sources, matchup })
  const { awayPlayers, homePlayers } = getMatchupPlayers({ matchupRoster: layout, playerState })
  const inCarousel = (entries: readonly RosterPlayerEntry[]) =>
    getProfiles(
      entries.map(({ playerId }) => playerId),
      playerState,
    )
  return {
    awayPlayers: inCarousel(awayPlayers),
    homePlayers: inCarousel(homePlayers),
    sections: shapeSections(
      layout,
      getCards([...awayPlayers, ...homePlayers], { ...sources, matchup }),
    ),
  }
}

/**
 * These types are derived from the functions above, so a field added to a place or section there
 * shows up here by itself.
 */
export type MatchupRosterView = ReturnType<typeof shapeView>
export type MatchupRosterSection = MatchupRosterView['sections'][number]
export type MatchupPlace = MatchupRosterSection['rows'][number]['home']

/**
 * Shapes the players of both teams. Unchanged parts stay the same objects. Each `MatchupRoster`
 * needs a function of its own, since each may show another matchup.
 */
export const createMatchupRosterView = () => keptView(shapeView, areSlicesSame)
