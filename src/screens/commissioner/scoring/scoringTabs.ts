/**
 * Lays out the commissioner's scoring form as plain data: tabs hold titled sections, and sections
 * hold statistic ids in the order of display. The ids are numbers here, while `Modifiers` and the
 * sets of invalid statistics use strings, so looking one up in such a set needs `String(id)`.
 */
interface ScoringSection {
  readonly header: string
  /** Ids of the statistics, in order. */
  readonly stats: readonly number[]
}

export interface ScoringTab {
  readonly key: string
  readonly title: string
  /**
   * Empty for `options`, which has no statistics to list.
   */
  readonly sections: readonly ScoringSection[]
}

/**
 * Each id is in one section only, and the ids aren't sorted: Passing starts with 5, 6, 7 and then
 * goes back to 2. An id that is missing here, such as 93, is still sent by `toScoring` if the
 * league has a modifier for it.
 */
export const COMMISSIONER_SCORING_TABS: readonly ScoringTab[] = [
  {
    key: 'passing',
    title: 'Passing',
    sections: [
      { header: 'Passing', stats: [5, 6, 7, 2, 3, 4, 8] },
      { header: 'Bonuses', stats: [9, 10, 11, 12] },
    ],
  },
  {
    key: 'rushing',
    title: 'Rushing',
    sections: [
      { header: 'Rushing', stats: [14, 15, 13] },
      { header: 'Bonuses', stats: [16, 17, 18, 19] },
    ],
  },
  {
    key: 'receiving',
    title: 'Receiving',
    sections: [
      { header: 'Receiving', stats: [21, 20, 22] },
      { header: 'Bonuses', stats: [25, 26, 23, 24] },
    ],
  },
  {
    key: 'kicking',
    title: 'Kicking',
    sections: [
      { header: 'Kicks Made', stats: [33, 35, 36, 37, 38, 39] },
      { header: 'Kicks Missed', stats: [34, 40, 41, 42, 43, 44] },
    ],
  },
  {
    key: 'defense',
    title: 'Defense & ST',
    sections: [
      { header: 'Defensive Plays', stats: [45, 46, 47, 49, 48, 51, 50, 53] },
      { header: 'Points Allowed', stats: [55, 56, 57, 58, 59, 60, 61] },
      { header: 'Yards Allowed', stats: [63, 64, 65, 66, 67, 68, 69] },
    ],
  },
  {
    key: 'idp',
    title: 'IDP',
    sections: [
      {
        header: 'Individual Defensive Plays',
        stats: [70, 71, 85, 72, 86, 74, 75, 83, 77, 81, 73, 82, 76, 79, 78, 80],
      },
      { header: 'Bonuses', stats: [84, 87, 88, 89, 90, 91, 92] },
    ],
  },
  {
    key: 'misc',
    title: 'Misc.',
    sections: [
      { header: 'Fumbles (Offense)', stats: [31, 30, 29] },
      { header: 'Kick & Punt Returns', stats: [27, 28] },
      { header: '2-Point Conversions', stats: [32] },
    ],
  },
  { key: 'options', title: 'Options', sections: [] },
]
