import { qorEmployeeSiteId } from '@/domain/leaderboard/selectors'

interface RuleSection {
  readonly title: string
  readonly description?: string
  readonly dictionary?: readonly { readonly key: string; readonly value: string }[]
}

/** The rules of each tournament, by the site that its leagues name. */
export const TOURNAMENT_RULES: Readonly<Record<string, readonly RuleSection[]>> = {
  [qorEmployeeSiteId]: [
    {
      title: 'The grand prize',
      description:
        'The best manager on the staff takes two seats on the fifty-yard line for the final, with the trip and the hotel, and keeps the cup on the desk for a year.',
    },
    {
      title: 'How it works',
      description:
        'You play in a league of ten teams with the default scoring. Win the playoffs of your league, and your team is in the running for the grand prize. The champion is the league winner with the most points over weeks 1 to 16.',
      dictionary: [
        { key: 'WEEKS 1-14', value: 'Regular season' },
        { key: 'WEEK 15', value: 'Playoffs begin' },
        { key: 'WEEK 16', value: 'Championship' },
      ],
    },
    {
      title: 'Who can play',
      description: 'Everybody who works for the league, in every office and at every club.',
    },
    {
      title: 'Play with your co-workers',
      description:
        'Fill a league with your own department, or join one that still has room and get to know another.',
    },
    {
      title: 'Your other leagues',
      description:
        'The tournament takes nothing away: play in as many other leagues as you like beside it.',
    },
    {
      title: 'How prizes are awarded',
      description:
        'The champion wins the grand prize. There are prizes for second and third place, too, for the winner of every league and for the highest scores of each week.',
    },
    {
      title: 'Questions?',
      description: 'Write to the organizers at tournament@league.test.',
    },
  ],
}
