import type { LiveStream } from '@/domain/liveVideo/types'
import { timeOf } from '@/util/dates'

type Airing = Pick<LiveStream, 'endTime' | 'startTime'>

/** When it begins and ends, in epoch milliseconds; what isn't known is before and after nothing. */
export const airingOf = ({ endTime, startTime }: Airing) => ({
  end: timeOf(endTime),
  start: timeOf(startTime),
})

export const hasStarted = (stream: Airing, now: number) => airingOf(stream).start <= now

/** From its first moment until just before its end. */
export const isOnAir = (stream: Airing, now: number) => {
  const { end, start } = airingOf(stream)
  return start <= now && now < end
}
