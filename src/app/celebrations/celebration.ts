/*
 * Turns the service's untyped answer into a typed celebration. Tables of converters describe a
 * button, an animation and the whole celebration, and the exported types are derived from those
 * tables, so a field added to a table also appears in its type. An answer must report success and
 * carry both an id and an event type before it is shaped at all.
 */
import { amount, orElse, text, UNREADABLE } from '@/util/conversions'
import {
  always,
  recordsOf,
  required,
  type Shaped,
  shapeRecord,
  whenPresent,
} from '@/util/shapeRecord'
import { doesExist, isRecord } from '@/util/values'

/**
 * The celebration screen passes the chosen look to Button as the name of a boolean prop, so each
 * entry must be a prop that Button knows. Other values become "primary".
 */
const BUTTON_LOOKS = ['convert', 'primary', 'secondary', 'tertiary', 'text', 'urgent'] as const

const BUTTON = {
  /** Opens after the celebration has closed. "" if the button only closes it. */
  clickUrl: always(orElse(text, '')),
  style: always((sent) => BUTTON_LOOKS.find((look) => look === sent) ?? 'primary'),
  text: always(orElse(text, '')),
}

export type CelebrationButton = Shaped<typeof BUTTON>

/**
 * A value that isn't an array is marked unreadable instead of becoming an empty list.
 */
const buttons = (sent: unknown) =>
  Array.isArray(sent)
    ? recordsOf(sent).map(([, button]) => shapeRecord(BUTTON, button))
    : UNREADABLE

const ANIMATION = {
  assetUrl: whenPresent(text),
  buttons: whenPresent(buttons),
  color: whenPresent(text),
  name: whenPresent(text),
  sponsor: whenPresent(text),
  staticImageUrl: whenPresent(text),
  title: whenPresent(text),
  text: whenPresent(text),
  trackingPixelUrl: whenPresent(text),
  weight: whenPresent(amount),
}

export type CelebrationAnimation = Shaped<typeof ANIMATION>

const CELEBRATION = {
  // The service sends 0 if there is no id.
  celebrationId: always((sent) => orElse(text, '')(sent || '')),
  celebrationEventType: always(orElse(text, '')),
  animation: required((sent) => shapeRecord(ANIMATION, isRecord(sent) ? sent : {})),
}

export type Celebration = Shaped<typeof CELEBRATION>

/** The celebration in the service's answer, or null if there is none. */
export const getAnimation = (answer: unknown): Celebration | null => {
  if (!isRecord(answer) || answer.status !== 'success') return null
  const { celebrationEventType, celebrationId } = answer
  if (!doesExist(celebrationId) || !doesExist(celebrationEventType)) return null
  return shapeRecord(CELEBRATION, answer)
}
