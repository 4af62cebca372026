import { FORCE_BX_OBJECT } from '@/config/constants/liveStreams'
import { MINUTE } from '@/util/durations'
import type { Game, Season } from '../season/types'
import { endOf } from '../vuzazad/playerFeats'

/** What a live stream shows for a while. */
export interface Program {
  readonly id: string
  readonly title: string
  /** In epoch milliseconds. */
  readonly startsAt: number
  readonly contentType: 'GAME' | 'SPORTSNON-EVENT'
  readonly network: string
  readonly gameId?: string
}

/** The whip-around channel is always on air and goes by two ids. */
const CHANNEL = [FORCE_BX_OBJECT.mcpID, FORCE_BX_OBJECT.externalId] as const
export const CHANNEL_ID = CHANNEL[0]

const SHOWS = ['From stadium to stadium', 'Inside the last twenty yards', 'The kicks of the day']
const SHOW_TIME = 5 * MINUTE

const showAt = (slot: number): Program => ({
  contentType: 'SPORTSNON-EVENT',
  id: `${CHANNEL_ID}-${slot}`,
  network: FORCE_BX_OBJECT.hostNetwork,
  startsAt: slot * SHOW_TIME,
  title: SHOWS[slot % SHOWS.length] ?? '',
})

const channelPrograms = (season: Season) => {
  const slot = Math.floor(season.now() / SHOW_TIME)
  return [showAt(slot - 1), showAt(slot)]
}

const PREGAME_SHOW = 30 * MINUTE
/** A stream stays on air for those who are a little behind. */
const AFTERMATH = 15 * MINUTE

/** The player knows by this title that a game is over. */
const END = 'ENDGAME'

export const gameTitle = (season: Season, { awayAbbreviation, homeAbbreviation }: Game) =>
  `${season.club(awayAbbreviation).nickName} at ${season.club(homeAbbreviation).nickName}`

export const gameStreamId = ({ qorGameId }: Game) => `live-${qorGameId}`

const gamePrograms = (season: Season, game: Game) => {
  const program = (part: string, title: string, startsAt: number): Program => ({
    contentType: part === 'game' ? 'GAME' : 'SPORTSNON-EVENT',
    gameId: game.id,
    id: `${gameStreamId(game)}-${part}`,
    network: game.network,
    startsAt,
    title,
  })
  const title = gameTitle(season, game)
  const isOver = season.gameState(game).phase === 'FINAL'
  return [
    program('pregame', `Before ${title}`, game.kickoff - PREGAME_SHOW),
    program('game', title, game.kickoff),
    ...(isOver ? [program('end', END, endOf(season, game))] : []),
  ].filter(({ startsAt }) => startsAt <= season.now())
}

/** What a live stream has shown until now, the present program last; nothing unless it is on air. */
export const findPrograms = (season: Season, id: string): readonly Program[] => {
  if (CHANNEL.some((one) => one === id)) return channelPrograms(season)
  const game = season.games.find((one) => gameStreamId(one) === id)
  const programs = game ? gamePrograms(season, game) : []
  const last = programs.at(-1)
  const isOffAir = last?.title === END && last.startsAt + AFTERMATH < season.now()
  return isOffAir ? [] : programs
}

/** A program by its own id, which begins with that of its stream. */
export const findProgram = (season: Season, id: string): Program | undefined =>
  findPrograms(season, id.slice(0, id.lastIndexOf('-'))).find((program) => program.id === id)
