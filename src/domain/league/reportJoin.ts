import { attribution } from '@/platform/services/attribution'
import { getLeagueType } from './roles'
import { getLeague } from './selectors'

/**
 * Tells the attribution service that the user has joined a league. Returns the event's name.
 * `usualType` stands in for the type of a league that hasn't been loaded yet.
 */
export const reportJoin = (of: Parameters<typeof getLeague>[0], usualType: string): string => {
  const event = `Join ${getLeagueType(getLeague(of)) || usualType} league`
  attribution.sendEventWithPayload(event, {})
  return event
}
