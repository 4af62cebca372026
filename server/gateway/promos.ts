/** A promotion: a picture, a line, and an address that opens when it is pressed. */
export interface Promo {
  readonly slug: string
  readonly displayTitle: string
  /** A page of the league's site. */
  readonly page: string
  /** The outline in the icon package that its picture shows. */
  readonly mark: string
  /** Hours before the league opened at which it came out. */
  readonly age: number
}

export const PROMOS: readonly Promo[] = [
  {
    slug: 'sideline-seats',
    displayTitle: 'Your league could watch a game from the sideline',
    page: 'perks',
    mark: 'seat',
    age: 5,
  },
  {
    slug: 'rules-of-the-game',
    displayTitle: 'New here? Adding, dropping and trading in two minutes',
    page: 'players',
    mark: 'lightbulb-on',
    age: 60,
  },
  {
    slug: 'scores-of-the-week',
    displayTitle: 'All scores of the week on one page',
    page: 'scores',
    mark: 'scoreboard',
    age: 110,
  },
]

/** The league's other games, which cost nothing either. */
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
