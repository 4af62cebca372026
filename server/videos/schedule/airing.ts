import type { Game } from '../../season/types'

/** A game or show in the television schedule. */
export interface Airing {
  /** The play service finds the stream by this id or by `streamId`. */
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
  /** Path on this server. */
  readonly picture: string
  readonly network: string
  /** In epoch ms, like `endsAt`. */
  readonly startsAt: number
  readonly endsAt: number
  readonly game?: Game
  /** Whether only customers of a TV provider can watch it. */
  readonly isForCustomers: boolean
}

export const showSlug = (title: string) => title.toLowerCase().replace(/\W+/g, '-')

/** Shows with the same title share a picture. */
export const showPicture = (title: string) => `/pictures/shows/${showSlug(title)}.png`
