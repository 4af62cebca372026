/*
 * Builds news notes for one player out of the season's data: reports on recent games and, if there
 * is an injury, one note about it. Each note gets a moment of publication, and those still ahead
 * of the season's clock are held back. Nothing is stored, so every call works the notes out again.
 */
import { MINUTE } from '@/util/durations'
import { clubsIn } from '../season/games'
import { nameOf } from '../season/people'
import type { Game, InjuryStatus, Player, Season } from '../season/types'
import { endOf, gamesPlayed, opponentIn, statsInWords } from './playedGames'

const GAMES = 3
const WRITING_TIME = 30 * MINUTE

const INJURIES: Readonly<Record<Exclude<InjuryStatus, ''>, string>> = {
  Q: 'is questionable for the next game',
  D: 'is doubtful for the next game',
  O: 'is out',
  IR: 'is on injured reserve',
}

/** A sentence about the player's next game. */
const outlook = (season: Season, player: Player) => {
  // `find` takes the first match, so this relies on the games being in order of kickoff.
  const next = season.games.find(
    (game) => game.kickoff > season.now() && clubsIn(game).includes(player.clubAbbreviation),
  )
  return next
    ? `The next game is in week ${next.week}, ${opponentIn(season, player, next).place}.`
    : 'The season is over.'
}

const gameReport = (season: Season, player: Player, game: Game) => {
  const { place } = opponentIn(season, player, game)
  const stats = statsInWords(player, season.stats(player.id, game.week))
  return `${nameOf(player)} ${place} in week ${game.week}: ${stats || 'no stats to speak of'}.`
}

/** Reports about the player's last games and injury, newest first. */
export const newsOf = (season: Season, player: Player) => {
  const reports = gamesPlayed(season, player)
    .slice(0, GAMES)
    .map((game) => ({
      id: `${player.id}-${game.week}`,
      at: endOf(season, game) + WRITING_TIME,
      body: gameReport(season, player, game),
    }))
  // The empty injury status is falsy, so it yields no note and `INJURIES` needs no text for it. If
  // `ruledOutAt` has no moment, the note is dated to the start of the current week.
  const injury = player.injury && {
    id: `${player.id}-injury`,
    at: season.ruledOutAt(player) ?? season.week(season.currentWeek()).startsAt,
    body: `${nameOf(player)} ${INJURIES[player.injury]}.`,
  }
  return [...(injury ? [injury] : []), ...reports]
    .filter(({ at }) => at <= season.now())
    .toSorted((one, other) => other.at - one.at)
    .map(({ id, at, body }) => ({
      noteId: id,
      publishedTimestamp: new Date(at).toISOString(),
      body,
      analysis: outlook(season, player),
      source: 'league',
    }))
}
