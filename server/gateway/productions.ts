import { HOUR } from '@/util/durations'
import { WHIP_AROUND } from '../videos/schedule/channels'
import type { Press } from './press'

/** A video or a live stream by the league's editors. */
interface Production {
  /** Also the id by which the play service finds the video. */
  readonly slug: string
  readonly title: string
  readonly description: string
  /** Name of the icon on its picture, from `@mdi/svg`. */
  readonly mark: string
  /** Published this many hours before the server started. */
  readonly age: number
  /** Missing for live streams. */
  readonly seconds?: number
  /** Set for long videos, which continue where the user stopped. */
  readonly subType?: string
  /** Why the video can't be played; "locked" ones play after a sign-in with a TV provider. */
  readonly fault?: 'damaged' | 'locked' | 'withdrawn'
}

export const PRODUCTIONS: readonly Production[] = [
  {
    slug: WHIP_AROUND.ids[0],
    title: 'Live: every touchdown on QOR Brivio',
    description: 'All the games, all afternoon',
    mark: 'television-play',
    age: 4,
  },
  {
    slug: 'two-minutes-of-kicks',
    title: 'Two minutes of kicks, with English and Spanish captions',
    description: 'Great with the sound off',
    mark: 'closed-caption',
    age: 6,
    seconds: 120,
  },
  {
    slug: 'opening-night',
    title: 'Opening night: the full replay',
    description: 'Watch it from first kick to last',
    mark: 'stadium-variant',
    age: 8,
    seconds: 1200,
    subType: 'Full Game Replay',
  },
  {
    slug: 'locker-room',
    title: 'Inside the locker room',
    description: 'Hear what coaches say at halftime',
    mark: 'lock',
    age: 28,
    seconds: 120,
    fault: 'locked',
  },
  {
    slug: 'last-anthem',
    title: 'Last season’s anthem',
    description: 'The final performance, from January',
    mark: 'music',
    age: 29,
    seconds: 120,
    fault: 'withdrawn',
  },
  {
    slug: 'oldest-tape',
    title: 'The oldest tape in the archive',
    description: 'Found behind a shelf',
    mark: 'filmstrip',
    age: 31,
    seconds: 120,
    fault: 'damaged',
  },
]

export const productionItems = (origin: string, { openedAt }: Press) =>
  PRODUCTIONS.map(({ age, description, seconds, slug, subType, title }) => ({
    id: slug,
    type: 'video',
    subType,
    title,
    description,
    duration: seconds,
    mcpPlaybackId: slug,
    publishDate: new Date(openedAt - age * HOUR).toISOString(),
    thumbnail: { thumbnailUrl: `${origin}/pictures/illustrations/${slug}.png` },
    tags: [],
  }))
