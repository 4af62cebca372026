import { rosterSlotAbbrNameList } from '@/domain/constants'
import type { GameConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'

/** A player for a slot, from the team or from the suggestions. */
interface LineupEntry {
  /** The player's person id. */
  readonly id: string
  readonly points: number | undefined
  readonly rostered: boolean
}

export interface LineupSection {
  readonly id: string
  readonly title: string
  /** Number of players that start in this slot. */
  readonly slotCount: number
  readonly playerPositions: readonly string[]
  readonly data: readonly LineupEntry[]
}

interface OwnPlayer {
  readonly personId: string
  readonly position: string
  readonly rosterSlotId: string
}

interface Sources {
  readonly leagueSettings: Pick<LeagueSettings, 'rosterSlotIds' | 'rosterSlots'> | null | undefined
  readonly pointsOf: (personId: string) => number | undefined
  readonly roster: readonly OwnPlayer[]
  readonly rosterSlots: GameConfig['rosterSlots'] | null | undefined
  readonly suggestions: readonly { readonly id: string; readonly positionId: string }[]
}

interface OpenSection extends LineupSection {
  readonly data: LineupEntry[]
}

const { BN, RES } = rosterSlotAbbrNameList
const pointsIn = ({ points }: LineupEntry) => points || 0
const mostFirst = (one: LineupEntry, other: LineupEntry) => pointsIn(other) - pointsIn(one)

/** The candidates for each starting slot, best first. */
const fillSlots = ({ leagueSettings, pointsOf, roster, rosterSlots, suggestions }: Sources) => {
  const ownIds = new Set(roster.map(({ personId }) => personId))
  const isOnBench = (player: OwnPlayer) => rosterSlots?.[player.rosterSlotId]?.abbr === BN.abbr
  const entryOf = (rostered: boolean) => (id: string) => ({ id, points: pointsOf(id), rostered })

  return (leagueSettings?.rosterSlotIds ?? []).flatMap((id): OpenSection[] => {
    const slot = rosterSlots?.[id]
    if (!slot || slot.abbr === BN.abbr || slot.abbr === RES.abbr) return []
    const playerPositions = slot.playerPositions ?? []
    const [position, ...others] = playerPositions
    const starters = roster.filter(({ rosterSlotId }) => rosterSlotId === id)
    const bench = others.length
      ? []
      : roster.filter((player) => player.position === position && isOnBench(player))
    const suggested = suggestions.filter(
      (suggestion) => suggestion.positionId === id && !ownIds.has(suggestion.id),
    )
    const data = [
      ...[...starters, ...bench].map(({ personId }) => personId).map(entryOf(true)),
      ...suggested.map((suggestion) => suggestion.id).map(entryOf(false)),
    ].sort(mostFirst)
    const slotCount = leagueSettings?.rosterSlots[id]?.num ?? 0
    return [{ data, id, playerPositions, slotCount, title: slot.name ?? '' }]
  })
}

/** Moves the team's players to the flex slot if they would only start there. */
const fillFlexSlot = (flex: OpenSection, byPosition: ReadonlyMap<string, OpenSection>) => {
  const left = flex.playerPositions
    .flatMap((position) => byPosition.get(position) ?? [])
    .flatMap((own) =>
      own.data
        .slice(own.slotCount)
        .filter(({ rostered }) => rostered)
        .map((entry) => ({ entry, own })),
    )
    .sort((one, other) => mostFirst(one.entry, other.entry))
  for (const { entry, own } of left) {
    const worse = flex.data.findIndex((held) => pointsIn(held) < pointsIn(entry))
    const place = worse < 0 ? flex.data.length : worse
    if (place >= flex.slotCount) return
    flex.data.splice(place, 0, entry)
    own.data.splice(own.data.indexOf(entry), 1)
  }
}

/** The best lineup: the starters of each slot, then the players behind them. */
export const shapeLineup = (sources: Sources): readonly LineupSection[] => {
  const sections = fillSlots(sources)
  const byPosition = new Map<string, OpenSection>()
  for (const section of sections) {
    const [position, ...others] = section.playerPositions
    if (position && !others.length) byPosition.set(position, section)
  }
  for (const section of sections) {
    if (section.playerPositions.length > 1) fillFlexSlot(section, byPosition)
  }
  return sections.filter(({ data }) => data.length > 0)
}
