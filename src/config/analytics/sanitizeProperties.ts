import type { Note } from '@/platform/services/measurements'
import { eventName } from '../log/eventName'
import { jsonText } from '../log/jsonText'

export type Properties = Readonly<Record<string, unknown>>

const isGroup = (value: unknown): value is Properties => typeof value === 'object' && value !== null

const forEvents = (value: unknown) => {
  if (isGroup(value)) return jsonText(value)
  return typeof value === 'string' ? eventName(value) : String(value ?? '')
}

const forViews = (value: unknown) =>
  isGroup(value) ? sanitizeProperties(false, value) : String(value ?? '')

/**
 * Converts the values to strings. For the event service, texts are shortened and lose their special
 * characters, and nested records become JSON. The analytics service gets whole texts and nested
 * records.
 */
export const sanitizeProperties = (
  isForEvents: boolean,
  properties: Properties | null | undefined,
): Note =>
  Object.fromEntries(
    Object.entries(properties ?? {}).map(([name, value]) => [
      name,
      isForEvents ? forEvents(value) : forViews(value),
    ]),
  )
