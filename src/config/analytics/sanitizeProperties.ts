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
 * Turns every value into a text, as the services want it: the one that counts events takes short
 * plain ones, the one that follows views takes any and keeps them in their groups.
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
