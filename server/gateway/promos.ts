/** An advertisement: a picture and a line of text that open a page. */
export interface Promo {
  readonly slug: string
  readonly displayTitle: string
  /** Path below the league's site. */
  readonly page: string
  /** Name of the icon on its picture, from `@mdi/svg`. */
  readonly mark: string
  /** Published this many hours before the server started. */
  readonly age: number
}

export const PROMOS: readonly Promo[] = [
  {
    slug: 'sideline-seats',
    displayTitle: 'Your league could win sideline seats',
    page: 'perks',
    mark: 'seat',
    age: 5,
  },
  {
    slug: 'rules-of-the-game',
    displayTitle: 'New here? Learn to add, drop and trade in two minutes',
    page: 'players',
    mark: 'lightbulb-on',
    age: 60,
  },
  {
    slug: 'scores-of-the-week',
    displayTitle: 'See all of this week’s scores',
    page: 'scores',
    mark: 'scoreboard',
    age: 110,
  },
]

/** The league's other free games. */
export const OTHER_GAMES: readonly Promo[] = [
  {
    slug: 'sunday-picks',
    displayTitle: 'Sunday Picks',
    page: 'scores',
    mark: 'checkbox-marked-circle',
    age: 0,
  },
  { slug: 'card-pack', displayTitle: 'Card Pack', page: 'store', mark: 'cards', age: 0 },
]
