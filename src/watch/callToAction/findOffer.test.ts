/*
 * Tests which stream is offered and how long to wait before looking again. Both functions under
 * test get their data and the time as arguments, so no clock or store is faked. Each row changes a
 * part of shared sample data and leaves the rest alone.
 */
import { gameDetailsOf, hoursFromNow, NOW, sampleSources } from '@/testing/video/sampleSources'
import type { ChannelSources } from '../channelSources'
import { findOffer, type Wishes } from './findOffer'
import { getPollInterval } from './gamesInPlay'

const { liveVideoState, qorState } = sampleSources
const { liveStreams = [] } = liveVideoState
const { currentWeekGames = [] } = qorState
/**
 * Leaves out streams by title, so that a kind of show further down the order gets its turn.
 */
const without = (...titles: readonly string[]) => ({
  liveVideoState: {
    liveStreams: liveStreams.filter(({ title = '' }) => !titles.includes(title)),
  },
})
/**
 * A game without details counts as "PREGAME", so with an empty list none is in play.
 */
const nobodyPlays = { qorState: { ...qorState, gameDetails: [] } }
const SHOWS = ['studio', 'kickoff show', 'warm-up', 'other warm-up', 'QOR Network', 'wrap-up']

/**
 * The id 77 isn't that of a game of the week, so the match has to come from both clubs'
 * abbreviations, each on its own side.
 */
const numberedByTheGame = {
  qorState: {
    ...nobodyPlays.qorState,
    qorGames: { 77: { awayTeam: { qorTeamId: 'a' }, homeTeam: { qorTeamId: 'b' } } },
    qorTeams: { a: { abbr: 'GULLS' }, b: { abbr: 'SQUIDS' } },
  },
}

// The rows follow the order of preference: games, then shows, then the channel. A requested game
// shuts out other games and shows, but not the channel.
test.each<[string, Partial<ChannelSources>, Wishes, string | undefined]>([
  ['a game in play', {}, {}, 'game second'],
  ['the requested game', nobodyPlays, { qorGameId: 'first' }, 'game first'],
  ['the requested game, found by its clubs', numberedByTheGame, { qorGameId: '77' }, 'game first'],
  ['no other game or show before the requested game starts', {}, { qorGameId: 'late' }, undefined],
  ['a show of this app', nobodyPlays, {}, 'digitalShow studio-playback'],
  ['a pregame show', { ...nobodyPlays, ...without('studio') }, {}, 'pregameshow warm-up-playback'],
  [
    'a postgame show',
    { ...nobodyPlays, ...without(...SHOWS.slice(0, -1)) },
    { showBrivio: true },
    'postgameshow wrap-up-playback',
  ],
  ['the Brivio channel', {}, { qorGameId: 'late', showBrivio: true }, 'brivio brivio'],
  [
    'no Brivio channel unless it is allowed',
    { ...nobodyPlays, ...without(...SHOWS) },
    {},
    undefined,
  ],
])('the button offers %s', (_name, changes, wishes, offered) => {
  const offer = findOffer({ ...sampleSources, ...changes }, wishes)
  // Joins type and id so that one string checks both; no offer becomes `undefined`.
  expect(offer ? `${offer.streamType} ${offer.streamId}` : undefined).toBe(offered)
})

const HOUR = 3_600_000
const gameAt = (hours: number) =>
  currentWeekGames.slice(0, 1).map((game) => ({ ...game, gameTime: hoursFromNow(hours) }))

// A kickoff 0.01 hours ago is 36 seconds late and still due, hence a minute. One four hours ago is
// past and drops out, leaving the limit of a day, which also cuts short the 60 days of the
// off-season.
test.each([
  ['after a minute at half-time', -2, 'HALFTIME', 60_000],
  ['at the next kickoff', 3, 'PREGAME', 3 * HOUR],
  ['after a minute if a game starts late', -0.01, 'PREGAME', 60_000],
  ['after a day if the last game is over', -4, 'FINAL', 24 * HOUR],
  ['after a day in the off-season', 60 * 24, 'PREGAME', 24 * HOUR],
])('the next search comes %s', (_name, kickoff, phase, pause) => {
  const gameDetails = gameDetailsOf({ second: phase })
  expect(getPollInterval({ currentWeekGames: gameAt(kickoff), gameDetails }, NOW)).toBe(pause)
})
