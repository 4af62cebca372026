/** An article by the league's editors. */
export interface Column {
  /**
   * Identifies the column, so it has to stay unique; the sixteen slugs below all differ. It isn't
   * derived from the title: `five-bench-players` belongs to “How to find a starter on your bench”.
   * A title can therefore be reworded freely, while a new slug makes addresses with the old one
   * miss. Lower-case letters without accents and hyphens are all that occurs, in Spanish too, so a
   * slug fits into a path unescaped.
   */
  readonly slug: string
  /**
   * Plain text in the column's own language. Apostrophes are typographic, here and in the
   * paragraphs, because a straight one would end the single-quoted string unless it were escaped.
   */
  readonly title: string
  /**
   * Text to display, not a key. One name is written with an accent in the Spanish entries and
   * without it in the English ones, so grouping columns by this string would split that name in
   * two.
   */
  readonly byline: string
  /** Name of the icon on the article's picture, from `@mdi/svg`. */
  readonly mark: string
  /** Published this many hours before the server started. */
  readonly age: number
  /**
   * The language of title and paragraphs alike. A column exists in one language only, and related
   * columns are separate entries with their own slugs and ages: `reading-the-injury-report` and
   * `leer-el-parte-de-lesiones` share a subject, but no field connects them. Another language
   * needs a wider union here first, and then each place that tells the two codes apart has to
   * handle it.
   */
  readonly language: 'en' | 'es'
  /**
   * In reading order, one string for each paragraph, with no markup or line breaks inside. The
   * entries have two to four of them, but the type also allows an empty array, so code that takes
   * the first as a teaser must cope with its absence.
   */
  readonly paragraphs: readonly string[]
}

/**
 * Twelve English columns come first, with ages from 2 to 341, then four Spanish ones from 3 to
 * 101. Ages rise within each language but not over the whole array, so code that wants the newest
 * first has to sort. Ages count back from the server's start: if it starts at noon on the 15th, an
 * age of 50 gives 10:00 on the 13th, and that date stays put while the server runs. The client
 * tests request the first entry's slug, so whatever stands first must be a column that the server
 * offers.
 */
