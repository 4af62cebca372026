/*
 * Makes up players for the gallery from nothing but their index, so the same count gives the same
 * list in every run. `inventPlayers` calls `inventPlayer` for each index, which picks names,
 * position and club from fixed lists and derives the statistics from `chanceOf`.
 */
import { statAbbreviations } from '@/domain/stats/columns'

export interface InventedPlayer {
  readonly playerId: string
  readonly name: string
  readonly shortName: string
  readonly position: string
  readonly qorTeamAbbr: string
  readonly byeWeek: string
  readonly qorGlobalEntityId: string
  /**
   * `projectedRank` is guaranteed; any other statistic is looked up by its id and may be absent.
   */
  readonly stats: Readonly<Record<string, number>> & { readonly projectedRank: number }
}

const FIRST_NAMES =
  'Aden Bram Caleb Dario Emil Felix Garrett Hugo Ivan Jonas Kellan Leon Marcus Nolan Otis Pierce Quentin Ruben Silas Tobias Uriel Victor Wesley Xander Yannick'.split(
    ' ',
  )
const LAST_NAMES =
  'Abernathy Brightwater Castellane Dunmore Eastlake Fairbairn Greywood Hollowell Ironside Juniper Kestrel Larkspur Merriweather Northgate Oakhurst Pemberton Quillfeather Ravenscroft Stonebridge Thistlewood Underhill Vandermeer Westerfield Yarborough Zimmerline'.split(
    ' ',
  )
const POSITIONS = ['QB', 'RB', 'WR', 'TE', 'WR', 'RB', 'K', 'DEF']
const CLUBS = ['MRB', 'OKM', 'TRV', 'SLK', 'HBR', 'PNC', 'WLD', 'CRS']

/**
 * Wraps around at the end of the list: index 9 of eight positions gives the second, RB. An empty
 * list throws, since a remainder by 0 is NaN.
 */
const pick = <Item>(items: readonly Item[], index: number): Item => {
  const item = items[index % items.length]
  if (item === undefined) throw new Error('Nothing to pick from')
  return item
}

/** A number from 0 to 1 that is always the same for the same player and statistic. */
const chanceOf = (player: number, stat: number) => {
  const wave = Math.sin(player * 12.9898 + stat * 78.233) * 43758.5453
  // `Math.floor` rounds down for negative waves too, so -2.3 gives 0.7 and not -0.3.
  return wave - Math.floor(wave)
}

const inventPlayer = (index: number): InventedPlayer => {
  const firstName = pick(FIRST_NAMES, index)
  // Moves on by one surname after each 25 players. Index 0 is Aden Abernathy and index 25 Aden
  // Brightwater, so names repeat only after 625 players.
  const lastName = pick(LAST_NAMES, index + Math.floor(index / FIRST_NAMES.length))
  // Falls evenly with the index: 1 for the first player, 0.9 at index 300, and below 0 past index
  // 3000.
  const skill = 1 - index / 3000
  const stats = Object.keys(statAbbreviations).map((statId, stat) => [
    statId,
    Math.round(chanceOf(index, stat) * 120 * skill),
  ])
  // The fixed statistics follow the spread so that they win over random ones with the same id.
  // `pts` of the first player lies between 342 and 380. Position, club and bye week all repeat
  // every eight players, so every QB has the same club and week.
  return {
    playerId: `invented-${index + 1}`,
    name: `${firstName} ${lastName}`,
    shortName: `${firstName.charAt(0)}. ${lastName}`,
    position: pick(POSITIONS, index),
    qorTeamAbbr: pick(CLUBS, index),
    byeWeek: String(5 + (index % 8)),
    qorGlobalEntityId: '',
    stats: {
      ...Object.fromEntries(stats),
      pts: Math.round(38000 * skill * (0.9 + chanceOf(index, -1) / 10)) / 100,
      projectedRank: index + 1,
    },
  }
}

export const inventPlayers = (count: number): readonly InventedPlayer[] =>
  Array.from({ length: count }, (_, index) => inventPlayer(index))
