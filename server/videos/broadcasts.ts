import { MINUTE } from '@/util/durations'
import type { Season } from '../season/types'
import type { Airing } from './schedule/airing'
import { showsOf } from './schedule/channels'
import { CHANNELS, eventsBetween } from './schedule/schedule'

/** One program of a live stream. */
export type Program = Pick<
  Airing,
  'contentType' | 'game' | 'id' | 'isForCustomers' | 'network' | 'startsAt' | 'streamId' | 'title'
>

const PREGAME = 30 * MINUTE
/** Streams continue after their event, for viewers who are a little behind. */
const OVERRUN = 15 * MINUTE

/** Video players recognise the end of an event by this title. */
const END = 'ENDGAME'

const programsOf = (event: Airing): Program[] => {
  const { endsAt, game, startsAt, streamId, title } = event
  const around = { ...event, contentType: 'SPORTSNON-EVENT' } as const
  const before = {
    ...around,
    id: `${streamId}-pregame`,
    startsAt: startsAt - PREGAME,
    title: `Before ${title}`,
  }
  return [
    ...(game ? [before] : []),
    event,
    { ...around, id: `${streamId}-end`, startsAt: endsAt, title: END },
  ]
}

/** The stream's latest programs, the current one last; empty if it isn't on air. */
export const findPrograms = (season: Season, id: string): readonly Program[] => {
  const now = season.now()
  const channel = CHANNELS.find(({ ids }) =>
    ids.some((one) => id === one || id.startsWith(`${one}-`)),
  )
  if (channel) return showsOf(channel, now - channel.showTime, now + 1)
  const event = eventsBetween(season, now - OVERRUN, now + PREGAME).find((one) =>
    [one.id, one.streamId].includes(id),
  )
  return event ? programsOf(event).filter(({ startsAt }) => startsAt <= now) : []
}

/** Finds a program by its id, which starts with the stream's id. */
export const findProgram = (season: Season, id: string): Program | undefined =>
  findPrograms(season, id.slice(0, id.lastIndexOf('-'))).find((program) => program.id === id)
