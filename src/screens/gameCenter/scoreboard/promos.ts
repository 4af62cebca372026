import type { FreeToPlayGame } from '@/components/freeToPlay/games'
import { cdnStaticDomain } from '@/config/environment/hosts'

interface Promo {
  /** A picture beside the texts, or a wordmark that replaces the headline. */
  readonly artwork: { readonly look: 'picture' | 'wordmark'; readonly source: string }
  readonly description: string
  /** With a wordmark, only screen readers read it. */
  readonly headline: string
  /** Button text before the user has entered the game. */
  readonly invitation: string
  /** Texts after the user has entered the game. */
  readonly entered: readonly [status: string, action: string]
}

const artworkOf = (name: string) =>
  `${cdnStaticDomain}/content/static/img/vuzazad/app/2.0/games/${name}.png`

/** Texts and pictures of the cards that promote QOR's other games. */
export const PROMOS = {
  sundaypicks: {
    artwork: { look: 'picture', source: artworkOf('sunday-picks') },
    description: 'Pick the winners of Sunday’s games. It’s free.',
    headline: 'Pick them all and win',
    invitation: 'Play now',
    entered: ['You’re in', 'See my picks'],
  },
  cardpack: {
    artwork: { look: 'wordmark', source: artworkOf('card-pack') },
    description: 'Open a pack every week and collect the season’s best plays.',
    headline: 'Card Pack',
    invitation: 'Open pack',
    entered: ['Pack opened', 'See my cards'],
  },
} as const satisfies Partial<Record<FreeToPlayGame, Promo>>
