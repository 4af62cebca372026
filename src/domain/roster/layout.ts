/*
 * Turns a flat list of roster entries into starters, bench and reserve. The league's settings give
 * the number and order of slots, and the catalogue `rosterSlots` gives each slot's configuration.
 * `getTeamRoster` takes entries out of one shared list while it fills the sections, so its steps
 * depend on their order. `getMatchupRoster` lays out both teams this way and pairs them row by
 * row.
 */
import { benchRosterSlotConfig, reserveRosterSlotConfig } from '@/domain/constants'
import type { GameConfig, RosterSlotConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import { isBenchSlotId, isLineupSlotId, isReserveSlotId, isStarterSlotId } from './slots'
import type { MatchupRosterRow, RosterPlayerSlot, TeamRoster, TeamRosterSlot } from './types'

type Settings = Partial<Pick<LeagueSettings, 'rosterSlotIds' | 'rosterSlots'>> | null | undefined
type Catalogue = GameConfig['rosterSlots'] | null | undefined

interface InLeague {
  readonly leagueSettings: Settings
  readonly rosterSlots: Catalogue
}

export const isEmptySlot = ({ playerId }: RosterPlayerSlot): boolean => !playerId

/**
 * A missing `num` counts as 0, and so do missing settings. With 1 QB, 2 RB, 1 W/R and 2 bench
 * slots, counting the lineup slots gives 6.
 */
const getSlotCount = (leagueSettings: Settings, counts: (slotId: string) => boolean) =>
  Object.entries(leagueSettings?.rosterSlots ?? {})
    .filter(([slotId]) => counts(slotId))
    .reduce((sum, [, { num }]) => sum + (num ?? 0), 0)

/** Maximum number of players outside the reserve. */
export const getMaxRosterSize = ({ leagueSettings }: { readonly leagueSettings: Settings }) =>
  getSlotCount(leagueSettings, isLineupSlotId)

/** Ids of the players outside the reserve. */
export const getLineupPlayerIds = ({ bench, starters }: TeamRoster) =>
  [...starters, ...bench].map(({ slot }) => slot.playerId).filter(Boolean)

/**
 * Strictly greater, so that one more player fits: with 6 places, 5 players give true and 6 give
 * false.
 */
export const isUnderMaxRosterSize = ({
  leagueSettings,
  teamRoster,
}: {
  readonly leagueSettings: Settings
  readonly teamRoster: TeamRoster
}): boolean => getMaxRosterSize({ leagueSettings }) > getLineupPlayerIds(teamRoster).length

/**
 * The entries are all the same object, so changing one would change the others.
 */
const repeat = (slotConfig: RosterSlotConfig, count: number): RosterSlotConfig[] =>
  Array.from({ length: Math.max(0, count) }, () => slotConfig)

/** One slot for each starter, in the league's order, such as QB, RB, RB, W/R. */
export const getStarterSlots = ({ leagueSettings, rosterSlots }: InLeague): RosterSlotConfig[] =>
  (leagueSettings?.rosterSlotIds ?? []).filter(isStarterSlotId).flatMap((slotId) => {
    // An id that isn't in the catalogue gives no slots. The order has to come from
    // `rosterSlotIds`, because an object lists integer keys in ascending order, whatever the
    // league's order is.
    const slotConfig = rosterSlots?.[slotId]
    return slotConfig ? repeat(slotConfig, leagueSettings?.rosterSlots?.[slotId]?.num ?? 0) : []
  })

const emptySlot = ({ positionCategory, rosterSlotId }: RosterSlotConfig): RosterPlayerSlot => ({
  isEditable: true,
  isReserveStatus: isReserveSlotId(rosterSlotId),
  playerId: '',
  positionCategory,
  rosterSlotId,
})

/** Puts a team's players into the league's slots. Free slots have an empty `playerId`. */
export const getTeamRoster = ({
  leagueSettings,
  roster,
  rosterSlots,
}: InLeague & { readonly roster: readonly RosterPlayerSlot[] }): TeamRoster => {
  // A copy, because `fill` removes entries from it and the caller's roster must stay as it is.
  const left = [...roster]
  const fill = (slotConfig: RosterSlotConfig): TeamRosterSlot => {
    // Takes the first entry left for this slot id and removes it, so two RB slots get two
    // different players, in roster order.
    const index = left.findIndex(({ rosterSlotId }) => rosterSlotId === slotConfig.rosterSlotId)
    const [slot] = index < 0 ? [] : left.splice(index, 1)
    return { slot: slot ?? emptySlot(slotConfig), slotConfig }
  }
  const benchSlot = rosterSlots?.[benchRosterSlotConfig.rosterSlotId] ?? benchRosterSlotConfig
  const reserveSlot = rosterSlots?.[reserveRosterSlotConfig.rosterSlotId] ?? reserveRosterSlotConfig

  const starters = getStarterSlots({ leagueSettings, rosterSlots }).map(fill)
  // Has to run before `surplus` reads `left`, or bench players would be listed twice. With 2 slots
  // and 3 bench players, it takes 2 and leaves the third as surplus.
  const bench = repeat(benchSlot, getSlotCount(leagueSettings, isBenchSlotId)).map(fill)
  // All players on the bench are shown, even if there are more players than slots.
  const surplus = left
    .filter(({ rosterSlotId }) => isBenchSlotId(rosterSlotId))
    .map((slot) => ({ slot, slotConfig: benchSlot }))
  // Entries still in `left` after this, such as a second player for a single QB slot, aren't part
  // of the result.
  const reserve = repeat(reserveSlot, getSlotCount(leagueSettings, isReserveSlotId)).map(fill)
  return { starters, bench: [...bench, ...surplus], reserve }
}

const getPlayerIds = (rows: readonly MatchupRosterRow[]) =>
  rows
    .flatMap(({ awaySlot, homeSlot }) => [homeSlot.playerId, awaySlot?.playerId ?? ''])
    .filter(Boolean)

/** The two teams of a matchup, with a row for each slot of the home team. */
export const getMatchupRoster = ({
  awayTeamRoster,
  homeTeamRoster,
  matchup,
  ...inLeague
}: InLeague & {
  readonly awayTeamRoster: readonly RosterPlayerSlot[]
  readonly homeTeamRoster: readonly RosterPlayerSlot[]
  readonly matchup: VuzazadMatchup
}) => {
  const away = getTeamRoster({ ...inLeague, roster: awayTeamRoster })
  const home = getTeamRoster({ ...inLeague, roster: homeTeamRoster })
  const { awayTeamId, homeTeamId, id } = matchup

  // Pairing by index works because both teams are laid out with the same settings. Only the
  // benches can differ in length, through surplus players: `awaySlot` is undefined where the away
  // bench is shorter, and rows beyond the home bench are left out.
  const rowsOf = (section: keyof TeamRoster): MatchupRosterRow[] =>
    home[section].map(({ slot, slotConfig }, index) => ({
      awaySlot: away[section][index]?.slot,
      awayTeamId,
      homeSlot: slot,
      homeTeamId,
      rosterSlotConfig: slotConfig,
    }))

  const [starters, bench, reserve] = [rowsOf('starters'), rowsOf('bench'), rowsOf('reserve')]
  return {
    id,
    starters,
    bench,
    reserve,
    playerIds: {
      starters: getPlayerIds(starters),
      bench: getPlayerIds(bench),
      reserve: getPlayerIds(reserve),
    },
  }
}

export type MatchupRosterLayout = ReturnType<typeof getMatchupRoster>
