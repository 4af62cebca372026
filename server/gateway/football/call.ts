import type * as apis from '@/forOtherApps/gateway/football/apis'
import type { Fields } from '../../http/fields'
import type { Club, Season } from '../../season/types'
import type { Replies } from '../operations'

export interface FootballCall {
  readonly season: Season
  readonly fields: Fields
  readonly origin: string
  /** All values of a parameter, which a query can repeat. */
  readonly asked: (name: string) => readonly string[]
}

export type FootballReplies = Replies<typeof apis, FootballCall>

/** Parameter → whether an item matches its value. */
export type Conditions<Thing> = Readonly<
  Record<string, (thing: Thing, asked: string, call: FootballCall) => boolean>
>

export const REGULAR = 'REG'

/** Only the regular season of this year has data. */
export const THIS_SEASON: Conditions<unknown> = {
  season: (_, year, { season }) => year === season.year,
  seasonType: (_, type) => type === REGULAR,
}

export const matching = <Thing>(
  call: FootballCall,
  things: readonly Thing[],
  conditions: Conditions<Thing>,
) => {
  const set = Object.entries(conditions)
    .map(([name, isMet]) => ({ isMet, asked: call.asked(name) }))
    .filter(({ asked }) => asked.length > 0)
  return things.filter((thing) =>
    set.every(({ isMet, asked }) => asked.some((value) => isMet(thing, value, call))),
  )
}

/**
 * One page of a list, under its `name` in the reply. A page's token is the index of its first item.
 */
export const pageOf = <Thing>(
  call: FootballCall,
  name: string,
  things: readonly Thing[],
  toRecord: (call: FootballCall, thing: Thing) => object,
) => {
  const start = call.fields.integer('pageToken', 0, [0, Infinity])
  const limit = call.fields.integer('limit', Math.max(1, things.length), [1, Infinity])
  const end = start + limit
  return {
    [name]: things.slice(start, end).map((thing) => toRecord(call, thing)),
    pagination: { limit, ...(end < things.length && { token: String(end) }) },
  }
}

export const clubSummary = ({ origin }: FootballCall, club: Club) => ({
  id: club.id,
  currentLogo: `${origin}/pictures/clubs/${club.abbreviation}.png`,
  fullName: `${club.location} ${club.nickName}`,
})
