import { defineModel } from '../../defineModel'
import { shared } from './shared'

/** Changes to games of the season. */
export const gameEvents = defineModel(
  {
    Events: 'events:[EventsEvents] pagination:PageToken',
    // The details can be any of several records, so they aren't decoded.
    EventsEvents: 'key:EventsKey type domain eventId changeDetails timestamp?',
    EventsKey: 'id',
  },
  shared,
)
