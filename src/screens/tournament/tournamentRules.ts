/*
 * Holds the texts of the tournament's rules as plain data, looked up by site id. The key is
 * imported from the leaderboard's selectors, so both use the same id. Any other id gives
 * undefined, so a reader needs a fallback such as an empty list. Sections and their entries appear
 * in the order written here.
 */
import { qorEmployeeSiteId } from '@/domain/leaderboard/selectors'

/**
 * The title is required because it is both heading and React key. The other two fields can be left
 * out independently.
 */
interface RuleSection {
  readonly title: string
  readonly description?: string
  /**
   * A list of pairs keeps the order explicit. A key may occur only once in its section, because it
   * identifies the row.
   */
  readonly dictionary?: readonly { readonly key: string; readonly value: string }[]
}

/** Site id → rules of the tournament. */
export const TOURNAMENT_RULES: Readonly<Record<string, readonly RuleSection[]>> = {
  [qorEmployeeSiteId]: [
    {
      title: 'The grand prize',
      description:
        'The champion wins two seats on the fifty-yard line for the final, travel and hotel included, and keeps the cup for a year.',
    },
    {
      title: 'How it works',
      description:
        'You play in a ten-team league with default scoring. Win your league’s playoffs, and you’re in the running for the grand prize. It goes to the league winner with the most points in weeks 1 to 16.',
      dictionary: [
        { key: 'WEEKS 1-14', value: 'Regular season' },
        { key: 'WEEK 15', value: 'Playoffs begin' },
        { key: 'WEEK 16', value: 'Championship' },
      ],
    },
    {
      title: 'Who can play',
      description: 'Everyone who works for the league, in any office or at any club.',
    },
    {
      title: 'Play with your co-workers',
      description:
        'Fill a league with your department, or join one with open spots and meet people from other teams.',
    },
    {
      title: 'Your other leagues',
      description: 'The tournament doesn’t affect them. Play in as many other leagues as you like.',
    },
    {
      title: 'How prizes are awarded',
      description:
        'The champion wins the grand prize. Second place, third place, every league winner and each week’s top scorers win prizes, too.',
    },
    {
      title: 'Questions?',
      description: 'Write to the organizers at tournament@league.test.',
    },
  ],
}
