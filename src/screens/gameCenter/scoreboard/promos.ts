import type { FreeToPlayGame } from '@/components/freeToPlay/games'
import { cdnStaticDomain } from '@/config/environment/hosts'

interface Promo {
  /** A picture beside the texts, or the game's name as a picture in the headline's place. */
  readonly artwork: { readonly look: 'picture' | 'wordmark'; readonly source: string }
  readonly description: string
  /** What there is to win; a wordmark stands for itself. */
  readonly headline: string
  /** Before the user has entered the game. */
  readonly invitation: string
  /** After it: how he stands, and what he can do. */
  readonly entered: readonly [status: string, action: string]
}

const artworkOf = (name: string) =>
  `${cdnStaticDomain}/content/static/img/vuzazad/app/2.0/games/${name}.png`

/** The league's other games, as their cards praise them. */
export const PROMOS = {
  sundaypicks: {
    artwork: { look: 'picture', source: artworkOf('sunday-picks') },
    description: 'Call the winners of Sunday’s games. It’s free.',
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
