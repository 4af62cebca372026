/**
 * Holds help texts as titled sections of paragraphs, filed under the statistic they explain. The
 * record's keys are a closed union, so a new statistic needs its key there as well as an entry.
 */
interface HelpSection {
  readonly HEADER: string
  readonly BODY: readonly string[]
}

/** Explanations of statistics, for the help screens. */
export const statDescriptions: Readonly<Record<'valueBasedRank', readonly HelpSection[]>> = {
  valueBasedRank: [
    {
      HEADER: 'Adaptive Draft Ranking',
      BODY: [
        'Adaptive Rank (AR) is a constantly updating rank that ranks players specifically for your team.',
        'It takes into account the players you have drafted, how many top remaining players are left at each position, which position have depth and you can wait to select to make sure that with each pick you are drafting the best player at that pick. ',
      ],
    },
  ],
}
