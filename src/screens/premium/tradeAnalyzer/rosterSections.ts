/*
 * Builds the titled lists of players that show what a trade changes for one team, first at the
 * position it gains and then at the one it gives up. Sections without players are left out, so
 * callers can pass undefined players.
 */
import type { VuzazadPlayer } from '@/domain/player/types'

type Player = VuzazadPlayer | undefined

interface Exchange {
  /** The league's best player at the new player's position. */
  readonly best: Player
  readonly gets: Player
  readonly gives: Player
  readonly roster: readonly VuzazadPlayer[]
}

const WORDS = {
  ours: { gets: 'You improve at', gives: 'you trade away', whose: 'Your' },
  theirs: { gets: 'They improve at', gives: 'they trade away', whose: 'Their' },
} as const

export type TradeSide = keyof typeof WORDS

/** Sections with a team's players at the positions of the traded players. */
export const getRosterSections = (side: TradeSide, { best, gets, gives, roster }: Exchange) => {
  const words = WORDS[side]
  const at = gets?.position ?? ''
  const from = gives?.position ?? ''
  const depthOf = (position: string) => roster.filter((player) => player.position === position)
  // In a trade of a WR for a WR, both depth lists would hold the same players, so the last one is
  // emptied.
  const sections = [
    { title: `${words.gets} ${at}`, players: [gets] },
    { title: `${words.whose} ${at} Depth`, players: depthOf(at) },
    { title: `Compared to the #1 ${at}`, players: [best] },
    { title: `The ${from} ${words.gives}`, players: [gives] },
    { title: `${words.whose} ${from} depth`, players: from === at ? [] : depthOf(from) },
  ]
  // Undefined players have to go first: `[undefined]` has length 1 and would otherwise keep its
  // section.
  return sections
    .map(({ players, title }) => ({
      players: players.filter((player) => player !== undefined),
      title,
    }))
    .filter(({ players }) => players.length > 0)
}

export type RosterSection = ReturnType<typeof getRosterSections>[number]
