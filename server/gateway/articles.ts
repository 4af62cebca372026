/**
 * Holds a small, fixed set of articles as plain data, together with their shape and the path that
 * belongs to them. Nothing here does any work or changes after loading. Dates are stored as ages
 * in hours, so whoever reads an entry has to subtract its age from the current time: 26 means one
 * day and two hours ago. The `readonly` marks bind the compiler only and the objects aren't
 * frozen, so readers should copy before they sort.
 */
export interface Article {
  /**
   * Unique in the list, so a search by slug meets one entry at most. The slugs have only
   * lower-case letters and hyphens and need no escaping in an address.
   */
  readonly slug: string
  readonly title: string
  readonly byline: string
  /** The outline in the icon package that its picture shows. */
  readonly mark: string
  /** Hours before now at which it came out. */
  readonly age: number
  /**
   * Each entry is in one language. Nothing links a Spanish article to an English one on the same
   * subject.
   */
  readonly language: 'en' | 'es'
  /**
   * In reading order, one string per paragraph and without markup, so the reader of the data adds
   * the breaks.
   */
  readonly paragraphs: readonly string[]
}

/**
 * Has no scheme or host, so it needs an origin in front wherever a full address is required.
 */
export const ARTICLES_PATH = '/_vuzazad-app/articles'

/**
 * Five English entries come first, then two Spanish ones. Ages rise within each language but start
 * again at 3 after 74, so the array as a whole isn't sorted. Newest first across both languages
 * would be 2, 3, 9, 26, 30, 50, 74.
 */
export const ARTICLES: readonly Article[] = [
  {
    slug: 'five-bench-players',
    mark: 'strategy',
    title: 'Five bench players who belong in your lineup',
    byline: 'Petra Lindqvale',
    age: 2,
    language: 'en',
    paragraphs: [
      'Every league has a manager who wins with players nobody else started. This week it could be you.',
      'Look for the second receiver of a club that trails early: it throws for the whole second half, and somebody has to catch the ball.',
      'Kickers matter more than you think, too. A dome, a good offense that stalls near the goal line, and you have nine quiet points.',
      'And if two players look the same to you, start the one with the later kickoff. You can still change your mind.',
    ],
  },
  {
    slug: 'waiver-wire-notebook',
    mark: 'newspaper',
    title: 'The waiver notebook: who to claim before Wednesday',
    byline: 'Oskar Tamwick',
    age: 9,
    language: 'en',
    paragraphs: [
      'Injuries open doors. When a starter leaves in the second quarter, his understudy gets a whole week of practice with the first team.',
      'Claim the player whose chances grow, not the one whose touchdown you saw on Sunday. Touchdowns come and go; snaps stay.',
      'Short on waiver priority? Wait a day. Half of what is dropped in a hurry on Tuesday is free again on Thursday.',
    ],
  },
  {
    slug: 'trade-table-manners',
    mark: 'swap-horizontal',
    title: 'Table manners for the trade deadline',
    byline: 'Ines Corvander',
    age: 26,
    language: 'en',
    paragraphs: [
      'A good trade helps both teams. Start with what the other manager lacks, and say so in your offer.',
      'Never open with an insult dressed as a bargain. He will remember it when you need a tight end in week 12.',
      'Two for one is rarely fair to the one who gets two: he has to drop somebody as well.',
    ],
  },
  {
    slug: 'bye-week-survival',
    mark: 'calendar-clock',
    title: 'How to live through the bye weeks',
    byline: 'Petra Lindqvale',
    age: 50,
    language: 'en',
    paragraphs: [
      'Write down the weeks in which three of your starters rest. You will find one. Everybody does.',
      'Then trade or claim for that week now, while it costs little. Desperate managers pay double.',
      'One lost week is no disaster. One lost week in each of three positions is.',
    ],
  },
  {
    slug: 'commissioners-corner',
    mark: 'whistle',
    title: 'Commissioner’s corner: rules that keep the peace',
    byline: 'Lorenz Abernell',
    age: 74,
    language: 'en',
    paragraphs: [
      'Settle ties before the season, not on the night of one. Bench points are as good a judge as any.',
      'Give reasons when you veto a trade, and veto seldom. A league in which nothing may happen is a dull one.',
      'Somebody stopped setting his lineup? A kind message works better than a public one.',
    ],
  },
  {
    slug: 'cinco-suplentes',
    mark: 'strategy',
    title: 'Cinco suplentes que merecen ser titulares',
    byline: 'Inés Corvander',
    age: 3,
    language: 'es',
    paragraphs: [
      'En cada liga hay alguien que gana con jugadores que nadie más puso. Esta semana puedes ser tú.',
      'Busca al segundo receptor de un equipo que suele ir perdiendo: lanzará el balón toda la segunda mitad.',
      'Si dudas entre dos, elige al que juega más tarde. Todavía podrás cambiar de opinión.',
    ],
  },
  {
    slug: 'semanas-de-descanso',
    mark: 'calendar-clock',
    title: 'Cómo sobrevivir a las semanas de descanso',
    byline: 'Oskar Tamwick',
    age: 30,
    language: 'es',
    paragraphs: [
      'Apunta la semana en la que descansan tres de tus titulares. Siempre hay una.',
      'Busca los reemplazos ahora, cuando cuestan poco. Quien tiene prisa paga el doble.',
    ],
  },
]
