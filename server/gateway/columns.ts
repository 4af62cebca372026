/** What one of the editors has written. */
export interface Column {
  readonly slug: string
  readonly title: string
  readonly byline: string
  /** The outline in the icon package that its picture shows. */
  readonly mark: string
  /** Hours before the league opened at which it came out. */
  readonly age: number
  readonly language: 'en' | 'es'
  readonly paragraphs: readonly string[]
}

export const COLUMNS: readonly Column[] = [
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
    slug: 'rookies-who-stay',
    mark: 'school',
    title: 'Three rookies who are here to stay',
    byline: 'Oskar Tamwick',
    age: 98,
    language: 'en',
    paragraphs: [
      'The first weeks flatter some newcomers and hide others. Look at who is still on the field in the last two minutes.',
      'A rookie receiver who runs every route will get his catches, sooner or later. One who plays twenty snaps and scores twice won’t.',
      'Ask for the patient ones in a trade now. In a month their managers will know what they have.',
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
      'Have a second player ready whose game starts later. Your lineup stays open for him until kickoff.',
      'And never believe a coach who smiles.',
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
      'He is on the field for eight plays and decides two of them.',
      'Take the one whose offense moves the ball but slows down near the goal line. Domes help, wind does not.',
      'Change him every week if you like. He won’t take it personally.',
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
      'Compare the weeks of your playoffs first. Nobody remembers who was great in October.',
      'Then look at your rival’s schedule, and feel better.',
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
      'Money that is left in December has won nobody a title.',
      'Offer an odd number. Half of the league offers round ones, and you win by a dollar.',
      'One big claim in the season is right. Three are a hobby.',
    ],
  },
  {
    slug: 'lineup-by-gut',
    mark: 'stomach',
    title: 'I set my lineup by gut for a month',
    byline: 'Ines Corvander',
    age: 293,
    language: 'en',
    paragraphs: [
      'Week one: two wins. I told everybody about my gut.',
      'Week two: my gut started a player on a bye.',
      'Weeks three and four are none of your business. I am back to projections, and to salad.',
    ],
  },
  {
    slug: 'talking-trash-kindly',
    mark: 'message-text',
    title: 'A short guide to kind trash talk',
    byline: 'Petra Lindqvale',
    age: 341,
    language: 'en',
    paragraphs: [
      'Make fun of the lineup, never of the person.',
      'Be funny before the game and silent after it. It works both when you win and when you lose.',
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
    title: 'Cómo leer el parte de lesiones',
    byline: 'Petra Lindqvale',
    age: 54,
    language: 'es',
    paragraphs: [
      '«Dudoso» el miércoles dice poco. «Dudoso» el viernes, tras tres días sin entrenar, dice mucho.',
      'Ten preparado a otro que juegue más tarde: tu alineación sigue abierta para él hasta el inicio de su partido.',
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
