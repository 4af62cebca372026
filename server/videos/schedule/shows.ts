import { HOUR } from '@/util/durations'
import type { Game } from '../../season/types'
import { type Airing, showPicture } from './airing'

interface Show extends Pick<Airing, 'contentType' | 'description' | 'network' | 'title'> {
  readonly name: string
  /** In hours after the first kickoff of a round of games. */
  readonly from: number
  readonly until: number
}

export const SHOWS: readonly Show[] = [
  {
    contentType: 'PREGAMESHOW',
    description: 'Four hours of football talk before kickoff',
    from: -4,
    name: 'huddle',
    network: 'Parade',
    title: 'The Long Huddle',
    until: 0,
  },
  {
    contentType: 'PREGAMESHOW',
    description: 'Who plays, who doesn’t, and who should',
    from: -1,
    name: 'countdown',
    network: 'Beacon 9',
    title: 'Kickoff Countdown',
    until: 0,
  },
  {
    contentType: 'POSTGAMESHOW',
    description: 'What the coaches say about it',
    from: 3,
    name: 'whistle',
    network: 'Channel Amber',
    title: 'The Final Whistle',
    until: 5,
  },
  {
    contentType: 'POSTGAMESHOW',
    description: 'The afternoon in numbers',
    from: 3,
    name: 'figures',
    network: 'VEDOVA2',
    title: 'Numbers of the Day',
    until: 5,
  },
]

/** A game that starts within this time after the one before belongs to the same round. */
const ROUND_TIME = 3.5 * HOUR

/** First game of each round: on Thursday, Sunday afternoon, Sunday evening and Monday. */
const openingGames = (games: readonly Game[]) =>
  games
    .toSorted((one, other) => one.kickoff - other.kickoff)
    .filter(({ kickoff }, index, sorted) => {
      const before = sorted[index - 1]
      return !before || kickoff - before.kickoff >= ROUND_TIME
    })

/** Shows before and after the week's games. */
export const showsAround = (games: readonly Game[]): Airing[] =>
  openingGames(games).flatMap(({ kickoff, qorGameId }) =>
    SHOWS.map(({ from, name, until, ...show }): Airing => {
      const streamId = `${name}-${qorGameId}`
      return {
        ...show,
        endsAt: kickoff + until * HOUR,
        id: `${streamId}-show`,
        isForCustomers: false,
        picture: showPicture(show.title),
        startsAt: kickoff + from * HOUR,
        streamId,
      }
    }),
  )
