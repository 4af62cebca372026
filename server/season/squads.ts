import type { Player, Position } from './types'

interface Share {
  readonly player: Player
  readonly share: number
}

/** A club's players in one week, and how often each one gets the ball. */
export interface Squad {
  readonly quarterback: Player
  readonly kicker: Player
  readonly returner: Player
  readonly teamDefence: Player
  readonly carriers: readonly Share[]
  readonly targets: readonly Share[]
  readonly defenders: readonly Player[]
}

/** Position → shares of the runs, in the order of the depth chart. */
const CARRIES: Readonly<Partial<Record<Position, readonly number[]>>> = {
  QB: [12],
  RB: [58, 24, 8],
  WR: [2, 1],
}
const TARGETS: Readonly<Partial<Record<Position, readonly number[]>>> = {
  RB: [11, 6, 2],
  WR: [25, 19, 13, 5, 2],
  TE: [17, 6, 1],
}

/** Position → number of defenders who play in a game. */
const DEFENDERS: Readonly<Partial<Record<Position, number>>> = { DL: 5, LB: 4, DB: 6 }

export const isPlaying = ({ outSinceWeek }: Player, week: number) =>
  outSinceWeek === null || week < outSinceWeek

const shareOf = (
  shares: Readonly<Partial<Record<Position, readonly number[]>>>,
  player: Player,
  place: number,
) => (shares[player.position]?.[place] ?? 0) * (0.6 + player.rating * 0.6)

export interface Usage {
  readonly carries: number
  readonly targets: number
}

/**
 * Player id → share of the club's runs and passes in that week. The next player at the position
 * takes over an injured one's share.
 */
export const usageOf = (clubPlayers: readonly Player[], week: number): Map<string, Usage> => {
  const places = new Map<Position, number>()
  const usage = clubPlayers
    .filter((player) => isPlaying(player, week))
    .map((player) => {
      const place = places.get(player.position) ?? 0
      places.set(player.position, place + 1)
      const carries = shareOf(CARRIES, player, place)
      return { id: player.id, carries, targets: shareOf(TARGETS, player, place) }
    })
  const sum = (what: keyof Usage) => usage.reduce((total, share) => total + share[what], 0)
  const [carries, targets] = [sum('carries'), sum('targets')]
  return new Map(
    usage.map((share) => [
      share.id,
      { carries: share.carries / carries, targets: share.targets / targets },
    ]),
  )
}

const mostLikely = (shares: readonly Share[], count: number) =>
  shares
    .toSorted((one, other) => other.share - one.share)
    .slice(0, count)
    .map(({ player }) => player)

/** Position → number of defenders on the field in one play. */
const DEFENCE_OF_A_PLAY = { DL: 4, LB: 3, DB: 4 } as const

/** Ids of the players on the field in a play; those who take part in it come first. */
export const onTheField = (
  offence: Squad,
  defence: Squad,
  { credits }: { readonly credits: readonly { readonly playerId: string }[] },
): string[] => {
  const acting = new Set(credits.map(({ playerId }) => playerId))
  const actingFirst = (players: readonly Player[], count: number) =>
    [...new Set([...players.filter(({ id }) => acting.has(id)), ...players])].slice(0, count)
  const receivers = mostLikely(offence.targets, offence.targets.length)
  const backs = mostLikely(offence.carriers, offence.carriers.length)
  const formation = acting.has(offence.kicker.id)
    ? [offence.kicker]
    : [offence.quarterback, ...actingFirst(backs, 1), ...actingFirst(receivers, 4)]
  const defenders = Object.entries(DEFENCE_OF_A_PLAY).flatMap(([position, count]) =>
    actingFirst(
      defence.defenders.filter((player) => player.position === position),
      count,
    ),
  )
  const players = [...formation, defence.teamDefence, ...defenders].map(({ id }) => id)
  return [...new Set([...acting, ...players])]
}

export const pickSquad = (clubPlayers: readonly Player[], week: number): Squad => {
  const usage = usageOf(clubPlayers, week)
  const healthy = (position: Position) =>
    clubPlayers.filter((player) => player.position === position && isPlaying(player, week))
  const first = (position: Position) => {
    const [player] = healthy(position)
    if (!player) throw new Error(`No ${position} can play in week ${week}`)
    return player
  }
  const sharesOf = (what: keyof Usage): Share[] =>
    clubPlayers
      .map((player) => ({ player, share: usage.get(player.id)?.[what] ?? 0 }))
      .filter(({ share }) => share > 0)

  return {
    quarterback: first('QB'),
    kicker: first('K'),
    returner: healthy('WR').at(-1) ?? first('RB'),
    teamDefence: first('DEF'),
    carriers: sharesOf('carries'),
    targets: sharesOf('targets'),
    defenders: (['DL', 'LB', 'DB'] as const).flatMap((position) =>
      healthy(position).slice(0, DEFENDERS[position]),
    ),
  }
}
