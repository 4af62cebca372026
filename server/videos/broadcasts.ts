import { MINUTE } from '@/util/durations'
import type { Season } from '../season/types'
import type { Airing } from './schedule/airing'
import { showsOf } from './schedule/channels'
import { CHANNELS, eventsBetween } from './schedule/schedule'

/** What a live stream shows for a while. */
export type Program = Pick<
  Airing,
  'contentType' | 'game' | 'id' | 'isForCustomers' | 'network' | 'startsAt' | 'streamId' | 'title'
>

const PREGAME = 30 * MINUTE
/** A stream stays on air for those who are a little behind. */
const AFTERMATH = 15 * MINUTE

/** Players know by this title that a game or the wait for one is over. */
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

/** What a live stream has shown until now, the present program last; nothing unless it is on air. */
export const findPrograms = (season: Season, id: string): readonly Program[] => {
  const now = season.now()
  const channel = CHANNELS.find(({ ids }) =>
    ids.some((one) => id === one || id.startsWith(`${one}-`)),
  )
  if (channel) return showsOf(channel, now - channel.showTime, now + 1)
  const event = eventsBetween(season, now - AFTERMATH, now + PREGAME).find((one) =>
    [one.id, one.streamId].includes(id),
  )
  return event ? programsOf(event).filter(({ startsAt }) => startsAt <= now) : []
}

/** A program by its own id, which begins with that of its stream. */
export const findProgram = (season: Season, id: string): Program | undefined =>
  findPrograms(season, id.slice(0, id.lastIndexOf('-'))).find((program) => program.id === id)
