import type { FreeToPlayGame } from '@/components/freeToPlay/games'

/** Slug of the editorial entry → game. */
export const FREE_TO_PLAY_GAME_SLUGS: ReadonlyMap<string, FreeToPlayGame> = new Map([
  ['sunday-picks', 'sundaypicks'],
  ['card-pack', 'cardpack'],
] as const)

export const DEFAULT_GAME: FreeToPlayGame = 'sundaypicks'

/** Texts before and after the user has entered the game. */
export const FREE_TO_PLAY_BUTTON_TEXTS: Readonly<
  Record<FreeToPlayGame, readonly [string, string]>
> = {
  sundaypicks: ['Play now', 'Playing'],
  cardpack: ['Open pack', 'Pack opened'],
  bracket: ['Make picks', 'Picks are in'],
}
