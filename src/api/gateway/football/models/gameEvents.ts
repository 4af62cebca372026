import { defineModel } from '../../defineModel'
import { shared } from './shared'

/** What has changed in the season's games. */
export const gameEvents = defineModel(
  {
    Events: 'events:[EventsEvents] pagination:PageToken',
    // No member tells which record the details are, so they stay as they came.
    EventsEvents: 'key:EventsKey type domain eventId changeDetails timestamp?',
    EventsKey: 'id',
  },
  shared,
)