export const COLUMNS: readonly Column[] = [
  {
    slug: 'five-bench-players',
    mark: 'strategy',
    title: 'How to find a starter on your bench',
    byline: 'Petra Lindqvale',
    age: 2,
    language: 'en',
    paragraphs: [
      'Every league has a manager who wins with players no one else would start. This week, it could be you.',
      'Look for the second receiver on a team that falls behind early. It will throw all second half, and someone has to catch the ball.',
      'Kickers matter more than you think, too. Find one in a dome whose offense stalls near the goal line, and enjoy nine quiet points.',
      'Can’t decide between two players? Start the one with the later kickoff, so you still have time to change your mind.',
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
      'Injuries open doors. When a starter goes down on Sunday, the backup gets a full week of practice with the first team.',
      'Claim the player who’s getting more snaps, not the one who happened to score. Touchdowns come and go, but playing time sticks.',
      'Low waiver priority? Wait a day. Half the players dropped in a hurry on Tuesday are free agents again by Thursday.',
    ],
  },
  {
    slug: 'trade-table-manners',
    mark: 'swap-horizontal',
    title: 'Good manners for the trade deadline',
    byline: 'Ines Corvander',
    age: 26,
    language: 'en',
    paragraphs: [
      'A good trade helps both teams. Start with what the other manager needs, and say so in your offer.',
      'Never open with a lowball offer. Managers remember those, and you may need their tight end in Week 12.',
      'Offering two players for one? Remember that the other team has to drop someone to make room.',
    ],
  },
  {
    slug: 'bye-week-survival',
    mark: 'calendar-clock',
    title: 'How to survive bye weeks',
    byline: 'Petra Lindqvale',
    age: 50,
    language: 'en',
    paragraphs: [
      'Find the week when three of your starters are on a bye. There’s always one.',
      'Then trade or put in claims for that week now, while it’s cheap. Desperate managers pay double.',
      'You can survive a bye at one position. Three at once will cost you the week.',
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
      'Decide how to break ties before the season, not on the night of one. Bench points work as well as anything.',
      'Rarely veto a trade, and explain why when you do. A league where nothing can happen is no fun.',
      'Has a manager stopped setting lineups? A kind private message works better than a public one.',
    ],
  },
  {
    slug: 'rookies-who-stay',
    mark: 'school',
    title: 'How to spot a rookie who’s here to stay',
    byline: 'Oskar Tamwick',
    age: 98,
    language: 'en',
    paragraphs: [
      'The first few weeks can fool you. Look at who’s still on the field in the last two minutes.',
      'Rookie receivers who run every route will get their catches sooner or later. One who scores twice on 20 snaps probably won’t do it again.',
      'Trade for those rookies now. In a month, their managers will know what they have.',
    ],
  },
  {
    slug: 'reading-the-injury-report',
    mark: 'medical-bag',
    title: 'How to read an injury report',
    byline: 'Ines Corvander',
    age: 124,
    language: 'en',
    paragraphs: [
      '“Questionable” on Wednesday means little. “Questionable” on Friday after three days without practice means a lot.',
      'Keep a backup ready whose game starts later. You can swap players until kickoff.',
      'And never trust a smiling coach.',
    ],
  },
  {
    slug: 'kickers-are-people-too',
    mark: 'football',
    title: 'In praise of the humble kicker',
    byline: 'Petra Lindqvale',
    age: 149,
    language: 'en',
    paragraphs: [
      'Kickers are on the field for eight plays a game and decide two of them.',
      'Pick one whose offense moves the ball but stalls near the goal line. Domes help. Wind doesn’t.',
      'Switch kickers every week if you like. They won’t take it personally.',
    ],
  },
  {
    slug: 'second-half-schedule',
    mark: 'calendar-star',
    title: 'Whose schedule gets easier from here',
    byline: 'Lorenz Abernell',
    age: 196,
    language: 'en',
    paragraphs: [
      'A good running back against five soft defenses in a row is worth two good running backs.',
      'Check your playoff weeks first. No one remembers who was great in October.',
      'Then look at your rival’s schedule and feel better.',
    ],
  },
  {
    slug: 'waiver-budget-basics',
    mark: 'piggy-bank',
    title: 'Spend your waiver budget before it spends you',
    byline: 'Oskar Tamwick',
    age: 245,
    language: 'en',
    paragraphs: [
      'No one has ever won a title with money left in December.',
      'Avoid round numbers. Half your league offers $20, so offer $21 and win by a dollar.',
      'Make one big claim a season. Three is a habit.',
    ],
  },
  {
    slug: 'lineup-by-gut',
    mark: 'stomach',
    title: 'I trusted my gut with my lineup for a month',
    byline: 'Ines Corvander',
    age: 293,
    language: 'en',
    paragraphs: [
      'Week 1: two wins. I told everyone about my gut.',
      'Week 2: my gut started a player on a bye.',
      'Let’s not talk about Weeks 3 and 4. I’m back to projections, and to salad.',
    ],
  },
  {
    slug: 'talking-trash-kindly',
    mark: 'message-text',
    title: 'A short guide to friendly trash talk',
    byline: 'Petra Lindqvale',
    age: 341,
    language: 'en',
    paragraphs: [
      'Make fun of the lineup, never the person.',
      'Be funny before the game and quiet after it, whether you win or lose.',
      'If you must gloat, bring snacks.',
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
  {
    slug: 'leer-el-parte-de-lesiones',
    mark: 'medical-bag',
    title: 'Cómo leer el reporte de lesiones',
    byline: 'Petra Lindqvale',
    age: 54,
    language: 'es',
    paragraphs: [
      '“Dudoso” el miércoles dice poco. “Dudoso” el viernes, tras tres días sin entrenar, dice mucho.',
      'Ten listo un suplente que juegue más tarde: puedes hacer cambios hasta el inicio de su partido.',
    ],
  },
  {
    slug: 'elogio-del-pateador',
    mark: 'football',
    title: 'Elogio del humilde pateador',
    byline: 'Inés Corvander',
    age: 101,
    language: 'es',
    paragraphs: [
      'Está en el campo ocho jugadas y decide dos.',
      'Busca al de un ataque que avanza bien y se frena cerca de la línea. Los estadios cubiertos ayudan; el viento, no.',
    ],
  },
]
