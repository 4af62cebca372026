/*
 * Provides one fixed set of channel data for tests: streams, games, team records and settings, all
 * placed around the moment `NOW`. Times are given as hours relative to `NOW`, so the sample
 * doesn't depend on the real clock. Streams and games are tied together by the game's id, and
 * games and records by the team's id.
 */
import type { LiveStream } from '@/domain/liveVideo/types'
import { getInitialQorState } from '@/domain/qor/qorSlice'
import type { QorState } from '@/domain/qor/types'
import { getInitialConfigState } from '@/store/configSlice'
import { HOUR } from '@/util/durations'
import type { ChannelSources } from '@/watch/channelSources'

// A Sunday with two games on air.

export const NOW = Date.parse('2031-09-07T18:00:00Z')

/**
 * Negative hours lie before `NOW`: -2 is 16:00 UTC on the same day.
 */
export const hoursFromNow = (hours: number) => new Date(NOW + hours * HOUR).toISOString()

/** A stream that is live between these hours, counted from `NOW`. */
export const sampleStream = (
  name: string,
  from: number,
  to: number,
  more: LiveStream = {},
): LiveStream => ({
  contentType: 'GAME',
  endTime: hoursFromNow(to),
  hostNetwork: 'DUZ',
  mcpObjectId: name,
  mcpPlaybackId: `${name}-playback`,
  startTime: hoursFromNow(from),
  title: name,
  ...more,
})

/**
 * The id `gulls` gives the abbreviation `GULLS` and the nickname `The gulls`.
 */
const club = (id: string) => ({ abbreviation: id.toUpperCase(), id, nickName: `The ${id}` })

const game = (id: string, kickoff: number, away: string, home: string) => ({
  awayTeam: club(away),
  gameTime: hoursFromNow(kickoff),
  homeTeam: club(home),
  id,
  networkChannels: ['DUZ'],
  week: {},
})

type Phases = Readonly<Record<string, string>>

/**
 * Makes one entry for each key: `{ first: 'INGAME' }` becomes a single item with the `gameId`
 * "first", that phase and no start time.
 */
export const gameDetailsOf = (phases: Phases): NonNullable<QorState['gameDetails']> =>
  Object.entries(phases).map(([gameId, phase]) => ({ gameId, phase, startTime: null }))

/**
 * Each record has two losses, so `record('squids', 7, 1)` means 7 wins, 2 losses and 1 tie. The
 * names come from `club`, which keeps them equal to those of the teams in `game`.
 */
const record = (teamId: string, overallWin: number, overallTie = 0) => {
  const { abbreviation, nickName } = club(teamId)
  const counts = { overallLoss: 2, overallTie, overallWin }
  return { ...counts, abbreviation, fullName: nickName, nickName, teamId }
}

/**
 * At `NOW`, `late game` hasn't begun and `old wrap-up` is already over; the other streams are on
 * air. The game `first` has three streams that differ in their network, while `without a stream`
 * has none with its id. Only `first` and `second` have game details, and only the teams of `first`
 * have records. The settings under `bootstrap` are all strings, even those that hold JSON, so a
 * reader has to parse them.
 */
export const sampleSources: ChannelSources = {
  configState: {
    ...getInitialConfigState(),
    bootstrap: {
      'alt.stream.order': '{"VEDOVA2": 1, "VEDOVA1": 2}',
      'alt.streams.networks': 'VEDOVA1,VEDOVA2',
      'digital.vuzazad.shows.0.title': 'Razedod Live!',
      'pregame.shows.order': '{"FOX": 1, "DUZ": 2}',
    },
  },
  isKeyEnabled: () => true,
  liveVideoState: {
    liveStreams: [
      sampleStream('late game', 2, 5, { gameId: 'late' }),
      sampleStream('second', -1, 2, { gameId: 'second' }),
      sampleStream('first in numbers', -2, 1, { gameId: 'first', hostNetwork: 'VEDOVA1' }),
      sampleStream('first', -2, 1, { gameId: 'first' }),
      sampleStream('first in pictures', -2, 1, { gameId: 'first', hostNetwork: 'VEDOVA2' }),
      sampleStream('warm-up', -1, 1, { contentType: 'PREGAMESHOW' }),
      sampleStream('kickoff show', -1, 1, { contentType: 'PREGAMESHOW', hostNetwork: 'FOX' }),
      sampleStream('other warm-up', -1, 1, { contentType: 'PREGAMESHOW', hostNetwork: 'VEDOVA1' }),
      sampleStream('wrap-up', -1, 1, { contentType: 'POSTGAMESHOW' }),
      sampleStream('old wrap-up', -3, -1, { contentType: 'POSTGAMESHOW' }),
      sampleStream('QOR Network', -1, 1, { contentType: 'PREGAMESHOW', hostNetwork: 'QORN' }),
      sampleStream('whip-around', -1, 5, { contentType: '', hostNetwork: 'QORBX' }),
      sampleStream('studio', -1, 1, { contentType: 'SHOW', episodeTitle: 'Razedod live' }),
    ],
  },
  now: NOW,
  qorState: {
    ...getInitialQorState(),
    currentWeekGames: [
      game('second', -1, 'foxes', 'owls'),
      game('first', -2, 'gulls', 'squids'),
      game('late', 2, 'bears', 'elks'),
      game('without a stream', -1, 'cats', 'dogs'),
    ],
    gameDetails: gameDetailsOf({ first: 'INGAME', second: 'HALFTIME' }),
    teamRecords: [record('gulls', 7), record('squids', 7, 1)],
  },
}
