import type { LiveStream } from '@/domain/liveVideo/types'
import { timeOf } from '@/util/dates'

type Airing = Pick<LiveStream, 'endTime' | 'startTime'>

/** Start and end in epoch ms; `NaN` if unknown, which fails every comparison. */
export const airingOf = ({ endTime, startTime }: Airing) => ({
  end: timeOf(endTime),
  start: timeOf(startTime),
})

export const hasStarted = (stream: Airing, now: number) => airingOf(stream).start <= now

/** Ms until the next of the streams begins or ends; `Infinity` if none does. */
export const untilNextAiring = (streams: readonly Airing[] = [], now: number) => {
  const moments = streams.map(airingOf).flatMap(({ end, start }) => [start, end])
  return Math.min(...moments.filter((moment) => moment > now)) - now
}

/** Whether the stream is live at `now`; the end itself doesn't count. */
export const isOnAir = (stream: Airing, now: number) => {
  const { end, start } = airingOf(stream)
  return start <= now && now < end
}
