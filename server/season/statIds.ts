/** Statistic → its id at the game backend. Ids that are words belong to the advanced statistics. */
export const STAT_IDS = {
  gamesPlayed: '1',
  passAttempts: '2',
  completions: '3',
  incompletions: '4',
  passYards: '5',
  passTouchdowns: '6',
  interceptionsThrown: '7',
  timesSacked: '8',
  passTouchdowns40: '11',
  passTouchdowns50: '12',
  rushAttempts: '13',
  rushYards: '14',
  rushTouchdowns: '15',
  rushTouchdowns40: '16',
  rushTouchdowns50: '17',
  receptions: '20',
  receivingYards: '21',
  receivingTouchdowns: '22',
  receivingTouchdowns40: '23',
  receivingTouchdowns50: '24',
  returnYards: '27',
  returnTouchdowns: '28',
  fumblesLost: '30',
  fumbles: '31',
  twoPointConversions: '32',
  extraPointsMade: '33',
  extraPointsMissed: '34',
  fieldGoalsTo19: '35',
  fieldGoalsTo29: '36',
  fieldGoalsTo39: '37',
  fieldGoalsTo49: '38',
  fieldGoalsFrom50: '39',
  missesTo19: '40',
  missesTo29: '41',
  missesTo39: '42',
  missesTo49: '43',
  missesFrom50: '44',
  teamSacks: '45',
  teamInterceptions: '46',
  teamFumblesRecovered: '47',
  teamFumblesForced: '48',
  teamSafeties: '49',
  teamTouchdowns: '50',
  teamBlockedKicks: '51',
  teamReturnYards: '52',
  teamReturnTouchdowns: '53',
  pointsAllowed: '54',
  yardsAllowed: '62',
  tackles: '70',
  assists: '71',
  sacks: '72',
  interceptions: '73',
  fumblesForced: '74',
  fumblesRecovered: '75',
  interceptionTouchdowns: '76',
  fumbleTouchdowns: '77',
  passesDefended: '81',
  interceptionYards: '82',
  tacklesForLoss: '84',
  quarterbackHits: '85',
  sackYards: '86',
  fieldGoalAttempts: '94',
  extraPointAttempts: '95',
  targets: 'targets',
  touches: 'touches',
  brivioTargets: 'brivioTargets',
  brivioTouches: 'brivioTouches',
  brivioGoalToGo: 'brivioGoalToGo',
} as const

/**
 * A new entry in `STAT_IDS` is enough to allow its name in a `Feat`.
 */
export type StatName = keyof typeof STAT_IDS

/** Statistics by name. */
export type Feat = Readonly<Partial<Record<StatName, number>>>

/**
 * Keyed by plain strings, since `Object.entries` in `statLine` gives names typed as `string`,
 * which can't index `STAT_IDS` directly.
 */
const idOfName = new Map<string, string>(Object.entries(STAT_IDS))

/**
 * Turns names into backend ids: `{ rushYards: 12 }` becomes `{ '14': 12 }`. A statistic that is
 * absent stays absent instead of becoming 0, a difference that `earnedByRange` relies on. `round`
 * is applied to each amount and by default leaves it as it is.
 */
export const statLine = (feat: Feat, round = (amount: number) => amount) => {
  const line: Record<string, number> = {}
  for (const [name, amount] of Object.entries(feat)) {
    // A name without an id is kept as its own key rather than dropped.
    line[idOfName.get(name) ?? name] = round(amount)
  }
  return line
}

/** Bonuses that depend on the size of another statistic; both ends of a range are included. */
export const RANGE_STATS: ReadonlyArray<{
  /**
   * A line without this statistic earns nothing from it, but an amount of 0 can: 0 `pointsAllowed`
   * earns '55'.
   */
  of: StatName
  /**
   * Ranges of one statistic don't overlap, so it earns at most one bonus. They are meant for whole
   * numbers: 399 passing yards earn '9' and 400 earn '10', but 399.5 would match neither.
   * `yardsAllowed` has no lower limit because a sack counts as negative yards.
   */
  ranges: ReadonlyArray<readonly [id: string, from: number, to: number]>
}> = [
  {
    of: 'passYards',
    ranges: [
      ['9', 300, 399],
      ['10', 400, Infinity],
    ],
  },
  {
    of: 'rushYards',
    ranges: [
      ['18', 100, 199],
      ['19', 200, Infinity],
    ],
  },
  {
    of: 'receivingYards',
    ranges: [
      ['25', 100, 199],
      ['26', 200, Infinity],
    ],
  },
  {
    of: 'pointsAllowed',
    ranges: [
      ['55', 0, 0],
      ['56', 1, 6],
      ['57', 7, 13],
      ['58', 14, 20],
      ['59', 21, 27],
      ['60', 28, 34],
      ['61', 35, Infinity],
    ],
  },
  {
    of: 'yardsAllowed',
    ranges: [
      ['63', -Infinity, 99],
      ['64', 100, 199],
      ['65', 200, 299],
      ['66', 300, 399],
      ['67', 400, 449],
      ['68', 450, 499],
      ['69', 500, Infinity],
    ],
  },
  { of: 'tackles', ranges: [['87', 10, Infinity]] },
  { of: 'sacks', ranges: [['88', 2, Infinity]] },
  { of: 'passesDefended', ranges: [['89', 3, Infinity]] },
]
