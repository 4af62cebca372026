import { HOUR } from '@/util/durations'
import { WHIP_AROUND } from '../videos/schedule/channels'
import type { Press } from './press'

/** A film that the editors have made, or a stream that they send. */
interface Production {
  /** It plays under this id, too. */
  readonly slug: string
  readonly title: string
  readonly description: string
  /** The outline in the icon package that its picture shows. */
  readonly mark: string
  /** Hours before the league opened at which it came out. */
  readonly age: number
  /** Nothing of what is live. */
  readonly seconds?: number
  /** Users find long ones again where they left them. */
  readonly subType?: string
  /** Why it can't be watched: old films aren't on show for ever. */
  readonly fault?: 'damaged' | 'locked' | 'withdrawn'
}

export const PRODUCTIONS: readonly Production[] = [
  {
    slug: WHIP_AROUND.ids[0],
    title: 'Live: from stadium to stadium with QOR Brivio',
    description: 'Every stadium, all day long',
    mark: 'television-play',
    age: 4,
  },
  {
    slug: 'two-minutes-of-kicks',
    title: 'Two minutes of kicks, with captions in English and Spanish',
    description: 'For everybody who watches without sound',
    mark: 'closed-caption',
    age: 6,
    seconds: 120,
  },
  {
    slug: 'opening-night',
    title: 'Opening night, shown again from the first kick to the last',
    description: 'Twenty minutes under the lights',
    mark: 'stadium-variant',
    age: 8,
    seconds: 1200,
    subType: 'Full Game Replay',
  },
  {
    slug: 'locker-room',
    title: 'The locker room camera, for customers of a TV provider',
    description: 'What the coaches say at halftime',
    mark: 'lock',
    age: 28,
    seconds: 120,
    fault: 'locked',
  },
  {
    slug: 'last-anthem',
    title: 'Last season’s anthem, which the band has withdrawn',
    description: 'It was sung for the last time in January',
    mark: 'music',
    age: 29,
    seconds: 120,
    fault: 'withdrawn',
  },
  {
    slug: 'oldest-tape',
    title: 'The oldest tape in the archive, as far as it still plays',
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
