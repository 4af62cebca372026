import type { Game } from '../../season/types'

/** A game or a show as the schedule lists it. */
export interface Airing {
  /** It plays under this id as well as under that of its stream. */
  readonly id: string
  readonly streamId: string
  readonly contentType:
    | 'GAME'
    | 'POSTGAMESHOW'
    | 'PREGAMESHOW'
    | 'PREMIUM-SPECIALEVENT'
    | 'SERIES'
    | 'SPECIALEVENT'
    | 'SPORTSNON-EVENT'
  readonly title: string
  readonly description: string
  /** Its address on this server. */
  readonly picture: string
  readonly network: string
  /** In epoch milliseconds, like its end. */
  readonly startsAt: number
  readonly endsAt: number
  readonly game?: Game
  /** Whether it comes with a TV provider alone. */
  readonly isForCustomers: boolean
}

export const showSlug = (title: string) => title.toLowerCase().replace(/\W+/g, '-')

/** A show is known by its title, which is all that its picture shows. */
export const showPicture = (title: string) => `/pictures/shows/${showSlug(title)}.png`
