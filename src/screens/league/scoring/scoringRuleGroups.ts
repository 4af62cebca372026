/**
 * Lists which statistics the scoring cards show, in which groups and sections, and which of them
 * are set in yards. The editor makes a card of each group, and `RuleGroup` goes through the ids of
 * each section in the order given here, leaving out statistics that have no name in the game's
 * config. `isInYards` decides the unit that `scoringField` puts after a value, so the unit depends
 * on the id alone, not on the group. Nothing here holds a league's points.
 */
interface Section {
  /** Shown above the statistics. */
  readonly text?: string
  /** Ids of the statistics. */
  readonly stats: readonly number[]
}

export interface ScoringRuleGroup {
  /**
   * Also the React key of the card, so no two groups can share a header.
   */
  readonly header: string
  readonly description: string
  /**
   * Without it the card goes straight from the description to the statistics, as in "Defense and
   * Special Teams".
   */
  readonly instruction?: string
  /**
   * A section's text is also its React key within the group, so the texts have to differ and only
   * one section can do without. Likewise, an id can stand only once in a section.
   */
  readonly sections: readonly Section[]
}

/** These statistics are set as yards per point, all others as points. */
const STATS_IN_YARDS: readonly number[] = [5, 14, 21, 27, 52, 82, 83, 86]

/**
 * With 5 the result is true and a value of 25 reads "25 yards per point"; with 6 it's false and a
 * value of 4 reads "4 points". An id that isn't in the list counts as points, so a new statistic
 * in yards has to be added there as well as to its group.
 */
export const isInYards = (statId: number) => STATS_IN_YARDS.includes(statId)

/**
 * The order here is the order on the screen, and ids needn't ascend: 18 and 19 come before 16 and
 * 17. Saving sorts the ids by itself. An id in two groups, such as 93, gives two fields for one
 * value, so an edit in one shows in the other. The defaults named in the instructions are mere
 * text: changing them changes no points.
 */
export const SCORING_RULE_GROUPS: readonly ScoringRuleGroup[] = [
  {
    header: 'Passing',
    description: 'Standard performance stats of a passer.',
    instruction:
      'QOR Razedod default is 25 passing yards per point, 4 points per passing touchdown and -2 points per interception.',
    sections: [
      { stats: [5, 6, 7] },
      {
        text: 'Custom stats which emphasize the volume, accuracy and decision making.',
        stats: [2, 3, 4, 8],
      },
      {
        text: 'Bonuses more common in pass-heavy offenses, teams with big-play threats or teams which often need to come from behind.',
        stats: [9, 10, 11, 12],
      },
    ],
  },
  {
    header: 'Rushing',
    description: 'Standard performance stats of a rusher.',
    instruction:
      'QOR Razedod default is 10 rushing yards per point and 6 points per rushing touchdown.',
    sections: [
      { stats: [14, 15] },
      { text: 'Custom stat which rewards the volume usage of a rusher', stats: [13] },
      {
        text: 'Bonuses more common in run-heavy offenses and elusive players.',
        stats: [18, 19, 16, 17],
      },
    ],
  },
  {
    header: 'Receiving',
    description: 'Standard performance stats of a pass-catcher.',
    instruction:
      'QOR Razedod default is 1 point per reception, 10 receiving yards per point and 6 points per receiving touchdown.',
    sections: [
      { stats: [20, 21, 22] },
      {
        text: 'Bonuses more common with players which are a focus of passing attack or have big-play potential.',
        stats: [25, 26, 23, 24],
      },
    ],
  },
  {
    header: 'Fumbles (Offense)',
    description:
      'Standard turnover stats for individual players based on them losing possession of the ball.',
    instruction:
      'QOR Razedod default is -2 points per fumble lost and 6 points per fumble recovery TD.',
    sections: [
      { stats: [30, 29] },
      {
        text: 'Custom stat which penalizes players which have ball security issues, even if their team ends up recovering the ball.',
        stats: [31],
      },
    ],
  },
  {
    header: 'Kick & Punt Returns',
    description:
      'Standard return stats for which all individual players are eligible. Players which have return duties in addition to starting in their default position make them more likely to score points.',
    instruction:
      "Note that when starting both the returner, and his team's Defensive Team, one return play will score points for both.",
    sections: [{ stats: [27, 28] }],
  },
  {
    header: '2-Point Conversions',
    description:
      'Standard stat for teams which successfully convert a 2-Point attempt after scoring a touchdown.',
    instruction: 'QOR Razedod default is 2 points per 2-point conversion',
    sections: [{ stats: [32] }],
  },
  {
    header: 'Kicking',
    description:
      'Standard performance stats of a kicker which allow accurate, long distance kicks to be valued at a premium.',
    instruction:
      'QOR Razedod default is 1 point per made PAT, 3 points per made FG under 49 yards and 5 points per made field goal over 50 yards.',
    sections: [
      { stats: [33, 35, 36, 37, 38, 39] },
      {
        text: 'Custom stats which penalize inaccurate kickers.',
        stats: [34, 40, 41, 42, 43, 44],
      },
    ],
  },
  {
    header: 'Defense and Special Teams',
    description:
      "Standard stats of a team's Defense and Special Teams which reward turnovers and low scoring.",
    sections: [
      { stats: [45, 46, 47, 49, 50, 53, 93, 55, 56, 57, 58, 59, 60, 61] },
      {
        text: 'Custom stats which reward stifling offensive progress down the field.',
        stats: [48, 51, 52, 63, 64, 65, 66, 67, 68, 69],
      },
    ],
  },
  {
    header: 'Individual Defensive Player',
    description:
      "Standard stats of a player's defensive contribution. All individual players are eligible to earn these statistics.",
    instruction:
      'Example: If a QB makes a tackle on an interception return and scoring is set to 1 point per tackle, the QB would earn 1 point.',
    sections: [
      { stats: [70, 71, 85, 72, 86, 74, 75, 83, 77, 81, 73, 82, 76, 79, 80] },
      {
        text: 'Bonuses more common with dominant defensive playmakers.',
        stats: [84, 87, 88, 89, 90, 91, 92, 93],
      },
    ],
  },
]
