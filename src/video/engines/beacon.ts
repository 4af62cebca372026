import { parseJson } from '@/util/parseJson'
import { recordAt } from '@/util/shapeRecord'
import type { Beacon } from '../framework/eventData'

/** The kinds of texts within a stream. */
export const ID3_TYPE = { BEACON: 'beacon', CAPTION: 'caption' } as const

const readPairs = (text: string) => Object.fromEntries(new URLSearchParams(text))

const textAt = (value: unknown) => (typeof value === 'string' ? value : undefined)

/** The program named in the attributes of a live stream's date range, if there is one. */
export const findBeacon = (attributes: Readonly<Record<string, string>>): Beacon | undefined => {
  const beacon = Object.values(attributes)
    .map(readPairs)
    .find(({ type }) => type === ID3_TYPE.BEACON)
  if (!beacon) return undefined
  const payload = recordAt(parseJson(beacon.payload))
  const startTime = Number.parseInt(String(payload.ts_start), 10)
  return {
    eventId: textAt(payload.event_id),
    externalId: textAt(payload.external_id),
    payload,
    startTime: Number.isNaN(startTime) ? undefined : startTime,
  }
}
